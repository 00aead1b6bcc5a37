using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A long list that only has objects for the rows in sight. Rows that leave it lend their objects to those that come.</summary>
public abstract class AbstractVirtualList : Component
{
    /// <summary>Squared difference at which two ranges of rows are the same.</summary>
    private const float SameRange = 1e-10f;

    private readonly List<LeaderboardVirtualItemPrefab> _pool = [];
    private readonly Dictionary<int, LeaderboardVirtualItemPrefab> activeCells = [];
    private SceneObject? _poolParent;
    private ILeaderboardListSource? _source;

    /// <summary>How many cells of the pool have been moved under its hidden parent.</summary>
    private int _poolCommits;

    /// <summary>Rows from X on and before Y have cells.</summary>
    private Vector2 _activeIndices;

    [field: SceneData] public ScrollView? ScrollRect { get; init; }

    /// <summary>What rows are copied from.</summary>
    [field: SceneData] public LeaderboardVirtualItemPrefab? TilePrefab { get; init; }

    /// <summary>Rows kept beyond each end of what is seen.</summary>
    [field: SceneData] public int Buffer { get; init; }

    protected UiRect? Viewport => ScrollRect?.Viewport;
    protected UiRect Content => ScrollRect!.Content!;
    protected int Count => _source?.Count ?? 0;

    private int StartIndex => (int)_activeIndices.X;
    private int EndIndex => (int)_activeIndices.Y;

    public void SetSource(ILeaderboardListSource source)
    {
        _source = source;
        Invalidate();
    }

    /// <summary>The number of rows, or what they say, has changed.</summary>
    public void Invalidate()
    {
        OnInvalidate();
        Refresh();
    }

    /// <summary>Gives the content the size of all rows.</summary>
    protected abstract void OnInvalidate();

    protected abstract void PositionCell(LeaderboardVirtualItemPrefab view, int index);

    /// <summary>
    /// The first row that a part of the content shows, and the one behind the last; the corner is counted from the content's upper left one.
    /// </summary>
    protected abstract Vector2 CalculateRawIndices(Vector2 corner, Vector2 size);

    /// <summary>Where the content lies when a row is in the middle.</summary>
    protected abstract Vector2 GetCenteredScrollPosition(int index);

    protected override void OnCreate()
    {
        if (ScrollRect is null) Journal.Error($"The list \"{Object}\" has no scroll view.");
        if (TilePrefab is null) Journal.Error($"The list \"{Object}\" has no template for its rows.");
    }

    protected override void OnStart()
    {
        if (ScrollRect is null) return;
        Invalidate();
        ScrollRect.Scrolled.Add(UpdateVisibility);
    }

    private Vector2 CalculateActiveIndices()
    {
        if (_source is null) return Vector2.Zero;
        if (Viewport is not { } viewport)
        {
            Journal.Warning("no viewport");
            return Vector2.Zero;
        }
        Vector2 place = Content.AnchoredPosition, size = Content.SizeDelta, pivot = Content.Pivot;
        var raw = CalculateRawIndices(new Vector2(size.X * pivot.X - place.X, place.Y + size.Y * (1 - pivot.Y)), viewport.Size);
        return new Vector2(MathF.Max((int)MathF.Min(raw.X, raw.Y) - Buffer, 0), MathF.Min((int)MathF.Max(raw.X, raw.Y) + Buffer, Count));
    }

    /// <summary>Fills every row in sight anew.</summary>
    private void Refresh()
    {
        var range = CalculateActiveIndices();
        for (int i = StartIndex; i < EndIndex; i++)
            if (i < range.X || i >= range.Y) Release(i);
        for (int i = (int)range.X; i < range.Y; i++) Activate(i);
        _activeIndices = range;
        CommitPool();
    }

    /// <summary>Only the rows at the ends change while the list scrolls.</summary>
    private void UpdateVisibility()
    {
        var range = CalculateActiveIndices();
        if (Vector2.DistanceSquared(range, _activeIndices) < SameRange) return;
        int start = (int)range.X, end = (int)range.Y;
        if (StartIndex >= end || EndIndex <= start)
        {
            Refresh();
            return;
        }
        for (int i = StartIndex; i < start; i++) Release(i);
        for (int i = EndIndex; i >= end; i--) Release(i);
        for (int i = Math.Min(end, StartIndex) - 1; i >= start; i--) Activate(i);
        for (int i = Math.Max(start, EndIndex); i < end; i++) Activate(i);
        _activeIndices = range;
        CommitPool();
    }

    private void Activate(int index)
    {
        if (TilePrefab is not { } prefab) return;
        if (!activeCells.TryGetValue(index, out var cell))
        {
            activeCells[index] = cell = TakeCell(prefab);
            PositionCell(cell, index);
        }
        _source!.SetIndex(cell, index);
    }

    private void Release(int index)
    {
        if (activeCells.Remove(index, out var cell)) _pool.Add(cell);
    }

    private LeaderboardVirtualItemPrefab TakeCell(LeaderboardVirtualItemPrefab prefab)
    {
        if (_pool.Count == 0) return SceneObject.Copy(prefab, Content.Object);
        var cell = _pool.PopAtIndex(_pool.Count - 1);
        _poolCommits = Math.Min(_poolCommits, _pool.Count);
        return cell;
    }

    /// <summary>Hides what is free now: once for each change, so that rows which go straight to another place never leave the content.</summary>
    private void CommitPool()
    {
        for (; _poolCommits < _pool.Count; _poolCommits++) _pool[_poolCommits].Object.SetParent(_poolParent ??= MakePoolParent());
    }

    private SceneObject MakePoolParent()
    {
        var made = SceneObject.Ui("PoolParent", Object);
        made.SetActive(false);
        return made;
    }
}
