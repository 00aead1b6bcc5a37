namespace Velmora.Game;

/// <summary>Begins the special offer.</summary>
public interface ISpecialOffer
{
    /// <summary>Only the first call does anything.</summary>
    void ActivateSpecialOffer();
}
