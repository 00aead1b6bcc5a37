using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LootboxTests
{
    private const string Show = nameof(LootboxOpenAnimationView);

    [Fact]
    public void A_thousand_boxes_of_every_kind_keep_their_promises()
    {
        var cards = new StandIn<ICardInventory>().Answer(it => it.CanDropManagerCards(""), true).Instead(it => it.CollectCards("", 0));
        var workshop = new StandIn<IWorkshop>().Answer(it => it.AvailableBlueprints, [.. BlueprintLooks.All.Keys])
            .Instead(it => it.AddBlueprintFragment("", ""));
        var office = new StandIn<IPlayerOfficeInventory>().Instead(it => it.CollectPlayerOfficeModuleItem("", "", 0));
        var trees = new StandIn<ITrees>().Instead(it => it.CollectCards("", 0));
        using var game = new GameDriver(new GameSetup { Tier = 8 }.Replace(cards).Replace(workshop).Replace(office).Replace(trees));
        var data = game.Tables<LootboxesDataContainer>();

        foreach (string id in Enum.GetNames<LootboxesType>())
        {
            var boxes = Generate(game, id, 1000);
            var (least, most) = data.Lootboxes.TryGetValue(id) is { } row
                ? (row.MinCardsCount, row.MaxCardsCount)
                : (data.OfficeLootboxes[id].ModuleCount, data.OfficeLootboxes[id].ModuleCount);
            int[] counts = [.. boxes.Select(static box => (int)box.Loot.Where(static loot => loot.Key.Contains('#')).Sum(static loot => loot.Value))];
            Assert.True(counts.Min() >= least && counts.Max() <= most, $"{id} held {counts.Min()} to {counts.Max()} cards.");
            Assert.All(boxes, box => Assert.Equal(id.Replace("Reward", ""), box.ID));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void No_box_is_sold_before_its_cards_are_of_use(int tier)
    {
        using var game = new GameDriver(new GameSetup { Tier = tier });
        string[] sold = [.. game.Get<ShopWindow>().Boxes.Content.Object.GetAllBelow<LootboxOffer>().Select(static box => box.Object.Name)];
        Assert.Contains("SalesLootbox", sold);
        Assert.All(sold, id => Assert.True(Generate(game, id, 50).Count(HasCards) > 25, $"{id} holds nothing but money."));

        static bool HasCards(LootboxInstance box) => box.Loot.Exists(static loot => loot.Key.Contains('#'));
    }

    [Fact]
    public void No_tiny_office_box_holds_the_same_as_the_one_before()
    {
        using var game = new GameDriver(new GameSetup { Tier = 8 });
        string[] items = [.. Generate(game, nameof(LootboxesType.ModuleXSLootbox), 300).Select(static box => box.Loot.Single().Key)];
        Assert.DoesNotContain(items.Zip(items.Skip(1)), static pair => pair.First == pair.Second);
    }

    [Fact]
    public void Every_box_of_the_factory_is_paid_to_the_real_owners_and_shown_to_its_end()
    {
        using var game = new GameDriver(new GameSetup { Tier = 8 }.Saved("workshop.stage", 3));
        string[] cities = Enum.GetNames<CityEventType>();
        foreach (string id in Enum.GetNames<LootboxesType>().Where(id => !cities.Any(id.Contains)))
        {
            var all = Generate(game, id, 300).Aggregate(static (a, b) => LootboxInstance.Combine(a, b)!);
            Assert.True(all.Loot.Exists(static loot => loot.Key.Contains('#')), $"{id} holds nothing but money.");
            game.Get<ILootboxes>().Open(all, null, noAnim: false, closingMuted: false);
            game.SkipUntil(() => game.Get<LootboxOpenAnimationView>() is { Revealed: > 0 } or { ShowEnded: true }, 5);
            game.CloseWindows();
            game.SkipUntil(static () => !LootboxesController.IsLootboxWindowActive, 5);
        }
    }

    /// <summary>Without a touch each card stays two seconds, and then all lie side by side.</summary>
    [Theory]
    [InlineData(1, 3, 6)]
    [InlineData(3, 8, 13)]
    public void A_box_shows_its_cards_by_itself_and_then_all_of_them_once_more(int cards, double least, double most)
    {
        using var game = new GameDriver(new GameSetup { Tier = 8 });
        var loot = new Dictionary<string, double> { [LootKeys.Soft] = 100, [LootKeys.Hard] = 5, [LootKeys.ManagerCoins] = 3 }.Take(cards);
        game.Get<ILootboxes>().Open(new LootboxInstance("FreeLootbox", LootboxesType.FreeLootbox, loot), null, noAnim: false, closingMuted: false);
        var show = game.Get<LootboxOpenAnimationView>();
        double began = Engine.Clock.Time;
        game.Until(() => show.ShowEnded, within: 60);
        Assert.Equal(cards, show.Revealed);
        Assert.InRange(Engine.Clock.Time - began, least, most);
        game.Pass(1);
        Assert.True(game.Sees($"{Show}/{nameof(LootOverview)}"));
        game.Click($"{Show}/close");
        game.Until(static () => !LootboxesController.IsLootboxWindowActive);
    }

    [Fact]
    public void Each_fragment_is_shown_where_it_belongs_in_its_blueprint()
    {
        const string Id = "Print2";
        using var game = new GameDriver(WorkshopPlay.Built());
        var box = new LootboxInstance("RecipeLootbox", LootboxesType.RecipeLootbox,
            [.. ((int[])[1, 5]).Select(static place => KeyValuePair.Create(LootKeys.Of(LootKeys.Fragment, BlueprintFragment.IdOf(Id, place)), 1d))]);
        game.Get<ILootboxes>().Open(box, null, noAnim: false, closingMuted: false);
        game.Get<LootboxOpenAnimationView>().ShowAfterStages();
        game.Pass(1);

        Assert.Equal([1, 5], game.Get<LootboxOpenAnimationView>().Object.GetAllBelow<LootOverview>().Single().Object.GetAllBelow<FragmentBoard>()
            .Select(static board => board.Shown!.Position));
    }

    [Fact]
    public void Kinds_of_loot_follow_their_chances_and_cards_of_equal_weight_come_evenly()
    {
        var cards = new StandIn<ICardInventory>().Answer(it => it.CanDropManagerCards(""), true).Instead(it => it.CollectCards("", 0));
        using var game = new GameDriver(new GameSetup().Replace(cards));
        var data = game.Tables<LootboxesDataContainer>();
        var boxes = Generate(game, "FreeLootbox", 4000);

        double expected = data.Lootboxes["FreeLootbox"].LootChancePerStage[1]["managercoins"] / 100;
        Assert.Equal(expected, boxes.Average(static box => box.LootDictionary.ContainsKey("managercoins") ? 1 : 0), tolerance: .03);
        foreach (var equals in data.LootboxContents["FreeLootbox"].Pool.GroupBy(static card => card.Weight))
        {
            int[] drops = [.. equals.Select(card => boxes.Count(box => box.LootDictionary.ContainsKey("managerCard#" + card.PossibleContent)))];
            Assert.InRange(drops.Min(), drops.Max() * .7, drops.Max());
        }
    }

    [Fact]
    public void Without_anybody_to_draw_a_usual_box_pays_coins_and_an_unknown_box_nothing()
    {
        var income = new StandIn<IGetProductionIncome>().Answer(it => it.ProductionIncome, 100);
        using var game = new GameDriver(new GameSetup { Money = 0 }.Replace(income)
            .Replace(new StandIn<ICardInventory>().Answer(it => it.CanDropManagerCards(""), false)));
        double stage = 100 * game.Tables<LootboxesDataContainer>().Lootboxes["FreeLootbox"].SoftMod;

        var box = game.Get<ILootboxes>().Generate("FreeLootbox", LootboxActionBy.free);
        Assert.InRange(box.LootDictionary["soft"], 2 * stage, 3 * stage);
        Assert.Throws<ArgumentException>(() => game.Get<ILootboxes>().Generate("Nothing", LootboxActionBy.free));
        Assert.Equal(box.LootDictionary["soft"], game.Purse.Money);
    }

    [Fact]
    public void A_queue_is_paid_at_once_and_shown_in_turn_and_the_window_comes_back()
    {
        using var game = new GameDriver();
        var steps = new List<string>();
        game.Click(nameof(ActivatePrestigeWindowButton));
        game.Get<ILootboxes>().OnLootboxGenerated += _ => steps.Add("paid");
        game.Get<ILootboxes>().MultipleOpening(["FreeLootbox", "PremiumLootbox"], () => steps.Add("seen"), () => steps.Add("over"));
        Assert.Equal(["paid", "paid"], steps);

        game.SkipUntil(() => game.Sees($"{Show}/close"), 90);
        game.Click($"{Show}/close");
        game.Until(() => game.Sees($"{Show}/PremiumLootbox.name"));
        game.Click($"{Show}/show all");
        game.Click($"{Show}/close");
        game.Until(() => game.Window is PrestigeWindow);
        Assert.Equal(["paid", "paid", "seen", "seen", "over"], steps);
        Assert.False(LootboxesController.IsLootboxWindowActive);
    }

    [Fact]
    public void A_double_click_skips_one_card_and_what_finds_no_room_beside_the_others_has_another_page()
    {
        using var game = new GameDriver();
        var pool = game.Tables<LootboxesDataContainer>().LootboxContents["FreeLootbox"].Pool;
        var loot = pool.Take(13).ToDictionary(static card => "managerCard#" + card.PossibleContent, static _ => 1d);
        game.Get<ILootboxes>().Open(new LootboxInstance("FreeLootbox", LootboxesType.FreeLootbox, loot), null, noAnim: false, closingMuted: false);
        var show = game.Get<LootboxOpenAnimationView>();
        game.Until(() => show.Revealed == 1);
        show.OnSkipStage.Raise();
        game.Pass(.3);
        show.OnSkipStage.Raise();
        game.Pass(1);
        Assert.Equal(2, show.Revealed);

        game.Click($"{Show}/show all");
        Assert.Equal(7, CountTiles());
        Assert.Equal(["+6"], game.Texts($"{Show}/next page"));
        game.Click($"{Show}/next page");
        Assert.Equal(6, CountTiles());

        var size = Screen.Size;
        Screen.SetPixels(1920, 1080);
        game.Pass(.1);
        Assert.Equal((13, false), (CountTiles(), game.Sees($"{Show}/next page")));
        Screen.SetPixels((int)size.X, (int)size.Y);

        int CountTiles() => game.Texts($"{Show}/LootOverview").Count(static text => text == "×1");
    }

    [Fact]
    public void A_show_may_end_in_the_last_frames_of_its_scene()
    {
        using var game = new GameDriver();
        game.Get<ILootboxes>().Open(Generate(game, "FreeLootbox", 1)[0], null, noAnim: false, closingMuted: false);
        game.Click($"{Show}/show all");
        game.Click($"{Show}/close");

        GameController.ReloadScene();
        game.Host.Step(1, Engine.Clock.LongestFrame);
        game.AwaitScene();

        Assert.True(game.Sees(nameof(ActivateShopWindowButton)));
    }

    private static LootboxInstance[] Generate(GameDriver game, string id, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => game.Get<ILootboxes>().Generate(id, LootboxActionBy.free))];
}
