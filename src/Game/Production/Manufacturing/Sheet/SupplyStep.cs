namespace Velmora.Game;

/// <summary>A step of the production that can keep the next one waiting: people in the fields, a fleet, or a machine.</summary>
public readonly record struct SupplyStep
{
    public static SupplyStep Pickers => default;

    public static SupplyStep Waterers => new() { IsWatering = true };

    /// <summary>None for people and machines.</summary>
    public TransportType Fleet { get; private init; }

    public (ManufacturingType Type, int Id)? Machine { get; private init; }

    private bool IsWatering { get; init; }

    public string Icon => Machine is var (type, _) ? MachineTexts.IconOf(type)
        : Fleet != TransportType.None ? TransportingWindow.IconOf(Fleet)
        : IsWatering ? "field/can" : "people/worker.orange";

    public Phrase Name => Machine is var (type, id) ? MachineTexts.NameOf(type, id)
        : Fleet != TransportType.None ? TransportingWindow.NameOf(Fleet)
        : IsWatering ? "number.workers2.statistics" : "number.workers1.statistics";

    public static SupplyStep Of(TransportType fleet) => new() { Fleet = fleet };

    public static SupplyStep Of(ManufacturingType type, int id) => new() { Machine = (type, id) };
}
