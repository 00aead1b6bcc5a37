using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a window is framed with; its parts go into the content.</summary>
public sealed class WindowFrame : Component
{
    /// <summary>Where a sheet begins, of the 1920 units of the screen's height; the camera holds its building above that.</summary>
    public const float SheetTop = 782;

    public const float SheetHeight = 1898 - SheetTop;

    internal const int Edge = 22, Top = 74, Bottom = 38, TabsTop = 94;

    [field: SceneData] public TextLabel Title { get; internal init; } = null!;
    [field: SceneData] public Button CloseButton { get; internal init; } = null!;

    /// <summary>A column without gaps: a stage if there is one, then a body or a list.</summary>
    [field: SceneData] public Area Content { get; internal init; } = null!;

    /// <summary>The ground of the content, and the frame in its lower corners.</summary>
    [field: SceneData] internal Area[] Plates { get; init; } = [];

    /// <summary>The frame in the content's upper corners, which tabs replace.</summary>
    [field: SceneData] internal Area[] Upper { get; init; } = [];

    [SceneData] private bool _hasCloseButton = true;

    /// <summary>For a window that only its own buttons close.</summary>
    public WindowFrame WithoutCloseButton()
    {
        _hasCloseButton = false;
        CloseButton.Hidden();
        return this;
    }

    /// <summary>A cross that does nothing just now is not shown.</summary>
    public void ShowCloseButton(bool value) => CloseButton.Object.SetActive(value && _hasCloseButton);

    /// <summary>A balance on the upper left corner.</summary>
    public Sign AddPurse(string icon) => Get<Area>()!.Purse(icon).At(Gap.Small, -Gap.Small);

    /// <summary>A place for a banner below a dialog, which moves up for it.</summary>
    public Area AddBelow(float height = 196)
    {
        float taken = height + Gap.Wide;
        Rect.AnchoredPosition += new Vector2(0, taken / 2);
        return Get<Area>()!.Box("below").Across(Edge, -taken, Edge, height, Corner.Bottom);
    }

    /// <summary>Divides the content into pages.</summary>
    public TabBar AddTabs(params ReadOnlySpan<(string? Icon, Phrase Text)> tabs)
    {
        var frame = Get<Area>()!;
        foreach (var (plate, name) in Plates.Zip(["window/page", "window/page.left", "window/page.right"]))
            plate.Get<Image>()!.Sprite = frame.Theme.Sprite(name);
        foreach (var corner in Upper) corner.Object.SetActive(false);
        frame.Get<VerticalGroup>()!.Padding = new Padding(Edge, Edge, TabsTop + (int)TabBar.Height - 2, Bottom);
        var bar = frame.Tabs(Content, tabs).Across(Edge, TabsTop, Edge);
        bar.Object.SiblingIndex = Content.Object.SiblingIndex;
        return bar;
    }
}
