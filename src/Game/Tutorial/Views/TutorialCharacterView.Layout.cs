using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TutorialCharacterView : ILayout
{
    private const float StageWidth = 1080, FigureWidth = 600, FigureHeight = 760;

    /// <summary>What dock and windows take of the screen's width, and the least room beside them that is enough for him.</summary>
    private const float Middle = 1000, LeastRoom = 660;

    /// <summary>A share of the dimness behind windows: the town is still to be seen.</summary>
    private const float Dimness = .5f;

    /// <summary>He stands low, so that what he speaks of is seen above his bubble.</summary>
    private static readonly Stance Standing = new(new Vector2(40, -10), FigureHeight, Left: 58, Foot: 810, Right: 58, Aside: 250);

    /// <summary>Before a window that leaves him no room: only his head is seen, beside the bubble.</summary>
    private static readonly Stance Crouching = new(new Vector2(-30, -200), 570, Left: 340, Foot: 36, Right: 36);

    /// <summary>They wait hidden, and so are drawn ahead of time: else he would be missing when he first shows one.</summary>
    private static readonly string[] OtherMoods = ["tutor/waves", "tutor/cheers", "tutor/worries"];

    public void Build(Area area)
    {
        _dim = area.Plate("window/dim").Inset().Hidden().Get<Image>()!;
        _tapPanel = area.Add<TutorialTapPanel>().Hidden();
        _stage = area.Box("stage").Hidden();
        _figure = _stage.Icon("tutor/explains", FigureHeight);
        _nextFigure = _stage.Icon("tutor/explains", FigureHeight).Hidden();
        _nextFigure.Object.Add<CanvasGroup>();
        foreach (string mood in OtherMoods) _stage.Icon(mood, FigureHeight).Hidden();
        DialogueView = _stage.Add<TutorialDialogueView>();
    }

    /// <summary>
    /// Beside dock and windows, where he hides neither, if there is room; and while no window hides the tasks, between them and the dock.
    /// His bubble becomes narrower where a window needs it.
    /// </summary>
    private void TakePlace()
    {
        _fitted = Rect.Size.X;
        float room = (_fitted - Middle) / 2, lack = MathF.Max(0, StageWidth - room);
        bool isBeside = room >= LeastRoom;
        float stage = isBeside ? lack - (Middle + StageWidth) / 2 : 0;
        _stance = !isBeside && _isBeforeWindow ? Crouching : Standing;
        if (isBeside && !_isBeforeWindow)
            _stance = Standing with { Place = Standing.Place with { X = BesideDock.Aisle - stage + (StageWidth - FigureWidth) / 2 }, Aside = 0 };

        _stage.At(stage, 0, StageWidth, Standing.Foot, Corner.Bottom);
        foreach (var figure in (Image[])[_figure, _nextFigure])
            figure.At(_stance.Place.X, _stance.Place.Y, _stance.Height * FigureWidth / FigureHeight, _stance.Height, Corner.BottomLeft);
        DialogueView.Across(_stance.Left, _stance.Foot, _stance.Right + (isBeside && _isBeforeWindow ? lack : 0), from: Corner.Bottom);
        if (_stance == Crouching) DialogueView.PointAside();
        else DialogueView.PointDown(_stance.Place.X + FigureWidth / 2 - _stance.Left);
    }

    /// <param name="Place">That of the figure, from the lower left corner.</param>
    /// <param name="Left">How far the bubble is from there; so are <paramref name="Foot"/> and <paramref name="Right"/>.</param>
    /// <param name="Aside">How far to the left he keeps until he speaks: there he leaves the buttons in sight.</param>
    private sealed record Stance(Vector2 Place, float Height, float Left, float Foot, float Right, float Aside = 0);
}
