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

    /// <summary>A machine that is for sale can be paid.</summary>
    public bool OffersMachine => Array.Exists(_panels, static panel => panel.Object.ActiveSelf && IsPayable(panel.BuyButton));

    public void Initialize(IPrestige prestige, IGetManufacturer machines, ICityEvents cityEvents)
    {
        _prestige = prestige;
        _machines = machines;
        _cityEvents = cityEvents;
        _requirements = Array.ConvertAll(_panels, panel =>
            new Requirement(prestige.RequiredPrestigeIndexFor(panel.Type, panel.Id), prestige.RequiredBuildingIndexFor(panel.Type, panel.Id)));
        foreach (var panel in _panels)
            panel.BuyButton.onClick.Add(() =>
            {
                machines.GetManufactureController(panel.Type).PurchaseManufacturer(panel.Id, isFromEquipmentWindow: true);
                UpdateUI();
            });
        SetOnOpenCallBack(UpdateUI);
        UpdateUI();
    }

    /// <summary>The cheapest machine that the player can pay is marked.</summary>
    public void UpdateUI()
    {
        int cheapest = -1;
        Span<EquipmentOffer> offers = stackalloc EquipmentOffer[_panels.Length];
        for (int i = 0; i < offers.Length; i++)
        {
            offers[i] = OfferOf(i);
            if (offers[i].Status != EquipmentStatus.Offered || !SoftMoneyButton.CanPay(offers[i].Price)) continue;
            if (cheapest < 0 || offers[i].Price < offers[cheapest].Price) cheapest = i;
        }
        for (int i = 0; i < offers.Length; i++) _panels[i].Show(offers[i] with { IsAdvised = i == cheapest });
    }

    /// <summary>This machine is listed here, whether the player has it or not.</summary>
    public bool Lists(string id) => Find(id) is { Object.ActiveSelf: true };

    /// <summary>Opens at a machine that a task names, such as "Furnace2".</summary>
    public void FocusOnItem(string id)
    {
        if (Find(id) is not { } panel)
        {
            Log.EmptyTraceLog($"Could not find panel with id: {id}", JournalLevel.Warning);
            return;
        }
        Activate();
        Run(_scrollRect.FocusOnItemCoroutine(panel.Rect, speed: 1));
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

    private EquipmentPanelView? Find(string id) =>
        Array.Find(_panels, panel => MachinePlan.IdOf(panel.Type, panel.Id).Equals(id, StringComparison.OrdinalIgnoreCase));

    private EquipmentOffer OfferOf(int index)
    {
        var panel = _panels[index];
        var (tier, building) = _requirements[index];
        var controller = _machines.GetManufactureController(panel.Type);
        if (controller.Manufacturer(panel.Id) is not null) return new(EquipmentStatus.Bought);
        if (index > 0 && !_cityEvents.InEventCity && tier > _prestige.CurrentTier)
            return new(tier > _prestige.CurrentTier + 1 ? EquipmentStatus.Hidden : EquipmentStatus.Locked);
        if (!controller.CanBePurchased(panel.Id)) return new(EquipmentStatus.Locked) { RequiredBuilding = building };
        return new(EquipmentStatus.Offered, controller.PurchasePrice(panel.Id));
    }

    private readonly record struct Requirement(int Tier, (ManufacturingType Type, int Index, int Level)? Building);
}
