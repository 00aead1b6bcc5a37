using System.Numerics;
using System.Text.RegularExpressions;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery.Tests;

/// <summary>Lays out everything the gallery shows, in all languages and in windows of every shape.</summary>
public sealed partial class LayoutTests
{
    /// <summary>Units that nobody sees.</summary>
    private const float Tolerance = 3;

    private static readonly (int Width, int Height)[] Shapes = [(1080, 1920), (1440, 1920), (3413, 1920)];

    public static TheoryData<string> Entries => [.. Entry.All.Select(entry => entry.Name)];

    [Theory]
    [MemberData(nameof(Entries))]
    public void Texts_keep_to_their_boxes_and_show_no_keys(string name)
    {
        var entry = Entry.Find(name);
        var faults = new SortedSet<string>();
        foreach (string state in entry.States.DefaultIfEmpty(""))
            foreach (string language in View.Languages)
                if (!Check(entry, new View(Language: language, State: state), faults)) break;
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>False when there is nothing to read.</summary>
    private static bool Check(Entry entry, View view, SortedSet<string> faults)
    {
        using var host = new TestHost(start: Art.Art.Register);
        LocalizationController.SetCurrentLanguage(view.Spoken);
        var stage = new Stage(view);
        entry.Build(stage);
        Phrases.Translate(stage.Root, view.Language);
        foreach (var (width, height) in Shapes)
        {
            Screen.SetPixels(width, height);
            host.Pass(.5);
            foreach (var label in Scenes.All<TextLabel>().Where(label => label.Text.Length > 0))
                if (FindFault(label) is { } fault) faults.Add($"{view.Language} {view.State} {width}x{height}: {fault}: \"{label.Text}\" at {label.Object}");
        }
        return Scenes.All<TextLabel>().Length > 0;
    }

    private static string? FindFault(TextLabel label)
    {
        if (BareKey().IsMatch(label.Text)) return "a bare key";
        if (!Fits(label)) return "too long for its box";
        if (!MayLeaveTheWindow(label.Object) && !IsOnScreen(label.Object.Rect)) return "outside of the window";
        return Around(label.Object) is { } card && !IsWithin(label.Object.Rect, card) ? $"outside of {card.Object.Name}" : null;
    }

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
        return Vector2.Min(low, high) is { X: >= -Tolerance, Y: >= -Tolerance } && high.X <= Screen.Width + Tolerance && high.Y <= Screen.Height + Tolerance;
    }

    private static bool IsWithin(UiRect inner, UiRect outer)
    {
        float[] edges = [inner.ToScreen(inner.Low).X - outer.ToScreen(outer.Low).X, outer.ToScreen(outer.High).X - inner.ToScreen(inner.High).X];
        return edges.Min() >= -Tolerance;
    }

    [GeneratedRegex(@"^[A-Za-z]\w*(\.\w+)+$")]
    private static partial Regex BareKey();
}
