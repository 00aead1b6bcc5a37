/*
 * Shows the timed offers, their shop banners and the crowded side panels of the HUD. An entry
 * takes prizes, steps or reinforcements from a new Sheets, opens a window, fills it and, in most
 * cases, sets an end time counted from now. Sheets ties the shop data to the sample manager
 * roster, so that rewards which name a manager can be looked up. Ids from the offer families serve
 * both as row keys in the data and as the offer ids given to windows and banners.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The offers that last for a while, with what the shipped sheets put into them.</summary>
internal static class TimedOfferEntries
{
    /// <summary>
    /// Worked out anew at each reading, so it stays 21 hours, 15 minutes and 36 seconds ahead of
    /// the current time.
    /// </summary>
    private static GameTimestamp Tomorrow => GameTime.Now.AddHours(21.26f);

    [Entry("special-offer", "running", "last chance")]
    private static void ShowSpecialOffer(Stage stage)
    {
        var sheets = new Sheets();
        var window = stage.Open<SpecialOfferWindow>();
        SpecialOfferStage[] stages =
            [new(0, sheets.Prizes("SpecialOffer1")), new(3, sheets.Prizes("SpecialOffer2")), new(6, sheets.Prizes("SpecialOffer3"))];
        window.Show(SpecialOfferFamily.OfferId, stages, 49.9f);
        // "last chance" ends at this very moment, which shows the window with no time left.
        window.SetEndTime(stage.View.State == "running" ? Tomorrow : GameTime.Now);
    }

    [Entry("reinforcements", "odd", "even")]
    private static void ShowReinforcements(Stage stage)
    {
        var window = stage.Open<ReinforcementCampaignOfferWindow>();
        window.Show(ReinforcementCampaignFamily.OfferId, new Sheets().Reinforcements(stage.View.State == "odd" ? 1 : 2));
        window.SetEndTime(Tomorrow);
    }

    [Entry("workshop-campaign")]
    private static void ShowWorkshopCampaign(Stage stage)
    {
        var window = stage.Open<WorkshopCampaignOfferWindow>();
        window.Show(WorkshopCampaignFamily.BigOffer, new Sheets().Prizes(WorkshopCampaignFamily.BigOffer), isExpress: true);
        window.SetEndTime(Tomorrow);
    }

    [Entry("park-campaign")]
    private static void ShowParkCampaign(Stage stage) =>
        stage.Open<ParkCampaignOfferWindow>().Show(ParkCampaignFamily.OfferId, new Sheets().Prizes(ParkCampaignFamily.OfferId));

    [Entry("week-offer", "new", "advert", "last")]
    private static void ShowWeekOffer(Stage stage)
    {
        var sheets = new Sheets();
        var window = stage.Open<WeekOfferPopup>();
        // The number is the position on the ladder: "new" stands at step 0, "advert" at 1 and
        // "last" at 3. The rows come from the entry at 1 of WeekOffers, so the shop data has to
        // contain it.
        window.Show(sheets.Steps(WeekOfferFamily.Ladder, sheets.Data.WeekOffers[1].RewardsData),
            stage.View.State switch { "new" => 0, "advert" => 1, _ => 3 });
        window.SetEndTime(Tomorrow);
    }

    [Entry("cascade", "starter", "production", "business", "industrial", "tier")]
    private static void ShowCascade(Stage stage)
    {
        var (id, taken) = stage.View.State switch
        {
            "production" => ("Production", 2),
            "business" => ("Business", 11),
            "industrial" => ("Industrial", 7),
            "tier" => ("Starter", 14),
            _ => ("Starter", 2),
        };
        var sheets = new Sheets();
        // Drops the steps already taken, so the window starts at the next one. With "business" the
        // first 11 rows go and row 11 comes first. The range throws if the ladder has fewer rows
        // than were taken.
        var steps = sheets.Steps(id, sheets.Data.CascadeOffers[id].RewardsData)[taken..];
        // Changes the second step that is left, row 15 of the "Starter" ladder after 14 are taken,
        // so that ladder needs at least 16 rows. The range above made a new array, so the change
        // stays within this scene.
        if (stage.View.State == "tier") steps[1] = steps[1] with { MissingTier = 3 };
        var window = stage.Open<CascadeOfferWindow>();
        window.Show(CascadeSkin.Of(id), steps);
        window.SetEndTime(Tomorrow);
    }

    [Entry("coupon-offer")]
    private static void ShowCouponOffer(Stage stage)
    {
        var window = stage.Open<CouponOfferPopup>();
        // Only the packs paid out in ad skip tickets are passed on, and the count of 0 below shows
        // a player who has none.
        window.ShowPacks(new Sheets().Data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.AdSkipTicket));
        window.SetTicketCount(0);
        window.SetEndTime(GameTime.Now.AddMinutes(42));
    }

    [Entry("timed-banners", "campaigns", "cascades", "club")]
    private static void ShowBanners(Stage stage)
    {
        var sheets = new Sheets();
        var shop = stage.Open<ShopWindow>();
        switch (stage.View.State)
        {
            case "cascades":
                foreach (string id in sheets.Data.CascadeOffers.Keys) AddBanner(CascadeSkin.Of(id).Banner).SetBgButtonCallback(static () => { });
                break;
            case "club":
                // Two panels a pass make four: without and with membership, each with 0 and with
                // 10 tickets a day. The sale end is given only to the non-member without tickets.
                foreach (bool isMember in (bool[])[false, true])
                {
                    shop.AddBanner<VipClubShopOfferPanel>().Show(isMember, ticketsADay: 0, isMember ? null : Tomorrow);
                    shop.AddBanner<VipClubShopOfferPanel>().Show(isMember, ticketsADay: 10, saleEnd: null);
                }
                break;
            // Stands for "campaigns", with one banner for each of four offers.
            default:
                AddBanner(SpecialOfferFamily.LookOf(sheets.Prizes("SpecialOffer1"))).SetOfferId(SpecialOfferFamily.OfferId);
                AddBanner(sheets.Reinforcements(1).Banner).SetOfferId(ReinforcementCampaignFamily.OfferId);
                AddBanner(WorkshopCampaignFamily.LookOf(sheets.Prizes(WorkshopCampaignFamily.SmallOffer)))
                    .SetOfferId(WorkshopCampaignFamily.SmallOffer);
                AddBanner(ParkCampaignFamily.LookOf(sheets.Prizes(ParkCampaignFamily.OfferId))).SetOfferId(ParkCampaignFamily.OfferId);
                break;
        }

        // Gives a banner its look and end time and returns it, so the caller can chain the offer
        // id or the callback that differs from case to case.
        OfferBanner AddBanner(BannerLook look)
        {
            var banner = shop.AddBanner<OfferBanner>();
            banner.Show(look);
            banner.SetEndTime(Tomorrow);
            return banner;
        }
    }

    /// <summary>Everything that can stand at the sides, all at once.</summary>
    [Entry("hud-crowded")]
    private static void ShowCrowdedHud(Stage stage)
    {
        // Has to come before the lookups below, which take the views of the HUD for granted and
        // would fail on null.
        stage.ShowHud();
        var hud = ViewHolder.GetView<ActivateButtonsHolder>()!;
        // Turns on the side offers of all types but ReinforcementCampaign2, which is switched off
        // explicitly.
        foreach (var type in Enum.GetValues<SideOfferType>())
            ViewHolder.GetView<SideOffersPanel>()!.SetOfferEnabled(type, type != SideOfferType.ReinforcementCampaign2);
        // Hidden buttons are included in the search, as they are the ones that need to be shown.
        // Buttons made later by Add aren't reached by this loop, so Add makes its own visible.
        foreach (var button in hud.Object.GetAllBelow<ActivatePanelSimpleButton>(inactiveToo: true)) button.SetVisible(true);
        Add<ActivateWorkshopCampaignOffer>("offer/workshop").SetEndTime(Tomorrow);
        Add<ActivateParkCampaignOffer>("offer/park").Caption.Say("park.action.hud");
        Add<ActivateWeekOfferButton>("offer/week").SetEndTime(Tomorrow);
        Add<CascadeOfferActivateButton>("offer/starter").SetEndTime(Tomorrow);
        Add<ActivateVipOffer>("offer/vip").SetSale(Tomorrow);

        T Add<T>(string icon) where T : ActivatePanelSimpleButton, new()
        {
            var button = hud.AddButton<T>(HudPlace.Offers, icon);
            button.SetVisible(true);
            return button;
        }
    }

    /// <summary>
    /// Loads the roster and the shop data once per instance and turns rows into what the windows
    /// show. An entry that needs several lookups keeps one instance for them.
    /// </summary>
    internal sealed class Sheets
    {
        private readonly ManagerRoster _managers = SampleManagers.Roster();

        public ShopDataContainer Data { get; } = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<ShopDataContainer>();

        public Prize[] Prizes(string row) => new OfferPrizes(Data, FindManager).Of(Data.SpecialOffers[row]);

        /// <summary>
        /// Gives one step for each row in the same order, which lets ShowCascade cut the result by
        /// row number.
        /// </summary>
        public OfferStep[] Steps(string ladder, CascadeOfferRewardsDataBase[] rows) =>
            Array.ConvertAll(rows, row => OfferStep.Of(row, ladder, new OfferPrizes(Data, FindManager)));

        /// <summary>
        /// The variation changes the offer while the four rewards and their amounts stay the same.
        /// </summary>
        public ReinforcementOffer Reinforcements(int variation) =>
            ReinforcementOffer.Of(variation,
                [("PremiumLootbox", 1), ("Furnace1.Manager", 15), ("Slicing1.Manager", 15), ("hard", 75)], Data, FindManager);

        /// <summary>
        /// Passed as a delegate wherever rewards are resolved. Its result may be null, so an id
        /// needn't belong to a manager.
        /// </summary>
        private IManager? FindManager(string id) => _managers.Find(id);
    }
}
