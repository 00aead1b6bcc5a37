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
        _items.Show(Array.ConvertAll(data.StageContentData, PrizeOf));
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

    private static Prize PrizeOf(SpecialOfferStageContent item)
    {
        return item.RewardType.ToLowerInvariant() switch
        {
            "office_rare" => Drawn("reward/module", Rarity.Rare, "tooltip.rare.module"),
            "office_epic" => Drawn("reward/module", Rarity.Epic, "tooltip.epic.module"),
            "office_rare_set" => Drawn("office/sofa", Rarity.Rare, "tooltip.rare.set"),
            "office_epic_set" => Drawn("office/sofa", Rarity.Epic, "tooltip.epic.set"),
            "office_legendary_recipe" => Drawn("reward/recipe", Rarity.Legendary, "tooltip.legendary.recipe"),
            _ => Prize.Of(item.RewardType, item.RewardCount),
        };

        // Which thing it will be is decided only when it is bought.
        Prize Drawn(string icon, Rarity rarity, Phrase hint) => Prize.Of(item.RewardType, item.RewardCount, rarity) with { Icon = icon, Hint = hint };
    }
}
