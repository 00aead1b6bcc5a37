using System.Numerics;
using System.Text.RegularExpressions;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Finds what is wrong with a text as it is laid out now.</summary>
internal static partial class Proofreader
{
    /// <summary>Too few units to be seen.</summary>
    private const float Tolerance = 3;

    /// <summary>A window is made for its English texts; a longer translation may shrink a little below the smallest size.</summary>
    private static float LeastShownSize => LocalizationController.CurrentLanguage == CurrentLanguage.English ? TextSize.Small - 1 : 20;

    public static string? FindFault(TextLabel label)
    {
        string read = Tag().Replace(label.Text, " ");
        if (!label.Raw && ShowsKey(read)) return "a bare key";
        if (Placeholder().IsMatch(read)) return "not filled in";
        if (label.UsedSize < TextSize.Small) return "smaller than the smallest size";
        if (!Fits(label)) return "too long for its box";
        if (label.ShownSize < LeastShownSize) return "shrunk too far";
        if (!MayLeaveTheWindow(label.Object) && !IsOnScreen(label.Object.Rect)) return "outside of the window";
        return Around(label.Object) is { } card && !IsWithin(label.Object.Rect, card) ? "outside of its card" : null;
    }

    /// <summary>A key that is a plain word, such as "minutes", may stand in a sentence, but not among numbers or other scripts alone.</summary>
    private static bool ShowsKey(string text) =>
        JoinedWords().IsMatch(text) || (Word().Matches(text) is { Count: > 0 } words && words.All(word => LocalizationController.Knows(word.Value)));

    /// <summary>At the smallest size that the text may shrink to.</summary>
    private static bool Fits(TextLabel label)
    {
        var room = label.Object.Rect.Size;
        float size = label.Size > 0 ? label.Size : label.Style.Size, least = label.SmallestSize > 0 ? MathF.Min(1, label.SmallestSize / size) : 1;
        if (!label.Wrap) return label.PreferredWidth * least <= room.X + Tolerance;
        var (before, smallest) = (label.Size, label.SmallestSize);
        (label.Size, label.SmallestSize) = (size * least, 0);
        float height = label.PreferredHeight;
        (label.Size, label.SmallestSize) = (before, smallest);
        return height <= room.Y + Tolerance;
    }

    /// <summary>What a text must not leave: the plate on whose rows and columns it stands. One that was placed freely may look out.</summary>
    private static UiRect? Around(SceneObject text)
    {
        if (text.Parent?.Get<LayoutGroup>() is null) return null;
        var around = text.Parent;
        while (around is not null && around.Get<Image>() is null) around = around.Parent;
        return around?.Rect;
    }

    /// <summary>What the player scrolls or drags into sight.</summary>
    private static bool MayLeaveTheWindow(SceneObject text) =>
        text.GetAbove<ScrollView>() is not null || text.GetAbove<Canvas>() is { Mode: CanvasMode.World };

    private static bool IsOnScreen(UiRect text)
    {
        var (low, high) = (text.ToScreen(text.Low), text.ToScreen(text.High));
        return Vector2.Min(low, high) is { X: >= -Tolerance, Y: >= -Tolerance }
            && high.X <= Screen.Width + Tolerance && high.Y <= Screen.Height + Tolerance;
    }

    private static bool IsWithin(UiRect inner, UiRect outer)
    {
        float[] edges = [inner.ToScreen(inner.Low).X - outer.ToScreen(outer.Low).X, outer.ToScreen(outer.High).X - inner.ToScreen(inner.High).X];
        return edges.Min() >= -Tolerance;
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    /// <summary>Known or not: a misspelt key is none of the table's.</summary>
    [GeneratedRegex(@"[A-Za-z]{2}[0-9]*(\.[0-9]+)?[._][A-Za-z]{2}")]
    private static partial Regex JoinedWords();

    [GeneratedRegex("[A-Za-z]+")]
    private static partial Regex Word();

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Placeholder();
}
