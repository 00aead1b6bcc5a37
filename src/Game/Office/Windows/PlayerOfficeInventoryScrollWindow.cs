using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A window with a grid of the office's things. Its cells are made when they are first needed, and used again.</summary>
public abstract class PlayerOfficeInventoryScrollWindow : PanelBase
{
    private const int Columns = 5;
    private const float CellSize = 172;

    private readonly List<PlayerOfficeItemView> _itemViews = [];
    private Area _grid = null!;
    private LongList _cells = null!;
    private ScrollView _scrollRect = null!;
    private int _shownCount;
    private bool _isPreparing;

    /// <summary>It is on its way to a cell that it was asked to show.</summary>
    public bool IsScrolling { get; private set; }

    /// <summary>Hears the thing in a cell that was clicked.</summary>
    public Listeners<IOfficeItem> ItemTapped { get; } = new();

    /// <summary>The cells that hold a thing, from the first on.</summary>
    public IEnumerable<PlayerOfficeItemView> ItemViews => _itemViews.Take(_shownCount).Where(static view => view.Item is not null);

    public void ScrollToTop() => _scrollRect.Position = default;

    public void SmoothScrollTo(UiRect target) => Run(ScrollTo(target));

    protected override void OnDisable() => IsScrolling = false;

    /// <summary>Fills the rest of a column.</summary>
    protected void AddGrid(Area column)
    {
        var list = column.List(padding: new Padding(Gap.Large));
        _grid = list.Grid(Columns, CellSize, CellSize).Named("items");
        _cells = _grid.AsLongList();
        _scrollRect = list.Object.Parent!.Get<ScrollView>()!;
    }

    /// <param name="least">Empty cells follow up to this number, and to the end of the row.</param>
    protected void ShowCells(IReadOnlyList<OfficeCell> cells, int least = Columns)
    {
        _shownCount = Math.Max(least, (cells.Count + Columns - 1) / Columns * Columns);
        while (_itemViews.Count < _shownCount) AddCell();

        foreach (var view in _itemViews)
        {
            int index = view.MappingIndex;
            view.Object.SetActive(index < _shownCount);
            view.Show(index < cells.Count ? cells[index] : OfficeCell.Filler);
        }
        if (!_isPreparing) Rehearse(PrepareCells);
        _isPreparing = true;
    }

    private IEnumerator ScrollTo(UiRect target)
    {
        IsScrolling = true;
        yield return _scrollRect.FocusOnItemCoroutine(target, speed: 1);
        IsScrolling = false;
    }

    private void PrepareCells()
    {
        _isPreparing = _cells.PrepareSome();
        if (_isPreparing) Rehearse(PrepareCells);
    }

    private void AddCell()
    {
        var view = PlayerOfficeItemView.Build(_grid, CellSize);
        view.MappingIndex = _itemViews.Count;
        view.AsButton().Clicked.Add(() =>
        {
            if (view.Item is { } item) ItemTapped.Raise(item);
        });
        _itemViews.Add(view);
        _cells.Add(view);
    }
}
