using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A column or a row of the HUD. Its buttons always stand in the same order, and leave no gap for those that are hidden.</summary>
public sealed class HudLine : Component
{
    /// <summary>Where the middle of each place lies, seen from the middle of the first.</summary>
    public required Func<int, Vector2> PlaceAt { get; init; }

    /// <summary>Another line that begins with the same place, and takes it while it has a button to show.</summary>
    public HudLine? Crossing { get; set; }

    private bool IsEmpty
    {
        get
        {
            for (int i = 0; i < Object.Children.Count; i++)
                if (Object.Children[i].ActiveSelf) return false;
            return true;
        }
    }

    protected override void OnLate()
    {
        int place = Crossing is { IsEmpty: false } ? 1 : 0;
        Arrange(Object.Children, ref place);
    }

    /// <summary>The boosters have an object of their own among the other buttons.</summary>
    private void Arrange(IReadOnlyList<SceneObject> parts, ref int place)
    {
        for (int i = 0; i < parts.Count; i++)
            if (!parts[i].ActiveSelf) continue;
            else if (parts[i].Get<SideOffersPanel>() is not null) Arrange(parts[i].Children, ref place);
            else if (PlaceAt(place++) is var at && parts[i].Rect.AnchoredPosition != at) parts[i].Rect.AnchoredPosition = at;
    }
}
