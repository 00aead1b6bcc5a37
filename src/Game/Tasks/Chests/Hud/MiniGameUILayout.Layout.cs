using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class MiniGameUILayout
{
    private const float Width = 1080, Height = 1920, Edge = 48, TrayTop = 870;

    public void Build(Area area)
    {
        AddBlocker(area, "room");
        area.Plate("hud/shade").Across(0, 0, 0);
        var lowerHalf = area.Box("lower half").At(0, 0, Width, 0, Corner.Bottom);
        lowerHalf.Rect.AnchorMax = new Vector2(.5f);
        lowerHalf.Plate("chest/tray").Inset(top: TrayTop - Height / 2);

        // The camera keeps the chest at the same place of this box, whatever the window's shape.
        var table = area.Box("table").At(0, 0, Width, Height, Corner.Middle);
        var head = table.Box("head").Across(0, 188, 0, 0);
        head.Ribbon("miniGame.head", least: 560);
        _head = head.Object.Add<CanvasGroup>();
        AddCubes(table.Box("cubes").Across(Edge, TrayTop + 56, Edge, 656));
        AddSessionLook(_sessionLook = table.Box("session").Inset());
        AddStartLook(_startLook = table.Box("start").Inset());

        var top = area.Box("top").At(0, 0, Width, 0, Corner.Top);
        _tickets = top.Pill(TicketIcon, plus: false).At(42, 34, 240);
        _crystals = top.Pill("currency/hard", plus: false).At(330, 34, 290);
        CloseButton = top.CloseButton().At(30, 24, from: Corner.TopRight);
        FlyingObject = area.Add<FlyingObject>().Inset();
    }

    private static SceneObject AddBlocker(Area over, string name) => over.Box(name).Inset().Object.Add(new Image { TakesHits = true }).Object;

    private void AddCubes(Area place)
    {
        var grid = place.Grid(4, CubeButton.Width, CubeButton.Height, Gap.Medium + 2).At(0, 0, from: Corner.Top);
        Btns = [.. Enumerable.Range(1, CubeCount).Select(number => grid.Add<CubeButton>().Named($"cube {number}"))];
        _buttonsBlocker = AddBlocker(place, "cubes blocker");
    }

    private void AddSessionLook(Area look)
    {
        _quantityProgressBar = look.Add<MiniGameProgressBar>()
            .Dress("chest/gauge.quantity", "miniGame.quantity", Tint.Red).At(24, 330).Hint("miniGame.quantity.hint");
        _qualityProgressBar = look.Add<MiniGameProgressBar>()
            .Dress("chest/gauge.rare", "miniGame.quality", Tint.Violet).At(24, 330, from: Corner.TopRight).Hint("miniGame.quality.hint");
        _quantityText = look.Sticker(default, Tint.Blue, TextSize.Title).At(24, 530, from: Corner.TopRight).Turned(-8).Named("boxes");
        _callToPick = look.Text("button/pink.large", "miniGame.pick", TextSize.Headline).Across(Edge, 130, Edge, 80, Corner.Bottom);
    }

    private void AddStartLook(Area look)
    {
        look.Text("button/pink.small", "miniGame.tooltip", TextSize.Medium).Across(Edge, 226, Edge, 100, Corner.Bottom).Wrap = true;
        var foot = look.Box("foot").Across(Edge, 44, Edge, 146, Corner.Bottom);
        var buttons = foot.Box("buttons").Inset().AsEqualRow(Gap.Medium);
        _startSimple = AddStart(buttons, Tint.Yellow, "play");
        _hardSimple = AddStart(buttons, Tint.Blue, "buy");
        _startMulty = AddStart(buttons, Tint.Yellow, "play five");
        _hardMulty = AddStart(buttons, Tint.Blue, "buy five");
        _hardMulty.Deal("offer.best", Tint.Green);
        _startButtonsBlocker = AddBlocker(foot, "start blocker");
        _startButtonsBlocker.SetActive(false);
    }

    private static Button AddStart(Area row, Tint tint, string name) =>
        row.Button("miniGame.head", tint, size: ButtonSize.Large, textSize: TextSize.Large).Named(name);
}
