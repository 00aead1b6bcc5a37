namespace Velmora.Game;

/// <summary>Tells when the special offer has been seen.</summary>
public interface ISpecialOfferState;
