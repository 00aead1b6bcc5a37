/*
 * Opens building sets as their buildings are finished and keeps the HUD button on the first one
 * still for sale. A building event reaches TryActivateOffer, which marks the slot open, saves,
 * enables the offer in the shop and refreshes the button; Take marks it as bought and refreshes
 * again. Slots run from 1, and 0 means none. Saved has to be set before Init, which reads the
 * slots' states.
 */
namespace Velmora.Game;

/// <summary>Five buildings of a city each open a set. It is announced once, and then waits behind a button of the HUD until it is bought.</summary>
public sealed class BuildingSets : IBuildingSets
{
    /// <summary>By slot. The first tank stands from the start, so it has to grow.</summary>
    private static readonly (string Building, int Level)[] Conditions =
        [("syrup1", 50), ("Slicing1", 0), ("Tempering1", 0), ("Tempering2", 0), ("Tempering3", 0)];

    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IShop _shop = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private IGetManager _managers = null!;
    [Inject] private EventOfferPanel _panel = null!;
    [Inject] private ActivateSetEventOfferButton _button = null!;

    /// <summary>
    /// The slot that the button shows, so that RefreshButton touches it only on a change.
    /// </summary>
    private int _shownSlot;

    /// <summary>
    /// Made at the first read, for the city current then, and kept from there on.
    /// </summary>
    public IReadOnlyDictionary<int, CityOffer> Offers => field ??= DressOffers();

    internal DbValue<EventSnapshots> Saved { private get; set; } = null!;

    private CityEventType City => _cityEvents.CurrentCityEvent;

    /// <summary>0 when none is on sale.</summary>
    private int FirstOnSale
    {
        get
        {
            for (int slot = 1; slot <= Conditions.Length; slot++)
                if (IsOnSale(slot)) return slot;
            return 0;
        }
    }

    /// <summary>
    /// A slot counts only if it is opened, not bought, and the shop has an offer for it; a missing
    /// snapshot counts as not on sale.
    /// </summary>
    public bool IsOnSale(int slot) => GetSetOfferState(slot) is { IsOpen: true, IsTaken: false } && Offers.ContainsKey(slot);

    public PanelBase Fill(int slot)
    {
        _panel.Show(Offers[slot]);
        return _panel;
    }

    /// <summary>
    /// The slot must have a snapshot and should be on sale. It is marked before the button is
    /// refreshed, so the button moves on: with slots 2 and 4 on sale, taking 2 leaves 4.
    /// </summary>
    public void Take(int slot)
    {
        GetSetOfferState(slot)!.IsTaken = true;
        Saved.Save();
        _panel.CloseWithoutAdvert();
        RefreshButton();
    }

    /// <summary>
    /// Gives keys 1 to 5 with the ids Set1 to Set5, none of them open yet.
    /// </summary>
    internal static Dictionary<int, EventSnapshot> NewSlots() =>
        Enumerable.Range(1, Conditions.Length).ToDictionary(static slot => slot, static slot => new EventSnapshot { OfferId = NameOf(slot) });

    internal void Init()
    {
        // Both events are needed: four of the buildings qualify at any level once built, but
        // syrup1 only by an upgrade to 50.
        _buildings.SetOnBuildingAdded(TryActivateOffer);
        _buildings.SetOnBuildingUpgrade(TryActivateOffer);
        _button.Caption.Say("park.action.hud");
        _button.SetButtonCallback(() => FillWithFirst()?.Activate());
        RefreshButton();
    }

    /// <summary>If the window may not open now, it does so later.</summary>
    /// <returns>Null when no set is on sale.</returns>
    internal PanelBase? FillWithFirst()
    {
        if (FirstOnSale is not (> 0 and var slot)) return null;
        AnnouncedOffers.Owe(Offers[slot].Id);
        return Fill(slot);
    }

    private void RefreshButton()
    {
        int slot = FirstOnSale;
        if (slot == _shownSlot) return;
        _shownSlot = slot;
        if (slot > 0) _button.SetOffer(slot, Offers[slot].Hero);
        else _button.SetVisible(false);
    }

    private static string NameOf(int slot) => $"Set{slot}";

    private EventSnapshot? GetSetOfferState(int slot) => Saved.Value.Snapshots?.GetValueOrDefault(slot);

    private SortedDictionary<int, CityOffer> DressOffers()
    {
        var looks = new CityOfferLooks(_shop.Data, City, _managers.GetManagerByID);
        SortedDictionary<int, CityOffer> offers = [];
        for (int slot = 1; slot <= Conditions.Length; slot++)
        {
            string id = $"{NameOf(slot)}.{City}";
            // A slot without an offer in the shop is left out, which is why callers check Offers
            // before they index it.
            if (_shop.Data.SpecialOffers.ContainsKey(id)) offers.Add(slot, looks.BuildingSet(id, slot));
        }
        return offers;
    }

    private void TryActivateOffer(IBuilding building)
    {
        // FindIndex gives -1 for other buildings, so the slot becomes 0, which Offers never
        // contains, and the method returns below. Tempering1 at index 2 gives slot 3.
        int slot = 1 + Array.FindIndex(Conditions,
            condition => building.StringID == $"{condition.Building}.{City.LowerName()}" && building.Level >= condition.Level);
        // A slot that is open already stops here, so later upgrades do not announce it again.
        if (!building.IsBuilt || !Offers.ContainsKey(slot) || GetSetOfferState(slot) is not { IsOpen: false } state) return;
        state.IsOpen = true;
        Saved.Save();
        _shopController.EnableEventOffer(Offers[slot].Id);
        RefreshButton();
        AnnouncedOffers.Owe(Offers[slot].Id);
    }
}
