using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One bundle: what it holds, and its price until it is bought.</summary>
public sealed class MiniGameOffer : Component, ILayout
{
    private const float PriceWidth = 220;

    private RewardRow _items = null!;
    private RealMoneyButton _buyButton = null!;
    private Area _card = null!, _checkmark = null!;
    private Sign? _bestSticker;

    public string ID { get; private set; } = "";

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardRow();
        _items = _card.Rewards(tileWidth: 144);
        _card.Spacer();
        _buyButton = _card.Price<RealMoneyButton>().Sized(PriceWidth).Named("buy");
        _checkmark = _card.Centred().Sized(PriceWidth).Named("bought");
        _checkmark.Icon("sign/tick", 110);
    }

    public MiniGameOffer Init(SpecialOfferData data)
    {
        ID = data.ID;
        _buyButton.SetOfferId(ID);
        _items.Show(Array.ConvertAll(data.StageContentData, static item => Prize.Of(Reward.Parse(item.RewardType), item.RewardCount)));
        return this;
    }

    public void MarkAsBest() => _bestSticker = _card.Deal("offer.best");

    public void SetPurchased(bool state)
    {
        _card.Recolour(state ? Tint.Grey : _bestSticker is null ? Tint.White : Tint.Yellow);
        _bestSticker?.Object.SetActive(!state);
        _buyButton.Object.SetActive(!state);
        _checkmark.Object.SetActive(state);
    }
}
