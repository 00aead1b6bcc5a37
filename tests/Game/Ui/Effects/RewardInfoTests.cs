/*
 * Checks how RewardInfo.Of turns an amount and a reward's name into sprite, background and text.
 * The part before a "#" tells the kind of reward and the part behind it the item, whose rarity
 * chooses the background.
 */
namespace Velmora.Game.Tests;

public sealed class RewardInfoTests
{
    /// <summary>
    /// Gives RoseGarden its epic rarity, which the module and its recipe both show, the recipe
    /// without the cell.
    /// </summary>
    private static readonly StringKeyArray<PlayerOfficeModuleData> Modules =
        new([new PlayerOfficeModuleData { ItemID = "RoseGarden", Rarity = PlayerOfficeItemRarity.Epic }]);

    [Theory]
    [InlineData(50, "soft", "soft", "", "50")]
    [InlineData(1500, "spacesoft", "spacesoft", "", "1.5k")]
    [InlineData(50.25, "hard", "hard", "", "50")]
    [InlineData(3, "managerCard#hard.manager", "hard.manager", "rarity/legendary", "×3")]
    [InlineData(3, "managerCard#income.line.Manager", "income.line.Manager", "rarity/epic", "×3")]
    [InlineData(3, "managerCard#income.workshop.Manager", "income.workshop.Manager", "rarity/rare", "×3")]
    [InlineData(2, "treeCard#Epic_Tree_1", "Epic_Tree_1", "rarity/epic", "×2")]
    [InlineData(1, "officeModule#RoseGarden", "RoseGarden", "rarity/epic.cell", "×1")]
    [InlineData(1, "officeModule#RoseGardenRecipe", "RoseGardenRecipe", "rarity/epic", "×1")]
    [InlineData(4, "fragmentprints#boat_2", "boat_2_0", "rarity/rare.cell", "×4")]
    [InlineData(3, "print", "print3", "rarity/legendary.cell", "×1")]
    [InlineData(1, "Print2", "Print2", "rarity/legendary.cell", "×1")]
    [InlineData(2, "SkipTime1", "SkipTime", "rarity/rare.cell", "10")]
    [InlineData(5, "Cubes", "Cubes", "rarity/epic.cell", "5")]
    public void A_card_shows_what_its_reward_is(double amount, string type, string sprite, string background, string text)
    {
        var info = RewardInfo.Of(amount, type, Modules);
        // Compares the text without its markup: "<b>×3</b>" splits into "", "b", "×3", "/b" and
        // "", and the third piece is taken. An amount without tags gives a single piece and is
        // compared as it is.
        Assert.Equal((sprite, background, text),
            (info.Sprite, info.Background, info.Amount.Split('>', '<') is [_, _, var inner, ..] ? inner : info.Amount));
    }

    [Fact]
    public void Nobody_skips_an_unknown_time() => Assert.Throws<InvalidOperationException>(() => RewardInfo.Of(1, "SkipTime4", Modules));
}
