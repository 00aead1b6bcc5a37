using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A machine: to buy, bought, or out of reach for now.</summary>
public sealed partial class EquipmentPanelView : Component
{
    private ListRow _row = null!;
    private Image _boughtIcon = null!, _lockedIcon = null!;

    public SoftMoneyButton BuyButton { get; private set; } = null!;

    public ManufacturingType Type { get; private set; }

    /// <summary>The production line, from 0; tanks count for themselves.</summary>
    public int Id { get; private set; }

    public EquipmentOffer Offer { get; private set; }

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
        BuyButton.SetPrice(offer.Price);
        BuyButton.Object.SetActive(offer.Status == EquipmentStatus.Offered);
        _boughtIcon.Object.SetActive(offer.Status == EquipmentStatus.Bought);
        _lockedIcon.Object.SetActive(offer.Status == EquipmentStatus.Locked);
    }

    private Phrase Description => Offer switch
    {
        { Status: EquipmentStatus.Locked, RequiredBuilding: var (type, index, level) } =>
            Phrase.Of("condition.open.pos", level, MachineTexts.NameOf(type, index)),
        { Status: EquipmentStatus.Locked } => "condition.open.moveon",
        _ => MachineTexts.UseOf(Type, Id),
    };
}
