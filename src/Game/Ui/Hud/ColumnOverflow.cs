using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps a column of the HUD from reaching the tasks above the dock: the tiles for which it has no room stand in a second one beside it.</summary>
public sealed class ColumnOverflow : Component
{
    private const int MostTiles = 6;

    public SceneObject Second { get; init; } = null!;

    public void Rearrange()
    {
        int tiles = CountTiles();
        for (; tiles > MostTiles && LastTile() is { } last; tiles--)
        {
            last.SetParent(Second);
            last.SiblingIndex = 0;
        }
        while (tiles < MostTiles && Second.Children.Count > 0)
        {
            var first = Second.Children[0];
            first.SetParent(Object);
            if (first.ActiveSelf) tiles++;
        }
    }

    protected override void OnFrame() => Rearrange();

    /// <summary>Each booster counts as a tile.</summary>
    private int CountTiles()
    {
        int count = 0;
        for (int i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i] is { ActiveSelf: true } part) count += part.Get<SideOffersPanel>() is null ? 1 : CountShown(part.Children);
        return count;
    }

    private static int CountShown(IReadOnlyList<SceneObject> parts)
    {
        int count = 0;
        for (int i = 0; i < parts.Count; i++)
            if (parts[i].ActiveSelf) count++;
        return count;
    }

    private SceneObject? LastTile() => Object.Children.LastOrDefault(static part => part.ActiveSelf && part.Get<SideOffersPanel>() is null);
}
