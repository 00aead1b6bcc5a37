using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The progress of an order as one bar for each stage; a longer stage has a longer bar.</summary>
public sealed class StageBars : Component, ILayout
{
    private const float Height = 60;

    private readonly List<Bar> _bars = [];

    public void Build(Area area) => area.Sized(height: Height);

    /// <param name="stages">Seconds of each.</param>
    /// <param name="current">The last of those that run or are about to; later ones are locked.</param>
    public void Show(float[] stages, float secondsDone, int current)
    {
        while (_bars.Count < stages.Length) _bars.Add(Get<Area>()!.Bar(height: Height));
        foreach (var spare in _bars.Skip(stages.Length)) spare.Hidden();
        float total = stages.Sum(), before = 0;
        foreach (var (stage, seconds) in stages.Index())
        {
            float share = Math.Clamp((secondsDone - before) / seconds, 0, 1);
            string sign = share >= 1 ? Money.Icon("sign/tick") : stage > current ? Money.Icon("sign/lock") : "";
            Place(_bars[stage], Edge(stage, before), Edge(stage + 1, before + seconds));
            _bars[stage].Show(share, sign);
            before += seconds;
        }

        // Half of the room is shared evenly, so that the shortest stage still holds its sign.
        float Edge(int stage, float seconds) => ((float)stage / stages.Length + seconds / total) / 2;
    }

    private static void Place(Bar bar, float from, float to)
    {
        var rect = bar.Rect;
        bar.SetActiveOptimize(true);
        rect.AnchorMin = new Vector2(from, 0);
        rect.AnchorMax = new Vector2(to, 1);
        rect.LowerOffset = new Vector2(from > 0 ? Gap.Tight : 0, 0);
        rect.UpperOffset = Vector2.Zero;
    }
}
