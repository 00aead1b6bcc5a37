using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CurrenciesDropdown
{
    private const int Width = 320, Gap = 22;

    /// <summary>Room for icons and shadows, which reach out of their entries.</summary>
    private static readonly Padding Edge = new(38, 24, 26, 36);

    public void Build(Area area)
    {
        const float Right = 56, Top = 104; // clear of the tiles beside it
        _dropdownButton = area.HudButton("line/down", 46).At(0, 0);
        _arrow = _dropdownButton.Object.GetBelow<Area>()!.Object.Children[0];
        var menu = area.Plate("hud/card").At(Right - Width - Edge.Left, Top, Width + Edge.Left + Edge.Right);
        (menu.Object.Name, menu.Get<Image>()!.TakesHits) = ("menu", true);
        var window = menu.Box("window").Inset();
        window.Object.Add<Mask>();
        _canvasGroup = menu.Object.Add<CanvasGroup>();
        _layout = window.Column(Gap, Edge).Across(0, 0, 0);
        _contentSizeFitter = menu.Object.Add(new SizeFitter { Content = _layout.Rect });
        _dropdownMenu = menu.Rect;
    }

    /// <summary>Makes an entry at the end of the menu.</summary>
    public Pill Add(string icon, bool plus = true, bool isShown = true)
    {
        var entry = _layout.Pill(icon, plus: plus).Sized(Width);
        entry.Object.SetActive(isShown);
        return entry;
    }
}
