namespace Velmora.Game;

/// <summary>What is saved of the depot of berry boxes; places match its zones.</summary>
public sealed class BoxesDepotSnapshots : BaseSnapshots<BoxesDepotSnapshot, int>;

/// <summary>One zone of the depot.</summary>
public sealed class BoxesDepotSnapshot : BaseSnapshot<int>
{
    public int BoxesInStorage;
}
