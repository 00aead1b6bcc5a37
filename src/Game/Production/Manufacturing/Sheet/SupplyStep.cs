namespace Velmora.Game;

/// <summary>A step of the production that can keep others waiting: the fields and who works there, a fleet, a machine, or the warehouse.</summary>
public readonly record struct SupplyStep
{
    public static SupplyStep Pickers => default;

    public static SupplyStep Waterers => new() { Farming = FieldStep.Watering };

    /// <summary>All are growing: only more of them help.</summary>
    public static SupplyStep Bushes => new() { Farming = FieldStep.Growing };

    public static SupplyStep Warehouse => new() { IsStore = true };

    /// <summary>None for all others.</summary>
    public TransportType Fleet { get; private init; }

    public (ManufacturingType Type, int Id)? Machine { get; private init; }

    private FieldStep Farming { get; init; }

    private bool IsStore { get; init; }

    public string Icon => Machine is var (type, _) ? MachineTexts.IconOf(type)
        : Fleet != TransportType.None ? TransportingWindow.IconOf(Fleet)
        : IsStore ? "warehouse/hall"
        : Farming switch { FieldStep.Growing => "field/Base_Tree.ripe", FieldStep.Watering => "field/can", _ => "people/worker.orange" };

    public Phrase Name => Machine is var (type, id) ? MachineTexts.NameOf(type, id)
        : Fleet != TransportType.None ? TransportingWindow.NameOf(Fleet)
        : IsStore ? "warehouse.hud"
        : Farming switch
        {
            FieldStep.Growing => "Trees.statistics",
            FieldStep.Watering => "number.workers2.statistics",
            _ => "number.workers1.statistics",
        };

    public static SupplyStep Of(TransportType fleet) => new() { Fleet = fleet };

    public static SupplyStep Of(ManufacturingType type, int id) => new() { Machine = (type, id) };

    private enum FieldStep
    {
        Picking,
        Watering,
        Growing,
    }
}
