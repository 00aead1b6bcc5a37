/*
 * Shows the offers of the city events, each in its own window or as banners in the shop. An entry
 * creates a City from the stage; that settles the event type, loads the sheets and builds the
 * looks, from which the offer is then made by an id ending in the type, such as "SetCubes.Space".
 * Windows with a countdown go through ShowTimed. ShowBanners uses the same offers, but sends their
 * banners to the shop.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The offers of events, with what the shipped sheets put into them. Each shows the city of the theme, or else that of space.</summary>
internal static class CityOfferEntries
{
    private const int Slots = 5;

    /// <summary>
    /// Computed anew at each read from the current game time: 11.34 hours ahead, or about 11 hours
    /// and 20 minutes.
    /// </summary>
    private static GameTimestamp Tonight => GameTime.Now.AddHours(11.34f);

    [Entry("city-start-offer", "usual", "vip")]
    private static void ShowStartOffer(Stage stage)
    {
        var city = new City(stage);
        var perks = StartOfferPerks.Of(city.Data.EventStartOfferData, isVip: stage.View.State == "vip");
        stage.Open<EventStartOfferWindow>().Show(city.Looks.StartOffer("sample", perks), perks);
    }

    /// <summary>
    /// The state is itself the slot number: "2" becomes slot 2 and, in the space city, the id
    /// "Set2.Space".
    /// </summary>
    [Entry("city-building-set", "1", "2", "5")]
    private static void ShowBuildingSet(Stage stage) =>
        stage.Open<EventOfferPanel>().Show(new City(stage).BuildingSet(stage.View.State.ExtractInt()));

    [Entry("city-dice-set")]
    private static void ShowDiceSet(Stage stage) => ShowTimed(stage.Open<EventSetCubesOfferWindow>(), new City(stage).DiceSet);

    [Entry("city-last-day", "Small", "Middle", "Big")]
    private static void ShowLastDaySet(Stage stage) => ShowTimed(stage.Open<EventSetOfferWindow>(), new City(stage).LastDaySet(stage.View.State));

    [Entry("city-super-set", "SuperSet", "SuperSetMini", "StageSet1")]
    private static void ShowSuperSet(Stage stage) => stage.Open<SuperSetOfferWindow>().Show(new City(stage).SuperSet(stage.View.State));

    [Entry("legendary-offer", "card", "big")]
    private static void ShowLegendaryOffer(Stage stage)
    {
        var looks = new City(stage).Looks;
        // The big offer has its own window and needs no price here; the card goes on below and
        // gets its price after it has been shown.
        if (stage.View.State == "big")
        {
            ShowTimed(stage.Open<EventBigLegendaryOfferWindow>(), looks.BigLegendaryOffer(BigLegendaryOfferFamily.OfferId));
            return;
        }
        var panel = stage.Open<EventLegendaryOfferPanel>();
        ShowTimed(panel, looks.LegendaryCardOffer("sample"));
        panel.SetPrice(45);
    }

    [Entry("city-banners", "first", "buildings", "last day")]
    private static void ShowBanners(Stage stage)
    {
        var city = new City(stage);
        var shop = stage.Open<ShopWindow>();
        shop.InitEventShop();
        (CityOffer Offer, bool Ends)[] offers = stage.View.State switch
        {
            "buildings" => [.. Enumerable.Range(1, Slots).Select(slot => (city.BuildingSet(slot), false))],
            "last day" =>
            [
                (city.LastDaySet("Small"), true), (city.LastDaySet("Middle"), true), (city.LastDaySet("Big"), true),
                (city.SuperSet("StageSet1"), false),
            ],
            _ =>
            [
                (city.Looks.StartOffer("sample", StartOfferPerks.Of(city.Data.EventStartOfferData, isVip: false)), false),
                (city.Looks.SpecialOffer($"SpecialOffer{city.Type}", bought: 1), true), (city.DiceSet, true), (city.SuperSet("SuperSet"), false),
            ],
        };
        // Each pair holds an offer and whether its banner gets an end time. In "last day" the
        // three sized sets have one and the stage set has none.
        foreach (var (offer, ends) in offers)
        {
            var banner = shop.AddBanner<OfferBanner>();
            banner.Show(offer.Banner);
            banner.SetOfferId(offer.Id);
            // Null leaves the banner without an end time. Tonight is read per banner, so the ends
            // follow the clock instead of sharing one stored value.
            banner.SetEndTime(ends ? Tonight : null);
        }
    }

    private static void ShowTimed(CityOfferWindow window, CityOffer offer)
    {
        window.Show(offer);
        window.SetEndTime(Tonight);
    }

    /// <summary>
    /// Ties together the event type, its sheets and its looks, so that the ids asked for and the
    /// looks that answer them belong to the same city.
    /// </summary>
    private sealed class City
    {
        public City(Stage stage)
        {
            // Case does not matter in the theme's name. A theme that is no event type fails to
            // parse and falls back to Space.
            Type = Enum.TryParse(stage.View.Theme, ignoreCase: true, out CityEventType type) ? type : CityEventType.Space;
            var managers = SampleManagers.Roster();
            // Needs Type, set just above, and Data, whose initialiser has run before this body.
            // The roster knows managers without the city, so the lookup cuts the suffix off first:
            // in the space city "Baker.Space" is searched as "Baker".
            Looks = new(Data, Type, id => managers.Find(id.Replace($".{Type}", "")));
        }

        public CityEventType Type { get; }

        /// <summary>
        /// Every City creates its own sheets, so an entry that shows several offers should keep one
        /// City, as ShowBanners does.
        /// </summary>
        public ShopDataContainer Data { get; } = new TimedOfferEntries.Sheets().Data;

        public CityOfferLooks Looks { get; }

        /// <summary>
        /// Built again at each read, like the offers from the methods below; two reads give two
        /// calls to Looks.
        /// </summary>
        public CityOffer DiceSet => Looks.DiceSet($"SetCubes.{Type}");

        public CityOffer BuildingSet(int slot) => Looks.BuildingSet($"Set{slot}.{Type}", slot);

        public CityOffer LastDaySet(string size) => Looks.LastDaySet($"Set{size}.{Type}");

        public CityOffer SuperSet(string kind) => Looks.SuperSet($"{kind}.{Type}");
    }
}
