namespace Velmora.Game;

/// <summary>The trees in the window of the fields.</summary>
public sealed class BerryGenerationTreesTab : TreesTab
{
    /// <summary>Stands for a tree without a picture of its own.</summary>
    public const string Stub = "reward/tree";

    public static string IconOf(TreeParametersData? tree) => string.IsNullOrEmpty(tree?.IconId) ? Stub : Tree.IconOf(tree.IconId);

    /// <summary>A bed full of them.</summary>
    public static string PatchOf(TreeParametersData tree) => string.IsNullOrEmpty(tree.IconId) ? Stub : $"field/{tree.IconId}.patch";
}
