namespace Velmora.Game;

/// <summary>What is saved of the berry fields; places match the fields' numbers.</summary>
public sealed class FieldsSnapShots : BaseSnapshots<FieldSnapshot, int>;

/// <summary>One berry field. Without bushes it is bare.</summary>
public sealed class FieldSnapshot : BaseSnapshot<int>
{
    public int BoxesInStorage;
    public BushesSnapshots? BushesSnapShots;
}

/// <summary>The bushes of a field.</summary>
public sealed class BushesSnapshots : BaseSnapshots<BushSnapshot, int>;

/// <summary>One bush. Times are seconds to go; -1 when it does not grow or ripen.</summary>
public sealed class BushSnapshot : BaseSnapshot<int>
{
    public BerryBushState BushState;
    public BerryBushesParameters BushParameters;
    public float GrowingEndTime, RipeningEndTime;
    public string? CurrentBushModelID;

    /// <summary>The tree that the bush will become.</summary>
    public string? NewBushModelID;
}
