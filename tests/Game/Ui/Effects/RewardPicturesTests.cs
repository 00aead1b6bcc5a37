/*
 * Puts the rewards of the game data, and names that occur only in code, on one and the same card.
 * There is no assertion: the test fails when SetInfo or the second that follows throws. A new kind
 * of reward is covered only if one of the lists here yields its name.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class RewardPicturesTests
{
    /// <summary>Names that those make up who pay a reward.</summary>
    private static readonly string[] MadeUp =
    [
        "soft", "softSpace", "asiasoft", "parksoft", "hard", "managercoins", "managercoinsWater", "prestigemedals", "adskipticket", "MinigameTickets",
        "dicegamemove", "cubes", "battlepasspoints", "BM1", "BM2", "print3", "fragment#Print3_F_1", "WeekPoint",
    ];

    private readonly GameData _data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);

    [Fact]
    public void Everything_that_can_be_won_has_a_picture()
    {
        using var game = new GameDriver();
        var rewards = game.Get<RewardEffectContainer>();
        // Any reward will do here; it only brings up a card that the loop can then fill again and
        // again.
        rewards.EnableRewardEffect(1, "soft");
        var card = rewards.Object.GetBelow<RewardEffect>()!;
        foreach (string reward in (string[])[.. MadeUp, .. OfTasks(), .. InShop(), .. OfOffice(), .. OfTrees(), .. OfManagers()])
            card.SetInfo(2, reward);
        game.Pass(1);
    }

    /// <summary>
    /// A task can have two rewards. OfType drops those that are null, and Except the empty name and
    /// "none", which stand for no reward.
    /// </summary>
    private IEnumerable<string> OfTasks() => _data.GetAll<TaskBlockData>()
        .SelectMany(static block => block.Tasks)
        .SelectMany(static task => (string?[])[task.RewardType, task.RewardType2])
        .OfType<string>().Distinct().Except(["", "none"]);

    /// <summary>
    /// Offers of other kinds are passed over, so their pictures are not checked here.
    /// </summary>
    private IEnumerable<string> InShop() =>
        _data.GetAll<ShopOfferData>().Select(static offer => offer.ItemID)
            .Where(static id => id.Contains("Lootbox") || id.StartsWith("SkipTime", StringComparison.Ordinal) || ParkDecorations.IsId(id));

    private IEnumerable<string> OfOffice() => _data.GetAll<PlayerOfficeModuleData>().Select(static module => "officeModule#" + module.ItemID);

    private IEnumerable<string> OfTrees() => _data.GetAll<TreeData>().Select(static tree => "treeCard#" + tree.ID);

    /// <summary>
    /// The cast gives the collection a common element type, since the seven lists hold different
    /// classes that share only the interface.
    /// </summary>
    private IEnumerable<string> OfManagers() => ((IManagerData[])
    [
        .. _data.GetAll<ManufacturerManagerData>(), .. _data.GetAll<SalesManagerData>(),
        .. _data.GetAll<StorageManagerData>(), .. _data.GetAll<ParkManagerData>(),
        .. _data.GetAll<TransportationManagerData>(), .. _data.GetAll<WorkshopManagerData>(), .. _data.GetAll<VipManagerData>(),
    ]).Select(static manager => "managerCard#" + manager.ID);
}
