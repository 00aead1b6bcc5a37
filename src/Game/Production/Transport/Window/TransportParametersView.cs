using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet: its level and abilities, and what one more vehicle or a better one costs.</summary>
public partial class TransportParametersView : Component
{
    private ListRow _row = null!;
    private Sign _levelText = null!;
    private Area _fxHighlight = null!;
    private Image _boughtIcon = null!;
    private string _icon = "";
    private FleetOffer? _offer;
    private bool _isAdvised;

    public AutoTapSoftMoneyButton BuyButton { get; private set; } = null!;

    public Tab Tab { get; private set; }

    public TransportType Type { get; private set; }

    /// <summary>It sells one more vehicle, not better ones.</summary>
    public bool Buys => Tab is Tab.BuyBerryTruck or Tab.BuyOvenLoader or Tab.BuyWarehouseLoader;

    /// <summary>The player was led to it.</summary>
    public bool IsHighlighted => _fxHighlight.Object.ActiveSelf;

    /// <summary>It stays hidden until it has something to show.</summary>
    public void Init(Tab tab, TransportType type, string icon)
    {
        Tab = tab;
        Type = type;
        _icon = icon;
        Object.Name = $"{tab}";
        BuyButton.IsAutoTapable = !Buys;
        SetHighlight(false);
        Object.SetActive(false);
    }

    public void Show(FleetOffer offer)
    {
        if (offer == _offer) return;
        _offer = offer;
        Object.SetActive(true);
        var speed = Phrase.Of("speed.equip", Utils.ShortString(offer.Speed));
        var firstLine = Buys ? Phrase.Plain("{0} · {1}", Phrase.Of("number.equip", offer.Count, offer.MaxCount), speed) : speed;
        _row.Show(_icon, $"{Tab}.equip", Phrase.Plain("{0}<br>{1}", firstLine, Phrase.Of("capacity.equip", offer.Capacity, offer.MaxCapacity)));
        _levelText.Say("lvl.under.icon.equip", offer.Level);
        if (offer.Price > 0) BuyButton.SetPrice(offer.Price.Value);
        SetActiveButton(offer.Price is not null);
    }

    /// <summary>Marks the next best buy.</summary>
    public void SetAdvised(bool value)
    {
        if (value == _isAdvised) return;
        _isAdvised = value;
        _row.Recolour(value ? Tint.Yellow : Tint.White);
    }

    public void SetHighlight(bool value) => _fxHighlight.Object.SetActive(value);

    /// <summary>A tick takes the button's place when everything is bought.</summary>
    protected virtual void SetActiveButton(bool value)
    {
        BuyButton.Object.SetActive(value);
        _boughtIcon.Object.SetActive(!value);
    }
}
