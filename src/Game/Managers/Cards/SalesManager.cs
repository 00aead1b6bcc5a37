namespace Velmora.Game;

/// <summary>What a manager of sales improves; the id begins with it.</summary>
public enum SaleManagerType
{
    /// <summary>Multiplies the manager coins of an order.</summary>
    Coins,

    /// <summary>Takes seconds off the wait for new orders.</summary>
    Time,

    /// <summary>Makes orders larger, in percent.</summary>
    Product,

    /// <summary>Multiplies what an order pays.</summary>
    Income,

    /// <summary>Adds seconds to a sudden sale.</summary>
    Sale,
}

/// <summary>Improves the warehouse's orders, and joins at some tier.</summary>
public interface ISalesManager : ISingleModifierManager
{
    SaleManagerType ManagerType { get; }
    int AccessPrestige { get; }
}

public sealed class SalesManager(SalesManagerData data, ManagerSetup setup) : ManagerBase<SalesManagerLevelData>(data, setup), ISalesManager
{
    public SaleManagerType ManagerType { get; } =
        Enum.TryParse(ManagerIds.FirstPartOf(data.ID), ignoreCase: true, out SaleManagerType type) ? type : SaleManagerType.Coins;

    public override ManagerCardRarity CardRarity => ManagerCardRarity.Epic;
    public override bool IsUnlocked { get; } = setup.Tier >= data.AccessTier;
    public int AccessPrestige => data.AccessTier;
    public double Modifier => Current?.Modifier ?? (ManagerType is SaleManagerType.Coins or SaleManagerType.Income ? 1 : 0);
    public double NextLevelModifier => Next?.Modifier ?? 0;
}
