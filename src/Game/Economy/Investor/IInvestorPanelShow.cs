namespace Velmora.Game;

/// <summary>Opens the investor's offer.</summary>
public interface IInvestorPanelShow
{
    void ShowOffer();
}
