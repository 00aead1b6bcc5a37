namespace Velmora.Game;

/// <summary>The medals that the workshop pays in.</summary>
public interface IMedalCurrency;
