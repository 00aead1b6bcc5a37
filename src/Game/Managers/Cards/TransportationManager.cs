namespace Velmora.Game;

/// <summary>Runs a fleet, which never sleeps while it is automated.</summary>
public interface ITransportationManager : IAutomatingManager
{
    /// <summary>What each vehicle carries more.</summary>
    int CapacityModifier { get; }

    /// <summary>What each vehicle carries in all.</summary>
    int CurrentModifiedCapacity { get; }

    /// <summary>What the speed is multiplied by; 1 until hired.</summary>
    float SpeedModifier { get; }

    /// <summary>0 at the last level.</summary>
    float NextLevelSpeedModifier { get; }

    /// <inheritdoc cref="NextLevelSpeedModifier"/>
    int NextLevelCapacityModifier { get; }
}

public sealed class TransportationManager(TransportationManagerData data, ManagerSetup setup, IGetTransportByType fleets)
    : AutomatingManager<TransportationManagerLevelData>(data, setup, setup.TierData!.Level1Tier), ITransportationManager
{
    /// <summary>The fleets that have a manager, by how the manager's id begins.</summary>
    private static readonly (string Id, TransportType Fleet)[] Fleets =
    [
        ("Transportation", TransportType.FieldToBoxesDepotTransport),
        ("Workshop", TransportType.WarehouseToWorkshopTransport),
        ("Order", TransportType.WarehouseToExitTransport),
    ];

    public TransportType Fleet { get; } = Array.Find(Fleets, known => data.ID.StartsWith(known.Id, StringComparison.Ordinal)).Fleet;
    public override ManagerCardRarity CardRarity => ManagerCardRarity.Rare;
    public override int HardCurrencyCardCost => ManagerIds.IsOfWorkshop(ID) ? WorkshopCardCost : base.HardCurrencyCardCost;
    public int CapacityModifier => Current?.CapacityModifier ?? 0;
    public int CurrentModifiedCapacity => Fleet == TransportType.None ? 0 : fleets.GetController(Fleet).Capacity;
    public float SpeedModifier => Current?.SpeedModifier ?? 1;
    public float NextLevelSpeedModifier => Next?.SpeedModifier ?? 0;
    public int NextLevelCapacityModifier => Next?.CapacityModifier ?? 0;

    /// <summary>Boxes or pieces delivered.</summary>
    protected override int UnlockThreshold => 50;

    public override void Upgrade(bool force)
    {
        base.Upgrade(force: false); // without its cards not even a tester lifts this kind
        foreach (var (_, fleet) in Fleets) fleets.GetController(fleet).UpdateAllTransport();
        AnnounceAutomation();
    }
}
