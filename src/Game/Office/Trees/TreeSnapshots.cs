namespace Velmora.Game;

/// <summary>What is saved of the trees.</summary>
public sealed class TreeSnapshots : BaseSnapshots<TreeSnapshot, int>;

/// <summary>One tree, found by its name; level 0 is locked.</summary>
public sealed class TreeSnapshot : BaseSnapshot<int>
{
    public int Level;
    public string? Name;
    public int CardsCount;
}
