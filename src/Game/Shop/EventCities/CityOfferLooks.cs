namespace Velmora.Game;

/// <summary>Dresses the offers of one city: the sheets say what they hold, this says how they look.</summary>
/// <param name="findManager">Null for an id that is no manager's.</param>
public sealed class CityOfferLooks(ShopDataContainer data, CityEventType city, Func<string, IManager?> findManager)
{
    private const string Dice = "dice/move", Coins = "currency/manager";
    private const string Crystals = "currency/hard", Box = "reward/lootbox", TimeSkip = "reward/timeskip";
    private const string LegendaryCard = "rarity/legendary.card", Star = "offer/legendary";

    private static readonly (ManufacturingType Machine, Tint Tint, string Benefit)[] BuildingSets =
    [
        (ManufacturingType.Recycling, Tint.Yellow, "×7"),
        (ManufacturingType.Slicing, Tint.Blue, "×3"),
        (ManufacturingType.Tempering, Tint.Violet, "+50%"),
        (ManufacturingType.Tempering, Tint.Teal, "+50%"),
        (ManufacturingType.Tempering, Tint.Pink, "+30%"),
    ];

    private readonly OfferPrizes _prizes = new(data, findManager);

    /// <summary>Before the first event there is no city to show.</summary>
    private string Emblem => city == CityEventType.None ? Star : CityLook.IconOf(city);

    private string Host => city switch
    {
        CityEventType.Sky => "person/pilot.woman",
        CityEventType.Asia => "person/merchant",
        CityEventType.Water => "person/surfer",
        _ => "person/astronaut",
    };

    /// <summary>The part of an id before the city's name.</summary>
    public static string KindOf(string offerId) => offerId.Split('.')[0];

    public CityOffer StartOffer(string id, StartOfferPerks perks)
    {
        Prize[] prizes =
        [
            new("currency/soft", $"×{perks.IncomeFactor}", Rarity.Legendary, IsSpecial: true),
            new("shop/night", $"+{perks.OfflineHours}{Phrase.Of("hours")}"),
            new(Dice, $"+{perks.DiceADay}", Rarity.Epic),
        ];
        return new(id, "StartOfferEvents.name", Host, prizes) { Props = (Emblem, "currency/soft"), Tint = Tint.Pink };
    }

    /// <summary>The older kind shows its coins alone, and is sold once.</summary>
    public CityOffer SpecialOffer(string id, int bought)
    {
        bool isOld = data.IsEventSpecialOfferOldInTest;
        var name = Phrase.Of("SpecialOfferEvent.name");
        var title = isOld ? name : Phrase.Plain("{0}  {1}/{2}", name, bought, data.Offers[id].Amount);
        return new(id, title, "offer/pouch", [.. PrizesOf(id).Take(isOld ? 1 : 2)])
        {
            Props = (Coins, isOld ? Emblem : Dice), Tint = Tint.Teal, Deal = Value("×5"),
        };
    }

    /// <summary>Its first reward is the cards of the building's manager.</summary>
    /// <param name="slot">From 1.</param>
    public CityOffer BuildingSet(string id, int slot)
    {
        var (machine, tint, benefit) = BuildingSets[slot - 1];
        var prizes = PrizesOf(id);
        string building = ManagerIds.FirstPartOf(data.SpecialOffers[id].StageContentData[0].RewardType).ToLowerInvariant();
        prizes[0] = prizes[0] with { Hint = Phrase.Of("desc.popup.managers", Phrase.Of($"{building}.builds")) };
        return new(id, $"Set{slot}.offer", prizes[0].Icon, prizes)
        {
            Props = (MachineTexts.IconOf(machine), Dice), Tint = tint, Backdrop = slot % 2 == 1 ? Backdrop.Gold : Backdrop.Teal,
            Description = "SetEvent.desc", Deal = Value(benefit),
        };
    }

    public CityOffer DiceSet(string id) =>
        Set(id, Dice, (Coins, Emblem), Tint.Blue, Backdrop.Teal) with { Description = "SetCubes.desc", Deal = Value("×8") };

    public CityOffer LastDaySet(string id)
    {
        var set = data.Offers[id].AmountType switch
        {
            PurchaseAmountType.SetSmall => Set(id, "offer/set.small", (TimeSkip, Box), Tint.Yellow, Backdrop.Teal),
            PurchaseAmountType.SetMiddle => Set(id, "offer/set.middle", (TimeSkip, Box), Tint.Blue, Backdrop.Blue),
            _ => Set(id, "offer/set.big", (TimeSkip, Crystals), Tint.Pink, Backdrop.Gold),
        };
        return set with { Description = "SetOffers.desc", Deal = Value("×4") };
    }

    public CityOffer SuperSet(string id)
    {
        var set = data.Offers[id].AmountType switch
        {
            PurchaseAmountType.SuperSetMini => Set(id, "offer/set.mini", (Emblem, Crystals), Tint.Blue, Backdrop.Blue),
            PurchaseAmountType.SuperSet => Set(id, Emblem, (Box, Dice), Tint.Violet, Backdrop.Gold),
            _ => Set(id, "transport/truck.blue.full", (Coins, Crystals), Tint.Teal, Backdrop.Teal),
        };
        return set with { Description = "SuperSet.desc" };
    }

    public CityOffer LegendaryCardOffer(string id) => new(id, "LegendaryCardOffer.name", Star, [_prizes.Of("CardManagersLegendary", 1)])
    {
        Props = (Emblem, LegendaryCard), Backdrop = Backdrop.Violet, Description = "LegendaryCardOffer.desc",
    };

    public CityOffer BigLegendaryOffer(string id) =>
        Set(id, "event/battlepass", (Emblem, LegendaryCard), Tint.Violet, Backdrop.Violet) with { Description = "LegendaryOfferBig.desc" };

    private static Phrase Value(string benefit) => Phrase.Plain("{0} {1}", Phrase.Of("value.park.offer"), benefit);

    private CityOffer Set(string id, string hero, (string, string) props, Tint tint, Backdrop backdrop) =>
        new(id, $"{KindOf(id)}.name", hero, PrizesOf(id)) { Props = props, Tint = tint, Backdrop = backdrop };

    private Prize[] PrizesOf(string id) => _prizes.Of(data.SpecialOffers[id]);
}
