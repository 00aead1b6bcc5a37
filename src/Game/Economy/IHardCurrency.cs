namespace Velmora.Game;

/// <summary>The money that is rare.</summary>
public interface IHardCurrency;
