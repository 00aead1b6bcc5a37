namespace Velmora.Game;

/// <summary>Finds the fleet behind a kind of vehicle.</summary>
public interface IGetTransportByType
{
    ITransportsController GetController(TransportType type);

    /// <summary>The fleet that a row of the transport window is about.</summary>
    ITransportsController GetController(Tab row) => GetController(TransportingWindow.Rows.First(known => known.Tab == row).Type);
}
