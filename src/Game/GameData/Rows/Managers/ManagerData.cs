namespace Velmora.Game;

/// <summary>The levels of one manager and what they cost.</summary>
public interface IManagerData : IGDDDataTypeString
{
    int MaximumLevel { get; }

    string IconId { get; }

    /// <summary>Cards that the next level takes; 0 at the last one.</summary>
    int UpgradeCardCostAtLevel(int level);

    /// <summary>Coins that the next level takes; 0 at the last one.</summary>
    int UpgradeCoinCostAtLevel(int level);
}

/// <summary>A manager of any kind. Every level from 1 to the highest has a row.</summary>
public abstract class ManagerData<TLevel> : IManagerData where TLevel : ManagerLevelData
{
    public string ManagerID = "", Icon = "";
    public TLevel[] LevelData = [];

    public string ID => ManagerID;

    public string IconId => Icon;

    public virtual int MaximumLevel => LevelData.Max(static row => row.Level);

    public int UpgradeCardCostAtLevel(int level) => level >= MaximumLevel ? 0 : After(level).Cards;

    public int UpgradeCoinCostAtLevel(int level) => level >= MaximumLevel ? 0 : After(level).Coins;

    private TLevel After(int level) => LevelData.First(row => row.Level == level + 1);
}

/// <summary>One level of a manager, with the price of reaching it.</summary>
public abstract class ManagerLevelData
{
    public int Level;

    internal abstract int Cards { get; }

    internal abstract int Coins { get; }
}

/// <summary>One level of a manager of the factory.</summary>
public abstract class FactoryManagerLevelData : ManagerLevelData
{
    public int CardCost = 1, CoinCost;

    internal sealed override int Cards => CardCost;

    internal sealed override int Coins => CoinCost;
}
