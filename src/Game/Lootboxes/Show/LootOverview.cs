using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Rewards side by side, each with its name below it. They pop up one after the other, in rows that are about as long as each other; what finds no
/// room lies on further pages.
/// </summary>
public sealed class LootOverview : Component
{
    private const int RowSize = 4;
    private const double RewardsDelay = .08, RewardScaleTime = .3;

    private readonly List<List<(Area Cell, RewardTile Tile, TextLabel Name)>> _cells = [];
    private readonly List<Area> _rows = [], _shown = [];
    private IReadOnlyList<LootLook> _loot = [];
    private string _nameStyle = "";
    private float _tileWidth;
    private int _nameLines, _longestRow, _rowSize;
    private Pager _pager = null!;
    private Tween? _popping;

    /// <param name="dot">The plate of a page.</param>
    /// <param name="longestRow">So many may stand side by side where a wide window has room for them.</param>
    public static LootOverview In(
        Area column, float tileWidth, string dot, string nameStyle, int nameLines = 2, int rows = 3, int longestRow = RowSize)
    {
        var overview = new LootOverview { _tileWidth = tileWidth, _nameStyle = nameStyle, _nameLines = nameLines, _longestRow = longestRow };
        for (int row = 0; row < rows; row++)
        {
            var cells = column.Centred(Gap.Tight);
            overview._rows.Add(cells);
            overview._cells.Add([.. Enumerable.Range(0, RowSize).Select(_ => overview.AddCell(cells))]);
        }
        overview._pager = Pager.In(column, dot);
        overview._pager.Turned.Add(overview.ShowPage);
        return column.Object.Add(overview);
    }

    public void Show(IReadOnlyList<LootLook> loot)
    {
        _loot = loot;
        Object.SetActive(true);
        Begin();
    }

    public void Turn(int pages) => _pager.Turn(pages);

    /// <summary>The window may get another shape meanwhile.</summary>
    protected override void OnFrame()
    {
        if (_loot.Count > 0 && FindRowSize() != _rowSize) Begin();
    }

    private void Begin()
    {
        _rowSize = FindRowSize();
        _pager.Begin(_loot.Count, _rows.Count * _rowSize);
    }

    private int FindRowSize() => _longestRow == RowSize ? RowSize
        : Math.Clamp((int)(Object.GetAbove<Canvas>()!.Rect.Size.X / (_tileWidth + Gap.Wide)), RowSize, _longestRow);

    private void ShowPage()
    {
        var loot = _pager.Cut(_loot);
        // As many on every page, or the arrows would move away under the mouse.
        int most = (_loot.Count + _pager.PageCount - 1) / _pager.PageCount, rows = Math.Min(_rows.Count, (most + RowSize - 1) / RowSize);
        _shown.Clear();
        foreach (var (place, row) in _rows.Index())
        {
            int length = place < rows ? (loot.Length + rows - 1 - place) / rows : 0;
            row.Object.SetActive(length > 0);
            while (_cells[place].Count < length) _cells[place].Add(AddCell(row));
            foreach (var (i, (cell, tile, name)) in _cells[place].Index())
            {
                cell.Object.SetActive(i < length);
                if (i >= length) continue;
                Fill(tile, name, loot[_shown.Count]);
                _shown.Add(cell);
            }
        }
        PopUp(loot.Length * RewardsDelay + RewardScaleTime);
    }

    private (Area, RewardTile, TextLabel) AddCell(Area row)
    {
        var cell = row.Column(Gap.Tight).Sized(_tileWidth + Gap.Wide - Gap.Tight);
        var tile = cell.Centred().RewardTile(_tileWidth);
        var name = cell.Text(_nameStyle, default, TextSize.Body).Sized(height: _nameLines * 37);
        (name.Wrap, name.Height) = (true, TextHeight.Top);
        return (cell, tile, name);
    }

    private static void Fill(RewardTile tile, TextLabel name, LootLook loot)
    {
        tile.Show(new Prize(loot.Icon, loot.Count, loot.Rarity, IsSpecial: loot.Rarity >= Rarity.Epic));
        tile.Icon.ShowFragment(loot.Fragment);
        name.Say(loot.Caption);
    }

    private void PopUp(double seconds)
    {
        _popping?.Kill();
        _popping = this.Over(seconds, Grow).With(Ease.Linear);
        Grow(0);

        void Grow(float share)
        {
            for (int i = 0; i < _shown.Count; i++)
                _shown[i].Rect.LocalScale = new(Ease.OutBack.At(Math.Clamp((share * seconds - i * RewardsDelay) / RewardScaleTime, 0, 1)));
        }
    }
}
