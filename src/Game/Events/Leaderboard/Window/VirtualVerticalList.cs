/*
 * Does the arithmetic of a vertical list for AbstractVirtualList, which decides when rows come and
 * go. Row i starts at Padding.Top + i * Step, and the content's size, the cells' places, the range
 * in sight and the centring all have to keep to that.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A virtual list whose rows of one height lie one below the other.</summary>
public class VirtualVerticalList : AbstractVirtualList
{
    [field: SceneData] public Padding Padding { get; init; }

    /// <summary>Height of a row.</summary>
    [field: SceneData] public float CellSize { get; init; }

    [field: SceneData] public float Spacing { get; init; }

    protected override void OnInvalidate()
    {
        if (ScrollRect is null) return;
        // Gaps lie only between rows: three rows of 118 with a spacing of 10 take 374 before
        // padding. Max keeps an empty list from counting a negative gap.
        float height = CellSize * Count + Padding.Top + Padding.Bottom + Spacing * Math.Max(Count - 1, 0);
        Content.Size = Content.Size with { Y = height };
    }

    protected override void PositionCell(LeaderboardVirtualItemPrefab view, int index)
    {
        view.Object.SetParent(Content.Object);
        // Copies of a switched-off template have to be switched on.
        view.Object.SetActive(true);
        var rect = view.Rect;
        rect.AnchorMin = Vector2.UnitY;
        rect.AnchorMax = Vector2.One;
        rect.Pivot = Vector2.UnitY;
        rect.SizeDelta = new Vector2(-Padding.Left - Padding.Right, CellSize);
        rect.AnchoredPosition = new Vector2(Padding.Left, -(Step * index + Padding.Top));
    }

    /// <summary>
    /// The second index is exclusive. Adding CellSize counts a row that the lower edge cuts: with a
    /// step of 128, rows of 118, no padding and a view of 400 from the top, 518 / 128 gives 4, so
    /// rows 0 to 3, the last starting at 384.
    /// </summary>
    protected override Vector2 CalculateRawIndices(Vector2 corner, Vector2 size) =>
        new((int)((corner.Y - Padding.Top) / Step), (int)((corner.Y + size.Y + CellSize - Padding.Top) / Step));

    protected override Vector2 GetCenteredScrollPosition(int index)
    {
        // Rows near either end can't reach the middle, so the result is held at the top or at the
        // lowest scroll position.
        float room = Viewport!.Size.Y, y = Step * index + Padding.Top - (room - CellSize) / 2;
        return y < 0 ? Vector2.Zero : new Vector2(0, MathF.Min(y, Content.Size.Y - room));
    }

    private float Step => CellSize + Spacing;
}
