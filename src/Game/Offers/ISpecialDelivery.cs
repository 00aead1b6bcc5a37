namespace Velmora.Game;

/// <summary>Tells when a delivery was opened.</summary>
public interface ISpecialDelivery;
