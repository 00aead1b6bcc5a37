using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The leaderboard's list, which knows what is in sight and can glide to a row.</summary>
public sealed class VirtualLeaderboardList : VirtualVerticalList
{
    private Routine? _glide;

    /// <summary>The upper and the lower edge of the view, counted in rows: 2.5 is the middle of the third.</summary>
    public (float Top, float Bottom) InSight
    {
        get
        {
            float top = ScrollRect!.Position.Y - Padding.Top;
            return (top / (CellSize + Spacing), (top + Viewport!.Size.Y) / (CellSize + Spacing));
        }
    }

    /// <summary>Brings the row into the middle, unless the list is on its way already.</summary>
    public void AnimateScrollToElement(int targetIndex, float duration) => _glide ??= Run(Glide(GetCenteredScrollPosition(targetIndex), duration));

    protected override void OnDisable()
    {
        Stop(_glide);
        _glide = null;
    }

    private IEnumerator Glide(Vector2 target, float duration)
    {
        var scroll = ScrollRect!;
        var start = scroll.Position;
        for (float time = 0; time < duration; time += Clock.RealDelta)
        {
            scroll.Position = Vector2.Lerp(start, target, Ease.InOut.At(time / duration));
            yield return null;
        }
        (scroll.Position, scroll.Velocity) = (target, Vector2.Zero);
        _glide = null;
    }
}
