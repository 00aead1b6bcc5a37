using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All that lay in a box, page by page. The tiles of a page pop up one after the other.</summary>
public sealed class LootOverview : Component, ILayout
{
    private const int RowSize = 4, Rows = 2, OfficeRows = 3;
    private const float TileWidth = 210, ScaleOfFew = 1.3f;
    private const double RewardsDelay = .08, RewardScaleTime = .3;

    private readonly List<(Area Cell, RewardTile Tile, TextLabel Name)> _items = [];
    private IReadOnlyList<LootLook> _loot = [];
    private Pager _pager = null!;
    private Tween? _popping;
    private bool _isOfOffice;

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
                _items.Add((cell, cell.Centred().RewardTile(TileWidth), AddName(cell)));
            }
        }
        _pager = Pager.In(area, "lootbox/dot");
        _pager.Turned.Add(ShowPage);
    }

    /// <param name="isOfOffice">Of such small things more fit on a page.</param>
    public void Show(IReadOnlyList<LootLook> loot, bool isOfOffice)
    {
        (_loot, _isOfOffice) = (loot, isOfOffice);
        Rect.LocalScale = new(loot.Count < RowSize ? ScaleOfFew : 1);
        Object.SetActive(true);
        _pager.Begin(loot.Count, PerPage);
    }

    public void Turn(int pages) => _pager.Turn(pages);

    private static TextLabel AddName(Area cell)
    {
        var name = cell.Label(size: TextSize.Body).Sized(height: 74);
        (name.Wrap, name.Height) = (true, TextHeight.Top);
        return name;
    }

    private void ShowPage()
    {
        LootLook[] shown = [.. _loot.Skip(_pager.Page * PerPage).Take(PerPage)];
        foreach (var (i, (cell, tile, name)) in _items.Index())
        {
            cell.Object.SetActive(i < shown.Length);
            if (i >= shown.Length) continue;
            tile.Show(new Prize(shown[i].Icon, shown[i].Count, shown[i].Rarity, IsSpecial: shown[i].Rarity >= Rarity.Epic)
            {
                Tag = shown[i].IsNew ? "new.unlock.prestige" : default(Phrase),
            });
            tile.Icon.ShowFragment(shown[i].Fragment);
            name.Say(shown[i].Caption);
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
