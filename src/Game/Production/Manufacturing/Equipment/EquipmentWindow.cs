using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines: those to buy, those that stand, and those to come.</summary>
[Window]
public sealed partial class EquipmentWindow : ProductionWindowBase
{
    private EquipmentPanelView[] _panels = [];
    private Requirement[] _requirements = [];
    private IPrestige _prestige = null!;
    private IGetManufacturer _machines = null!;
    private ICityEvents _cityEvents = null!;

    public IReadOnlyList<EquipmentPanelView> Panels => _panels;

    public EquipmentPanelView FirstOven => Array.Find(_panels, static panel => panel is { Type: ManufacturingType.Oven, Id: 0 })!;

    /// <summary>So many machines that are for sale can be paid, or stand and can grow for next to nothing.</summary>
    public int MachinesOnOffer => _panels.Count(CallsForAttention);

    public void Initialize(IPrestige prestige, IGetManufacturer machines, IManufacturingWindow sheet, ICityEvents cityEvents)
    {
        _prestige = prestige;
        _machines = machines;
        _cityEvents = cityEvents;
        _requirements = Array.ConvertAll(_panels, panel =>
            new Requirement(prestige.RequiredPrestigeIndexFor(panel.Type, panel.Id), prestige.RequiredBuildingIndexFor(panel.Type, panel.Id)));
        foreach (var panel in _panels)
        {
            panel.Visited.Add(() =>
            {
                if (panel.Offer.Status == EquipmentStatus.Bought) sheet.EnableView(panel.Id, panel.Type);
                else LeadTo(MachinePlan.IdOf(panel.Type, panel.Id));
            });
            panel.BuyButton.onClick.Add(() =>
            {
                machines.GetManufactureController(panel.Type).PurchaseManufacturer(panel.Id, isFromEquipmentWindow: true);
                if (panel.IsHighlighted && machines.GetManufactureController(panel.Type).Manufacturer(panel.Id) is not null) HighlightOnly(null);
                else UpdateUI();
            });
        }
        SetOnCloseCallBack(() => HighlightOnly(null));
        SetOnOpenCallBack(() =>
        {
            UpdateUI();
            _scrollRect.FocusOnCaller(_panels, CallsForAttention);
        });
        UpdateUI();
    }

    /// <summary>The cheapest machine that the player can pay is marked, or none but the one to which he was led.</summary>
    public void UpdateUI()
    {
        int best = -1, sought = Array.FindIndex(_panels, static panel => panel.IsHighlighted);
        Span<EquipmentOffer> offers = stackalloc EquipmentOffer[_panels.Length];
        for (int i = 0; i < offers.Length; i++)
        {
            offers[i] = OfferOf(i);
            if (offers[i].Status != EquipmentStatus.Offered || !SoftMoneyButton.CanPay(offers[i].Price) || (sought >= 0 && sought != i)) continue;
            if (best < 0 || offers[i].Price < offers[best].Price) best = i;
        }
        for (int i = 0; i < offers.Length; i++) _panels[i].Show(offers[i] with { IsAdvised = i == best });
    }

    /// <summary>The player can see this machine here, whether he has it or not.</summary>
    public bool Lists(string id) => Find(id) is { Object.ActiveSelf: true };

    /// <summary>Opens at a machine that the player is to buy; while he cannot, at the one that he has to buy or to improve before.</summary>
    public void LeadTo(string id)
    {
        UpdateUI();
        while (Find(id)?.Offer.RequiredBuilding is var (type, index, _)) id = MachinePlan.IdOf(type, index);
        FocusOnItem(id);
    }

    /// <summary>Opens at a machine, such as "Furnace2", and marks it.</summary>
    public void FocusOnItem(string id)
    {
        if (Find(id) is not { } panel)
        {
            Log.EmptyTraceLog($"Could not find panel with id: {id}", JournalLevel.Warning);
            return;
        }
        Activate();
        _scrollRect.FocusOnItem(panel.Rect);
        HighlightOnly(panel);
    }

    /// <summary>During a lesson the list does not scroll, and the first oven's button can be pressed whatever the balance.</summary>
    public void EnableTutorial()
    {
        _scrollRect.NormalisedPosition = Vector2.One;
        _scrollRect.Locked = true;
        FirstOven.BuyButton.ForceState(BaseMoneyButton.ForcedState.Enabled);
    }

    public void DisableTutorial()
    {
        _scrollRect.Locked = false;
        FirstOven.BuyButton.ForceState(BaseMoneyButton.ForcedState.No);
    }

    private void HighlightOnly(EquipmentPanelView? chosen)
    {
        foreach (var panel in _panels) panel.SetHighlight(panel == chosen);
        UpdateUI();
    }

    private static bool CallsForAttention(EquipmentPanelView panel) =>
        panel.Object.ActiveSelf && (panel.Offer.CallsForAttention || IsPayable(panel.BuyButton));

    private EquipmentPanelView? Find(string id) =>
        Array.Find(_panels, panel => MachinePlan.IdOf(panel.Type, panel.Id).Equals(id, StringComparison.OrdinalIgnoreCase));

    private EquipmentOffer OfferOf(int index)
    {
        var panel = _panels[index];
        var (tier, building) = _requirements[index];
        var controller = _machines.GetManufactureController(panel.Type);
        if (controller.Manufacturer(panel.Id) is { } machine) return OfferOf(machine);
        if (index > 0 && !_cityEvents.InEventCity && tier > _prestige.CurrentTier)
            return new(tier > _prestige.CurrentTier + 1 ? EquipmentStatus.Hidden : EquipmentStatus.Locked);
        if (!controller.CanBePurchased(panel.Id))
            return new(EquipmentStatus.Locked, controller.PurchasePrice(panel.Id)) { RequiredBuilding = building };
        return new(EquipmentStatus.Offered, controller.PurchasePrice(panel.Id)) { Promise = controller.PromiseOf(panel.Id) };
    }

    private static EquipmentOffer OfferOf(IProductManufacturer machine)
    {
        double? level = machine.IsMaxUpgradeLevel ? null : machine.UpgradePrice;
        double? speed = machine.CanUpgradeOptimization ? machine.UpgradeOptimizationPrice : null;
        return new(EquipmentStatus.Bought)
        {
            Level = machine.Level,
            LevelPrice = level,
            SpeedPrice = speed,
            CallsForAttention = SoftMoneyButton.IsTrifle(level) || SoftMoneyButton.IsTrifle(speed),
        };
    }

    private readonly record struct Requirement(int Tier, (ManufacturingType Type, int Index, int Level)? Building);
}
