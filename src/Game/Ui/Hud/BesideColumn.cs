using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps a row of the HUD beside the column at the right edge; while nothing stands there, the row itself begins at the edge.</summary>
public sealed class BesideColumn : Component
{
    public SceneObject Column { get; init; } = null!;

    /// <summary>How far from the edge the row stands.</summary>
    public float Beside { get; init; }

    /// <summary>How far from the edge the row stands while the column is empty.</summary>
    public float Alone { get; init; }

    protected override void OnFrame()
    {
        float x = IsEmpty() ? -Alone : -Beside;
        if (Rect.AnchoredPosition.X != x) Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x };
    }

    private bool IsEmpty()
    {
        for (int i = 0; i < Column.Children.Count; i++)
            if (Column.Children[i].ActiveSelf) return false;
        return true;
    }
}
