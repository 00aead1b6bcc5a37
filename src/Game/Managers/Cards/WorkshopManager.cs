namespace Velmora.Game;

/// <summary>What a manager of the workshop looks after; the id begins with it.</summary>
public enum WorkshopManagerType : byte
{
    Income,
    Time,
    Product,
    Loader,
    Storage,
}

/// <summary>Makes the workshop's orders pay more, take less time or need fewer goods.</summary>
public interface IWorkshopManager : ISingleModifierManager
{
    WorkshopManagerType ManagerType { get; }
}

public sealed class WorkshopManager(WorkshopManagerData data, ManagerSetup setup)
    : ManagerBase<WorkshopManagerLevelData>(data, setup), IWorkshopManager
{
    public WorkshopManagerType ManagerType { get; } = Enum.Parse<WorkshopManagerType>(ManagerIds.FirstPartOf(data.ID));
    public override ManagerCardRarity CardRarity => ManagerCardRarity.Rare;
    public override int HardCurrencyCardCost => WorkshopCardCost;
    public double Modifier => Current?.Modifier ?? (ManagerType == WorkshopManagerType.Time ? 1 : 0);
    public double NextLevelModifier => Next?.Modifier ?? 0;
}
