namespace Velmora.Game;

/// <summary>The money of the park.</summary>
public interface IParkSoftCurrency;
