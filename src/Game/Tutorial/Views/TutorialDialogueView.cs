using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tutor's speech bubble: one line, and a dot for each that he has to say.</summary>
public sealed class TutorialDialogueView : Component, ILayout
{
    private const int MostDots = 6;

    /// <summary>Its point begins right of him, and before the round corner.</summary>
    private const float PointShift = 48, MostPoint = 740;

    private const float LineSize = 48, PopTime = .2f, PopScale = .92f;

    private TextLabel _text = null!;
    private CanvasGroup _request = null!;
    private Image[] _dots = [];
    private Image _point = null!;

    /// <summary>Whoever clicks on the bubble means nothing else.</summary>
    public TutorialTapPanel TapPanel { get; private set; } = null!;

    /// <summary>The words below the line ask for a tap.</summary>
    public bool AsksForTap { set => _request.Alpha = value ? 1 : 0; }

    public void Build(Area area)
    {
        area.AsColumn(Gap.Small, new Padding(52, 52, 64, 30)).FitHeight().Object
            .Add(new Image { Sprite = Sprites.Get("lesson/bubble"), TakesHits = true });
        TapPanel = area.Object.Add(new TutorialTapPanel());
        _point = area.Icon("lesson/point", 120).Sized(height: 100);
        area.Sign("button/yellow", "button/yellow", "tutor.name", TextSize.Large, new Padding(Gap.Wide, Gap.Wide, 0, 10)).At(40, -44, height: 88);
        _text = area.Message(size: LineSize);
        _text.Align = TextAlign.Left;
        _text.PictureSize = 1.3f;
        var foot = area.Row(12);
        _request = foot.Description("tutor.continue").Fill().Object.Add<CanvasGroup>();
        _dots = [.. Enumerable.Range(0, MostDots).Select(_ => foot.Icon("lesson/dot", 28))];
    }

    /// <summary>He is beside the bubble.</summary>
    public void PointAside() => _point.At(-92, 110, from: Corner.BottomLeft).Turned(90);

    /// <summary>He is below the bubble, so far from its left edge.</summary>
    public void PointDown(float place) => _point.At(MathF.Min(place + PointShift, MostPoint), -84, from: Corner.BottomLeft).Turned(0);

    /// <param name="number">Of this line, from 1.</param>
    public void Show(Phrase line, int number, int count)
    {
        _text.Say(Phrase.From(() => Stressed($"{line}")));
        foreach (var (place, dot) in _dots.Index())
        {
            dot.Object.SetActive(count > 1 && place < count);
            dot.Sprite = Sprites.Get(place < number ? "lesson/dot.said" : "lesson/dot");
        }
        Pop();
    }

    protected override void OnEnable() => Pop();

    private void Pop()
    {
        Pose.LocalScale = new Vector3(PopScale);
        Pose.ScaleTo(1, PopTime).With(Ease.OutBack);
    }

    /// <summary>What a line has in bold stands out in colour too.</summary>
    private static string Stressed(string line) => line.Replace("<b>", "<color=#D9730F><b>").Replace("</b>", "</b></color>");
}
