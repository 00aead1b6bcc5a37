using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tutor's speech bubble: one line, and a dot for each line of the talk.</summary>
public sealed class TutorialDialogueView : Component, ILayout
{
    private const int MostDots = 6;
    private const float LineSize = 48, PopTime = .2f, PopScale = .92f;

    private TextLabel _text = null!;
    private Image[] _dots = [];
    private Image _point = null!;

    public void Build(Area area)
    {
        area.AsColumn(Gap.Small, new Padding(52, 52, 64, 30)).FitHeight().Object.Add(new Image { Sprite = Sprites.Get("lesson/bubble") });
        _point = area.Icon("lesson/point", 120).Sized(height: 100);
        area.Sign("button/yellow", "button/yellow", "tutor.name", TextSize.Large, new Padding(Gap.Wide, Gap.Wide, 0, 10)).At(40, -44, height: 88);
        _text = area.Message(size: LineSize);
        _text.Align = TextAlign.Left;
        _text.PictureSize = 1.3f;
        var foot = area.Row(12);
        foot.Description("tutor.continue").Fill();
        _dots = [.. Enumerable.Range(0, MostDots).Select(_ => foot.Icon("lesson/dot", 28))];
    }

    /// <param name="isAside">The tutor is beside the bubble, not below it.</param>
    public void PointAtHim(bool isAside) =>
        _point.At(isAside ? -92 : 330, isAside ? 110 : -84, from: Corner.BottomLeft).Turned(isAside ? 90 : 0);

    /// <param name="number">Of this line, from 1.</param>
    public void Show(Phrase line, int number, int count)
    {
        _text.Say(Phrase.From(() => Stressed($"{line}")));
        foreach (var (place, dot) in _dots.Index())
        {
            dot.Object.SetActive(count > 1 && place < count);
            dot.Sprite = Sprites.Get(place < number ? "lesson/dot.said" : "lesson/dot");
        }
        Pose.LocalScale = new Vector3(PopScale);
        Pose.ScaleTo(1, PopTime).With(Ease.OutBack);
    }

    /// <summary>What a line has in bold stands out in colour too.</summary>
    private static string Stressed(string line) => line.Replace("<b>", "<color=#D9730F><b>").Replace("</b>", "</b></color>");
}
