using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All that lay in a box, page by page. The tiles of a page pop up one after the other.</summary>
public sealed class LootOverview : Component, ILayout
{
    private const int RowSize = 4, Rows = 2, OfficeRows = 3;
    private const float TileWidth = 210, ScaleOfFew = 1.3f;
    private const double RewardsDelay = .08, RewardScaleTime = .3;

    private readonly List<(Area Cell, RewardTile Tile, TextLabel Name)> _items = [];
    private readonly List<Area> _shown = [];
    private IReadOnlyList<LootLook> _loot = [];
    private Pager _pager = null!;
    private Tween? _popping;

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
        _loot = loot;
        Rect.LocalScale = new(loot.Count < RowSize ? ScaleOfFew : 1);
        Object.SetActive(true);
        _pager.Begin(loot.Count, RowSize * (isOfOffice ? OfficeRows : Rows));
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
        var loot = _pager.Cut(_loot);
        int rows = (loot.Length + RowSize - 1) / RowSize;
        _shown.Clear();
        foreach (var (i, (cell, tile, name)) in _items.Index())
        {
            bool isUsed = i / RowSize < rows && i % RowSize < LengthOf(i / RowSize);
            cell.Object.SetActive(isUsed);
            if (!isUsed) continue;
            Fill(tile, name, loot[_shown.Count]);
            _shown.Add(cell);
        }
        PopUp(loot.Length * RewardsDelay + RewardScaleTime);

        // The rows are about as long as each other.
        int LengthOf(int row) => (loot.Length + rows - 1 - row) / rows;
    }

    private static void Fill(RewardTile tile, TextLabel name, LootLook loot)
    {
        tile.Show(new Prize(loot.Icon, loot.Count, loot.Rarity, IsSpecial: loot.Rarity >= Rarity.Epic)
        {
            Tag = loot.IsNew ? "new.unlock.prestige" : default(Phrase),
        });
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
