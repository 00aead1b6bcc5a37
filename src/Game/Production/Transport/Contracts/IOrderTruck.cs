namespace Velmora.Game;

/// <summary>The trucks that drive orders away.</summary>
public interface IOrderTruck : ITransportsController
{
    /// <summary>One stands at the ramp with its doors open.</summary>
    bool IsAnyTruckWaitingLoad { get; }
}
