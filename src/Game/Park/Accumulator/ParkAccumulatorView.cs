using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Above the park's dock: the day's credits on a rail, a mark where each stage pays its tickets, and when the day ends.</summary>
public sealed class ParkAccumulatorView : Component, ILayout, IHudPart
{
    public const float Height = 146;
    private const float MarkSize = 72;

    private readonly List<(Area Ahead, Area Reached)> _marks = [];
    private IReadOnlyList<ParkAccumulatorStageData> _stages = [];
    private TextLabel _currentAccumulated = null!;
    private Area _rail = null!;
    private Bar _bar = null!;
    private TimerTag _resetDay = null!;

    public void Build(Area area)
    {
        var row = area.Card().Inset().AsRow(Gap.Tight, new Padding(Gap.Medium, Gap.Medium, 0, Gap.Tight));
        row.Get<Image>()!.TakesHits = true;
        row.Icon("currency/park", 88);
        _currentAccumulated = row.Heading(size: TextSize.Medium).Sized(176);
        _rail = row.Box("rail").Sized(height: 40).Fill();
        _bar = _rail.Bar(height: 40).Inset();
        row.Box("end of the rail").Sized(MarkSize / 2);
        _resetDay = row.TimerTag(textSize: TextSize.Small);
        row.InfoDot("progressbar.park");
    }

    public void SetStages(IReadOnlyList<ParkAccumulatorStageData> stages)
    {
        _stages = stages;
        foreach (var (index, stage) in stages.Index())
        {
            var mark = _rail.Box("mark").At(0, 0, MarkSize, MarkSize, Corner.Middle);
            mark.Rect.AnchorMin = mark.Rect.AnchorMax = new Vector2((index + 1f) / stages.Count, .5f);
            var ahead = mark.Plate("hud/bubble").Inset();
            ahead.Icon("ticket/minigame", 50).At(0, 0, from: Corner.Middle);
            var reached = mark.Box("reached").Inset();
            reached.Icon("sign/tick", MarkSize).At(0, 0, from: Corner.Middle);
            mark.Label(Phrase.Plain($"+{stage.Reward}"), TextSize.Small).At(0, -Gap.Large, MarkSize, from: Corner.Bottom);
            _marks.Add((ahead, reached));
        }
    }

    /// <param name="stage">How many are reached.</param>
    public void UpdateData(double accumulated, int stage, long secondsLeft)
    {
        int next = Math.Clamp(stage, 0, _stages.Count - 1);
        double from = next > 0 ? _stages[next - 1].Cost : 0, goal = _stages[next].Cost;
        _bar.Show((float)(next + Math.Clamp((accumulated - from) / (goal - from), 0, 1)) / _stages.Count);
        _currentAccumulated.Text = Utils.ShortProgress(accumulated, goal);
        _resetDay.Show(secondsLeft);
        for (int i = 0; i < _marks.Count; i++)
        {
            _marks[i].Ahead.Object.SetActive(i >= stage);
            _marks[i].Reached.Object.SetActive(i < stage);
        }
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);
}
