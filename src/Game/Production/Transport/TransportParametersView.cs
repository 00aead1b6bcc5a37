using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet: its level and abilities, and what one more vehicle or a better one costs.</summary>
public sealed partial class TransportParametersView : Component
{
    private ListRow _row = null!;
    private Sign _levelText = null!;
    private Area _fxHighlight = null!;
    private Image _boughtIcon = null!;
    private bool _isManaged;

    public AutoTapSoftMoneyButton BuyButton { get; private set; } = null!;

    public Tab Tab { get; private set; }

    public TransportType Type { get; private set; }

    /// <summary>It sells one more vehicle, not better ones.</summary>
    public bool Buys => Tab is Tab.BuyBerryTruck or Tab.BuyOvenLoader or Tab.BuyWarehouseLoader;

    public void Init(Tab tab, TransportType type, string icon)
    {
        (Tab, Type, _isManaged) = (tab, type, tab is Tab.UpgradeBerryTruck or Tab.UpgradeOrderLoader or Tab.UpgradeWorkshopLoader);
        BuyButton.IsAutoTapable = !Buys;
        _row.Icon.Sprite = Sprites.Get(icon);
        SetHighlight(false);
        Object.SetActive(false);
    }

    public void SetParameters(ITransportsController fleet)
    {
        Object.SetActive(fleet.IsInCity);
        var speed = Phrase.Of("speed.equip", Utils.ShortString(fleet.Speed));
        var firstLine = Buys ? Phrase.Plain("{0} · {1}", Phrase.Of("number.equip", fleet.Count, fleet.MaxCount), speed) : speed;
        _row.Name.Say($"{Tab}.equip");
        _row.Description.Say(Phrase.Plain("{0}<br>{1}", firstLine, Phrase.Of("capacity.equip", fleet.Capacity, fleet.MaxCapacity)));
        _levelText.Say("lvl.under.icon.equip", fleet.Level);
        SetActiveButton(Buys ? fleet.CanAddLoader : !fleet.IsMaxUpgradeLevel);
    }

    /// <summary>The managers of a fleet make its vehicles better; what they do is not for sale here.</summary>
    public void SetActiveButton(bool value)
    {
        BuyButton.Object.SetActive(value && !_isManaged);
        _boughtIcon.Object.SetActive(!value && !_isManaged);
    }

    /// <summary>Marks the next best buy.</summary>
    public void SetAdvised(bool value) => _row.Recolour(value ? Tint.Yellow : Tint.White);

    public void SetHighlight(bool value) => _fxHighlight.Object.SetActive(value);
}
