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
    public string ManagerID = "";

    /// <summary>Empty for the face that carries the manager's own id.</summary>
    public string Icon = "";

    public TLevel[] LevelData = [];

    public string ID => ManagerID;
    public string IconId => Icon.Length > 0 ? Icon : ManagerIds.FaceOf(ManagerID);
    public virtual int MaximumLevel => LevelData.Max(static row => row.Level);

    public int UpgradeCardCostAtLevel(int level) => At(level + 1)?.Cards ?? 0;

    public int UpgradeCoinCostAtLevel(int level) => At(level + 1)?.Coins ?? 0;

    /// <summary>Null below the first level and above the last.</summary>
    public TLevel? At(int level)
    {
        foreach (var row in LevelData)
            if (row.Level == level) return row;
        return null;
    }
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
