namespace Velmora.Game.Tests;

/// <summary>What a player does in the shop.</summary>
internal static class ShopPlay
{
    extension(GameDriver game)
    {
        public IShopController Shop => game.Get<IShopController>();

        public IOffersCollector Held => game.Get<IOffersCollector>();

        public StringKeyArray<ShopOfferData> Catalogue => game.Get<IShop>().Data.Offers;
    }

    /// <summary>A factory that earns so much a minute.</summary>
    public static GameSetup Earning(this GameSetup setup, double income) => setup.Replace(new StandIn<IGetProductionIncome>()
        .Answer(it => it.ProductionIncome, income)
        .Answer(it => it.ProductionIncomeWithoutSpeedMod, income));

    /// <summary>Boxes are filled as ever, but not shown.</summary>
    public static StandIn<ILootboxes> UnseenBoxes() =>
        new StandIn<ILootboxes>().Instead(it => it.Open(default(LootboxInstance)!, null, false, false));

    public static int Filled(this StandIn<ILootboxes> boxes) => boxes.Calls(it => it.Generate("", default)).Count;

    public static int Collected(this StandIn<IDiceGame> dice) => dice.Calls(it => it.CollectGameMoves(0)).Sum(static arguments => (int)arguments[0]!);

    public static void OpenShop(this GameDriver game, ShopTabSwitcherType tab)
    {
        game.SeeRewards();
        game.CloseWindows();
        game.Get<ShopWindow>().Activate(tab);
        game.Pass(.5);
    }

    /// <summary>Clicks a button of a card, and sits through the reward.</summary>
    public static void Press(this GameDriver game, string offerId, string button = "buy")
    {
        game.Click($"ShopWindow/{offerId}/{button}");
        game.SkipUntil(() => !ViewHolder.AdActive);
        game.SeeRewards();
    }

    public static void SeeRewards(this GameDriver game) => game.SkipUntil(() => !QuietMoment.IsRewardShowing, within: 30);

    public static void PassMidnight(this GameDriver game)
    {
        game.Restart(away: DayChecker.GetSecondsUntilNextDay() + 60);
        game.Skip(3);
        game.CloseWindows();
    }
}
