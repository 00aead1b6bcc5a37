using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a window is framed with; its parts go into the content.</summary>
public sealed class WindowFrame : Component
{
    internal const float Edge = 22, Top = 74, Bottom = 38, TabsTop = 94;

    [field: SceneData] public TextLabel Title { get; internal init; } = null!;
    [field: SceneData] public Button CloseButton { get; internal init; } = null!;
    [field: SceneData] public Area Content { get; internal init; } = null!;

    /// <summary>The ground of the content, and the frame in its lower corners.</summary>
    [field: SceneData] internal Area[] Plates { get; init; } = [];

    /// <summary>The frame in the content's upper corners, which tabs replace.</summary>
    [field: SceneData] internal Area[] Upper { get; init; } = [];

    /// <summary>Divides the content into pages.</summary>
    public TabBar AddTabs(params ReadOnlySpan<(string? Icon, string Text)> tabs)
    {
        var frame = Get<Area>()!;
        foreach (var (plate, name) in Plates.Zip(["window/page", "window/page.left", "window/page.right"])) plate.Get<Image>()!.Sprite = frame.Theme.Sprite(name);
        foreach (var corner in Upper) corner.Object.SetActive(false);
        Content.Inset(Edge, TabsTop + TabBar.Height - 2, Edge, Bottom);
        var bar = frame.Tabs(Content, tabs).Across(Edge, TabsTop, Edge);
        bar.Object.SiblingIndex = Content.Object.SiblingIndex;
        return bar;
    }
}
