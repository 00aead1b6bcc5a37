using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TutorialCharacterView : ILayout
{
    /// <summary>He stands low, so that what he speaks of is seen above his bubble.</summary>
    private const float StageWidth = 1080, FigureWidth = 600, FigureHeight = 760, BubbleFoot = 810, BubbleEdge = 58;

    /// <summary>A share of the dimness behind windows: the town is still to be seen.</summary>
    private const float Dimness = .5f;

    private static readonly Vector2 Stand = new(40, -10);

    /// <summary>They wait hidden, and so are drawn ahead of time: else he would be missing when he first shows one.</summary>
    private static readonly string[] OtherMoods = ["tutor/waves", "tutor/cheers", "tutor/worries"];

    public void Build(Area area)
    {
        _dim = area.Plate("window/dim").Inset().Hidden().Get<Image>()!;
        _stage = area.Box("stage").At(0, 0, StageWidth, BubbleFoot, Corner.Bottom).Hidden();
        _figure = _stage.Icon("tutor/explains", FigureHeight).At(Stand.X, Stand.Y, FigureWidth, from: Corner.BottomLeft);
        foreach (string mood in OtherMoods) _stage.Icon(mood, FigureHeight).Hidden();
        DialogueView = _stage.Add<TutorialDialogueView>().Across(BubbleEdge, BubbleFoot, BubbleEdge, from: Corner.Bottom);
        _tapPanel = area.Add<TutorialTapPanel>().Hidden();
    }
}
