using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TutorialCharacterView : ILayout
{
    /// <summary>The tutor stands low, so that the town is seen above the bubble.</summary>
    private const float StageWidth = 1080, FigureWidth = 600, FigureHeight = 760, BubbleFoot = 810, BubbleEdge = 58;

    /// <summary>What dock and windows take of the screen's width, and the least room beside them that the tutor needs.</summary>
    private const float Middle = 1000, LeastRoom = 660;

    /// <summary>A share of the dimness behind windows: the town is still to be seen.</summary>
    private const float Dimness = .5f;

    /// <summary>Hidden pictures are drawn ahead of time, so that the tutor is not missing when one is first shown.</summary>
    private static readonly string[] OtherMoods = ["tutor/waves", "tutor/cheers", "tutor/worries"];

    private Vector2 _stand;

    /// <summary>The width of the screen for which the tutor's place was chosen.</summary>
    private float _fitted;

    public void Build(Area area)
    {
        _dim = area.Plate("window/dim").Inset().Hidden().Get<Image>()!;
        _stage = area.Box("stage").Hidden();
        _stage.Object.Add(new CanvasGroup { AppearsReady = true });
        _figure = _stage.Icon("tutor/explains", FigureHeight);
        foreach (string mood in OtherMoods) _stage.Icon(mood, FigureHeight).Hidden();
        DialogueView = _stage.Add<TutorialDialogueView>();
        _tapPanel = area.Add<TutorialTapPanel>().Hidden();
    }

    /// <summary>Beside dock and windows, if there is room. In a tall screen only the tutor's head is seen before an open window.</summary>
    private void TakePlace()
    {
        _fitted = Rect.Size.X;
        float room = (_fitted - Middle) / 2;
        bool isBeside = room >= LeastRoom, isLow = !isBeside && ViewHolder.CurrentPanel is not null;
        float width = isBeside ? MathF.Min(room, StageWidth) : StageWidth;
        _stage.At(isBeside ? room - width : 0, 0, width, BubbleFoot, isBeside ? Corner.BottomLeft : Corner.Bottom);
        _stand = isLow ? new Vector2(-30, -200) : new Vector2(40, -10);
        float size = isLow ? .75f : 1;
        _figure.At(_stand.X, _stand.Y, FigureWidth * size, FigureHeight * size, Corner.BottomLeft);
        DialogueView.Across(isLow ? 340 : BubbleEdge, isLow ? 36 : BubbleFoot, isLow ? 36 : BubbleEdge, from: Corner.Bottom);
        DialogueView.PointAtHim(isAside: isLow);
    }
}
