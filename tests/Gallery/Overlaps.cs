using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Finds texts that are written over each other. What a window, a menu, a bubble or a solid plate covers does not count.</summary>
internal static class Overlaps
{
    /// <summary>So far letters may reach into each other's boxes.</summary>
    private const float Tolerance = 4;

    public static IEnumerable<(TextLabel One, TextLabel Other)> Among(IEnumerable<TextLabel> labels)
    {
        foreach (var layer in labels.Where(CanCollide).GroupBy(label => LayerOf(label.Object)))
        {
            var seen = layer.Select(label => (Label: label, Box: label.Seen)).ToArray();
            for (int i = 0; i < seen.Length; i++)
                for (int k = i + 1; k < seen.Length; k++)
                    if (Cut(seen[i].Box, seen[k].Box) is var (low, high) && high - low is { X: > Tolerance, Y: > Tolerance })
                        yield return (seen[i].Label, seen[k].Label);
        }
    }

    /// <summary>Texts in the world pass each other as things move, and a drop lies behind its text on purpose.</summary>
    private static bool CanCollide(TextLabel label) =>
        label.Colour.A > 0 && label.Object.GetAbove<Canvas>() is { Mode: not CanvasMode.World }
            && !label.Style.Name.EndsWith(".drop", StringComparison.Ordinal);

    private static SceneObject LayerOf(SceneObject part)
    {
        while (!BeginsLayer(part) && part.Parent is { } parent) part = parent;
        return part;
    }

    private static bool BeginsLayer(SceneObject part) =>
        part.Name is "tooltip" or "window/foot"
        || (part.Get<Image>() is { TakesHits: true, Sprite: not null } && part.Get<Widget>() is null)
        || part.Components.Any(component => component is Canvas or PanelBase or WindowFrame or DropDownList or Toast)
        || (part.Get<CanvasGroup>() is not null && part.Parent?.Get<RewardTile>() is null);

    private static (Vector2 Low, Vector2 High) Cut((Vector2 Low, Vector2 High) one, (Vector2 Low, Vector2 High) other) =>
        (Vector2.Max(one.Low, other.Low), Vector2.Min(one.High, other.High));
}
