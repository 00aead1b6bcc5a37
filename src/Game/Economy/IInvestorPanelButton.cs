namespace Velmora.Game;

/// <summary>The button that leads to the investor's offer.</summary>
public interface IInvestorPanelButton;
