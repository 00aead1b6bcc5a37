using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player's collection of trees.</summary>
[Pending]
public sealed class BerryGenerationTreesTab : Component, ILayout
{
    /// <summary>Stands for a tree that nobody knows.</summary>
    public const string Stub = "reward/tree";

    public void Build(Area area) => area.Note(Stub, "empty.trees").At(0, 0, 760, from: Corner.Middle);

    public static string IconOf(TreeParametersData? tree) => string.IsNullOrEmpty(tree?.IconId) ? Stub : $"field/{tree.IconId}.ripe";

    /// <summary>A bed full of them.</summary>
    public static string PatchOf(TreeParametersData tree) => string.IsNullOrEmpty(tree.IconId) ? Stub : $"field/{tree.IconId}.patch";
}
