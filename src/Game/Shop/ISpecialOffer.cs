namespace Velmora.Game;

/// <summary>Begins the special offer.</summary>
public interface ISpecialOffer;
