using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class RewardCardTests
{
    /// <summary>Names that those make up who pay a reward.</summary>
    private static readonly string[] MadeUp =
    [
        "soft", "softSpace", "asiasoft", "parksoft", "hard", "managercoins", "managercoinsWater", "prestigemedals", "adskipticket", "MinigameTickets",
        "dicegamemove", "cubes", "battlepasspoints", "BM1", "BM2", "print3", "fragment#Print3_F_1", "WeekPoint",
    ];

    private readonly GameData _data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);

    [Theory]
    [InlineData(50, "soft", "currency/soft", null, "50")]
    [InlineData(1500, "spacesoft", "currency/space", null, "1.5k")]
    [InlineData(50.25, "hard", "currency/hard", null, "50")]
    [InlineData(3, "managerCard#hard.manager", "manager/hard.manager", "rarity/legendary", "×3")]
    [InlineData(3, "managerCard#income.line.Manager", "manager/income.line.manager", "rarity/epic", "×3")]
    [InlineData(3, "managerCard#income.workshop.Manager", "manager/income.workshop.manager", "rarity/rare", "×3")]
    [InlineData(2, "treeCard#Epic_Tree_1", "field/Epic_Tree_1.ripe", "rarity/epic", "×2")]
    [InlineData(1, "officeModule#RoseGarden", "office/RoseGarden", "rarity/epic.cell", "×1")]
    [InlineData(1, "officeModule#RoseGardenRecipe", "office/RoseGardenRecipe", "rarity/epic", "×1")]
    [InlineData(4, "fragmentprints#Print2_F_2", "park/ice_cream_bar", "rarity/rare.cell", "×4")]
    [InlineData(1, "Print2", "park/ice_cream_bar", "rarity/legendary.cell", "")]
    [InlineData(2, "SkipTime1", "reward/timeskip", "rarity/rare.cell", "10min ×2")]
    [InlineData(5, "Cubes", "dice/move", "rarity/epic.cell", "×5")]
    public void A_card_shows_what_its_reward_is(double amount, string text, string icon, string? frame, string written)
    {
        RewardEffect.SetOfficeModules(new([new PlayerOfficeModuleData { ItemID = "RoseGarden", Rarity = PlayerOfficeItemRarity.Epic }]));
        var reward = Reward.Parse(text);
        Assert.Equal((icon, frame, written), (reward.Icon, reward.Frame, $"{reward.Write(amount)}"));
    }

    [Theory]
    [InlineData("soft", "FFFFFF")]
    [InlineData("treeCard#Epic_Tree_1", "DDB8FF")]
    [InlineData("managerCard#hard.manager", "FFC45C")]
    public void An_amount_has_the_colour_of_its_card(string reward, string colour)
    {
        using var game = new GameDriver();
        var rewards = game.Get<RewardEffectContainer>();
        rewards.EnableRewardEffect(3, reward);
        Assert.Contains(rewards.Object.GetAllBelow<TextLabel>(), label => label.Text.EndsWith('3') && label.Colour == Colour.Hex(colour));
    }

    [Fact]
    public void Nobody_skips_an_unknown_time() =>
        Assert.Throws<InvalidOperationException>(static () => Reward.Parse("SkipTime4").Write(1));

    [Fact]
    public void Everything_that_can_be_won_has_a_picture()
    {
        using var game = new GameDriver();
        var rewards = game.Get<RewardEffectContainer>();
        rewards.EnableRewardEffect(1, "soft");
        var card = rewards.Object.GetBelow<RewardEffect>()!;
        foreach (string reward in (string[])[.. MadeUp, .. OfTasks(), .. InShop(), .. OfOffice(), .. OfTrees(), .. OfManagers()])
            card.SetInfo(2, Reward.Parse(reward));
        game.Pass(1);
    }

    private IEnumerable<string> OfTasks() => _data.GetAll<TaskBlockData>()
        .SelectMany(static block => block.Tasks)
        .SelectMany(static task => (string?[])[task.RewardType, task.RewardType2])
        .OfType<string>().Distinct().Except(["", "none"]);

    private IEnumerable<string> InShop() =>
        _data.GetAll<ShopOfferData>().Select(static offer => offer.ItemID)
            .Where(static id => id.Contains("Lootbox") || id.StartsWith("SkipTime", StringComparison.Ordinal) || ParkDecorations.IsId(id));

    private IEnumerable<string> OfOffice() => _data.GetAll<PlayerOfficeModuleData>().Select(static module => "officeModule#" + module.ItemID);

    private IEnumerable<string> OfTrees() => _data.GetAll<TreeData>().Select(static tree => "treeCard#" + tree.ID);

    private IEnumerable<string> OfManagers() => ((IManagerData[])
    [
        .. _data.GetAll<ManufacturerManagerData>(), .. _data.GetAll<SalesManagerData>(),
        .. _data.GetAll<StorageManagerData>(), .. _data.GetAll<ParkManagerData>(),
        .. _data.GetAll<TransportationManagerData>(), .. _data.GetAll<WorkshopManagerData>(), .. _data.GetAll<VipManagerData>(),
    ]).Select(static manager => "managerCard#" + manager.ID);
}
