namespace Velmora.Game;

/// <summary>The manager of one trade post in the park.</summary>
public sealed class ParkManagerData : ManagerData<ParkManagerLevelData>
{
    /// <summary>The level from which the post needs no hand.</summary>
    public int AutoLevel;

    /// <summary>The blueprint that the trade post belongs to.</summary>
    public string ManagerPrint = "";

    /// <summary>The level in the manager's last row.</summary>
    public override int MaximumLevel => LevelData[^1].Level;
}

public sealed class ParkManagerLevelData : ManagerLevelData
{
    public float ModIncome;
    public int CostCard, CostCoin;

    internal override int Cards => CostCard;

    internal override int Coins => CostCoin;
}
