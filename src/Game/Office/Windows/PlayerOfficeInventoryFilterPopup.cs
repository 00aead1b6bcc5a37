/*
 * Edits the filters of the InventoryListing handed to Activate and redraws its own elements to
 * match. The elements are built on the first activation and kept; each holds the filter type and
 * id with which it toggles the listing. A toggle changes the listing at once, so Apply carries no
 * data: it closes the popup and raises Applied. Clearing empties the listing's filters and then
 * takes the same path.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the player hide modules by rarity, slot and set; what is ticked is shown.</summary>
[Window]
public sealed partial class PlayerOfficeInventoryFilterPopup : PanelBase
{
    private readonly List<(PlayerOfficeInventoryFilteringType Type, string Id, OfficeCell Cell, PlayerOfficeItemView View)> _elements = [];
    private Area _rarities = null!, _slots = null!, _sets = null!;
    private Button _clearButton = null!, _applyButton = null!;
    private InventoryListing _listing = null!;

    public PlayerOfficeInventoryFilterPopup() => ReplaceOthers = false;

    /// <summary>The filters are to count from now on.</summary>
    public Listeners Applied { get; } = new();

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        _applyButton.Clicked.Add(Apply);
        _clearButton.Clicked.Add(() =>
        {
            _listing.ClearFilters();
            Apply();
        });
    }

    public void Activate(InventoryListing listing)
    {
        _listing = listing;
        // Built once, from the first listing's module data. The click handlers read the _listing
        // field when they run, so after a later Activate they toggle the new listing.
        if (_elements.Count == 0) AddElements();
        UpdateSelectedItems();
        Activate();
    }

    private void AddElements()
    {
        for (var rarity = PlayerOfficeItemRarity.Excellent; rarity >= PlayerOfficeItemRarity.Common; rarity--)
            Add(_rarities, PlayerOfficeInventoryFilteringType.Rarity, $"{rarity}", new("sign/star", rarity), rarity.Title());

        foreach (var slot in OfficeSlots.All)
            Add(_slots, PlayerOfficeInventoryFilteringType.EquippedSlot, $"{slot}", new(slot.Icon(), PlayerOfficeItemRarity.Common), slot.Title());

        // The first module met of each set stands for it: its rarity frames the cell, and the set
        // id plus "Logo" names the icon, so "Dj" gives "DjLogo".
        foreach (var first in _listing.Office.Data.ModuleData.DistinctBy(static module => module.SetID))
        {
            var logo = new OfficeCell(OfficeWords.IconOf(first.SetID + PlayerOfficeItemSlotType.Logo), first.Rarity);
            Add(_sets, PlayerOfficeInventoryFilteringType.Set, first.SetID, logo, OfficeWords.TitleOfSet(first.SetID));
        }
    }

    private void Add(Area grid, PlayerOfficeInventoryFilteringType type, string id, OfficeCell cell, Phrase name)
    {
        var element = AddElement(grid, name, out var view).Named(id);
        element.Clicked.Add(() =>
        {
            _listing.ToggleFilter(type, id);
            UpdateSelectedItems();
        });
        _elements.Add((type, id, cell, view));
    }

    private void UpdateSelectedItems()
    {
        // An element is either ticked or grey, depending on whether the listing includes its type
        // and id.
        foreach (var (type, id, cell, view) in _elements)
            view.Show(cell with { IsSelected = _listing.Includes(type, id), IsGrey = !_listing.Includes(type, id) });
    }

    private void Apply()
    {
        Close();
        Applied.Raise();
    }
}
