namespace Velmora.Game;

/// <summary>Tells when a case of the special delivery was opened.</summary>
public interface ISpecialDelivery
{
    event Action? OnCaseOpen;
}
