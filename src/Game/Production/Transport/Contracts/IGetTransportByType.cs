namespace Velmora.Game;

/// <summary>Finds the fleet behind a kind of vehicle.</summary>
public interface IGetTransportByType
{
    ITransportsController GetController(TransportType type);
}
