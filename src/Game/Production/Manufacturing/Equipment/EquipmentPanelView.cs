using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A machine: to buy, bought, or out of reach for now. One that stands can be clicked, and so can one that waits for another.</summary>
public sealed partial class EquipmentPanelView : Component
{
    private Area _highlight = null!;
    private ListRow _row = null!;
    private Button _card = null!;
    private Image _boughtIcon = null!, _lockedIcon = null!;
    private Sign _level = null!, _badge = null!;

    /// <summary>The player wants to see a machine that he has, or the one that this one waits for.</summary>
    public Listeners Visited => _card.Clicked;

    public SoftMoneyButton BuyButton { get; private set; } = null!;

    public ManufacturingType Type { get; private set; }

    /// <summary>The production line, from 0; tanks count for themselves.</summary>
    public int Id { get; private set; }

    public EquipmentOffer Offer { get; private set; }

    public bool IsHighlighted => _highlight.Object.ActiveSelf;

    public void Initialize(ManufacturingType type, int id)
    {
        Type = type;
        Id = id;
        Object.SetActive(false);
    }

    /// <summary>Costs nothing while nothing has changed.</summary>
    public void Show(EquipmentOffer offer)
    {
        if (offer == Offer) return;
        Offer = offer;
        Object.SetActive(offer.Status != EquipmentStatus.Hidden);
        _row.Show(MachineTexts.IconOf(Type), MachineTexts.NameOf(Type, Id), Description);
        _row.Recolour(offer.Status == EquipmentStatus.Locked ? Tint.Grey : offer.IsAdvised ? Tint.Yellow : Tint.White);
        _level.Say(offer.Status == EquipmentStatus.Bought ? Phrase.Of("lvl.progress.builds", offer.Level) : default);
        _badge.Object.SetActive(offer.CallsForAttention);
        BuyButton.SetPrice(offer.Price);
        BuyButton.Object.SetActive(offer.Status == EquipmentStatus.Offered);
        _card.Interactable = offer.Status == EquipmentStatus.Bought || offer.RequiredBuilding is not null;
        _boughtIcon.Object.SetActive(offer.Status == EquipmentStatus.Bought);
        _boughtIcon.Sprite = Sprites.Get(Upgrades.IsEmpty ? "sign/tick" : "sign/next"); // ticked off once nothing is left to improve
        _lockedIcon.Object.SetActive(offer.Status == EquipmentStatus.Locked);
    }

    public void SetHighlight(bool value) => _highlight.Object.SetActive(value);

    private Phrase Description => Offer switch
    {
        { Status: EquipmentStatus.Locked, RequiredBuilding: var (type, index, level) } =>
            Phrase.Lines(Phrase.Of("condition.open.pos", level, MachineTexts.NameOf(type, index)), Phrase.Plain(Price.Soft(Offer.Price))),
        { Status: EquipmentStatus.Locked } => "condition.open.moveon",
        { Promise.LineGain: > 0 } => Offer.Promise.Text,
        { Status: EquipmentStatus.Offered } => Phrase.Lines(MachineTexts.UseOf(Type, Id), Offer.Promise.Text),
        _ => Phrase.Lines(MachineTexts.UseOf(Type, Id), Upgrades),
    };

    private Phrase Upgrades => (PriceOf("upgrade.builds", Offer.LevelPrice), PriceOf("optimize.builds", Offer.SpeedPrice)) switch
    {
        ({ IsEmpty: false } level, { IsEmpty: false } speed) => Phrase.Plain("{0} · {1}", level, speed),
        var (level, speed) => level.IsEmpty ? speed : level,
    };

    private static Phrase PriceOf(string verb, double? price) =>
        price is null ? default : Phrase.Plain("{0} {1}", Phrase.Of(verb), Price.Soft(price.Value));
}
