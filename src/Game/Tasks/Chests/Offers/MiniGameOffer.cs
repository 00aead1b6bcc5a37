using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One bundle: what it holds, and its price until it is bought.</summary>
public sealed class MiniGameOffer : Component, ILayout
{
    private const float PriceWidth = 220;

    /// <summary>What is drawn for the office only when it is bought.</summary>
    private static readonly Dictionary<string, (string Icon, Rarity Rarity, Phrase Hint)> OfficeLooks = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Office_rare"] = ("reward/module", Rarity.Rare, "tooltip.rare.module"),
        ["Office_epic"] = ("reward/module", Rarity.Epic, "tooltip.epic.module"),
        ["Office_rare_set"] = ("office/sofa", Rarity.Rare, "tooltip.rare.set"),
        ["Office_epic_set"] = ("office/sofa", Rarity.Epic, "tooltip.epic.set"),
        ["Office_legendary_recipe"] = ("reward/recipe", Rarity.Legendary, "tooltip.legendary.recipe"),
    };

    private RewardRow _items = null!;
    private RealMoneyButton _buyButton = null!;
    private Area _checkmark = null!;

    public string ID { get; private set; } = "";

    public void Build(Area area)
    {
        var row = area.AsColumn().FitHeight().CardRow();
        _items = row.Rewards(tileWidth: 144);
        row.Spacer();
        _buyButton = row.Price<RealMoneyButton>().Sized(PriceWidth).Named("buy");
        _checkmark = row.Centred().Sized(PriceWidth).Named("bought");
        _checkmark.Icon("sign/tick", 110);
    }

    public MiniGameOffer Init(SpecialOfferData data)
    {
        ID = data.ID;
        _buyButton.SetOfferId(ID);
        _items.Show(Array.ConvertAll(data.StageContentData, PrizeOf));
        return this;
    }

    public void SetPurchased(bool state)
    {
        _buyButton.Object.SetActive(!state);
        _checkmark.Object.SetActive(state);
    }

    private static Prize PrizeOf(SpecialOfferStageContent item) => OfficeLooks.TryGetValue(item.RewardType, out var look)
        ? Prize.Of(item.RewardType, item.RewardCount, look.Rarity) with { Icon = look.Icon, Hint = look.Hint }
        : Prize.Of(item.RewardType, item.RewardCount);
}
