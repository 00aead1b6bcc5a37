using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All that lay in a box, page by page. The tiles of a page pop up one after the other.</summary>
public sealed class LootOverview : Component, ILayout
{
    private const int RowSize = 4, Rows = 2, OfficeRows = 3;
    private const float TileWidth = 210, ScaleOfFew = 1.3f;
    private const double RewardsDelay = .08, RewardScaleTime = .3;

    private readonly List<(Area Cell, RewardTile Tile, TextLabel Name)> _items = [];
    private readonly List<Image> _dots = [];
    private IReadOnlyList<LootLook> _loot = [];
    private Area _pager = null!, _dotRow = null!;
    private Button _previous = null!, _next = null!;
    private Tween? _popping;
    private bool _isOfOffice;
    private int _page;

    public int PageCount => (_loot.Count - 1) / PerPage + 1;

    private int PerPage => RowSize * (_isOfOffice ? OfficeRows : Rows);

    public void Build(Area area)
    {
        area.AsColumn(Gap.Large);
        for (int row = 0; row < OfficeRows; row++)
        {
            var cells = area.Centred();
            for (int i = 0; i < RowSize; i++)
            {
                var cell = cells.Column(Gap.Tight).Sized(TileWidth + Gap.Medium);
                _items.Add((cell, cell.Centred().RewardTile(TileWidth), cell.Label(size: TextSize.Body).Sized(height: 44)));
            }
        }
        _pager = area.Centred(Gap.Wide);
        _previous = _pager.IconButton("sign/next", size: ButtonSize.Small).Named("previous page");
        _previous.Look.Icon!.Turned(180);
        _dotRow = _pager.Row();
        _next = _pager.IconButton("sign/next", size: ButtonSize.Small).Named("next page");
        _previous.Clicked.Add(() => Turn(-1));
        _next.Clicked.Add(() => Turn(1));
    }

    /// <param name="isOfOffice">Things for the office need no names, so that more fit on a page.</param>
    public void Show(IReadOnlyList<LootLook> loot, bool isOfOffice)
    {
        (_loot, _isOfOffice) = (loot, isOfOffice);
        while (_dots.Count < PageCount) _dots.Add(_dotRow.Plate("lootbox/dot").Get<Image>()!);
        _pager.Object.SetActive(PageCount > 1);
        Rect.LocalScale = new(loot.Count < RowSize ? ScaleOfFew : 1);
        Object.SetActive(true);
        ShowPage(0);
    }

    public void Turn(int pages)
    {
        int page = Math.Clamp(_page + pages, 0, PageCount - 1);
        if (page != _page) ShowPage(page);
    }

    private void ShowPage(int page)
    {
        _page = page;
        (_previous.Interactable, _next.Interactable) = (page > 0, page < PageCount - 1);
        foreach (var (i, dot) in _dots.Index())
        {
            dot.Object.SetActive(i < PageCount);
            dot.Colour = Colour.White.WithAlpha(i == page ? 1 : .35f);
        }
        LootLook[] shown = [.. _loot.Skip(page * PerPage).Take(PerPage)];
        foreach (var (i, (cell, tile, name)) in _items.Index())
        {
            cell.Object.SetActive(i < shown.Length);
            if (i >= shown.Length) continue;
            tile.Show(new Prize(shown[i].Icon, shown[i].Count, shown[i].Rarity, IsSpecial: shown[i].Rarity >= Rarity.Epic));
            name.Say(shown[i].Name);
            name.Object.SetActive(!_isOfOffice);
        }
        PopUp(shown.Length * RewardsDelay + RewardScaleTime);
    }

    private void PopUp(double seconds)
    {
        _popping?.Kill();
        _popping = this.Over(seconds, Grow).With(Ease.Linear);
        Grow(0);

        void Grow(float share)
        {
            for (int i = 0; i < _items.Count; i++)
                _items[i].Cell.Rect.LocalScale = new(Ease.OutBack.At(Math.Clamp((share * seconds - i * RewardsDelay) / RewardScaleTime, 0, 1)));
        }
    }
}
