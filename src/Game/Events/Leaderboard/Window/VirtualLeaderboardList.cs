using System.Collections;
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The leaderboard's list, which knows what is in sight and can glide to a row.</summary>
public sealed class VirtualLeaderboardList : VirtualVerticalList
{
    private Routine? _glide;

    /// <summary>Fills an area with the list.</summary>
    public static VirtualLeaderboardList Build(Area area, LeaderboardVirtualItemPrefab row, float gap = 0, Padding padding = default)
    {
        var content = area.ScrollView().Box("rows").Across(0, 0, 0);
        var scroll = content.Object.Parent!.Add(new ScrollView { Content = content.Rect });
        row.Object.SetActive(false);
        return scroll.Object.Add(new VirtualLeaderboardList
        {
            ScrollRect = scroll, TilePrefab = row, CellSize = row.Rect.Size.Y, Spacing = gap, Padding = padding, Buffer = 1,
        });
    }

    /// <summary>The upper and the lower edge of the view, counted in rows: 2.5 is the middle of the third.</summary>
    public (float Top, float Bottom) InSight
    {
        get
        {
            float top = ScrollRect!.Position.Y - Padding.Top;
            return (top / (CellSize + Spacing), (top + Viewport!.Size.Y) / (CellSize + Spacing));
        }
    }

    /// <summary>Brings a row into the middle, unless the list is on its way already.</summary>
    public void AnimateScrollToElement(int targetIndex, float duration) => _glide ??= Run(Glide(targetIndex, duration));

    protected override void OnDisable()
    {
        Stop(_glide);
        _glide = null;
    }

    private IEnumerator Glide(int targetIndex, float duration)
    {
        var scroll = ScrollRect!;
        Vector2 start = scroll.Position, target = GetCenteredScrollPosition(targetIndex);
        for (float time = 0; time < duration; time += Clock.RealDelta)
        {
            scroll.Position = Vector2.Lerp(start, target, Ease.InOut.At(time / duration));
            yield return null;
        }
        (scroll.Position, scroll.Velocity) = (target, Vector2.Zero);
        _glide = null;
    }
}
