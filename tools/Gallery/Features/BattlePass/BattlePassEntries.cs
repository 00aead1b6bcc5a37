/*
 * Opens the windows of the season's pass and fills them from the game's own data. Entries that
 * need data create a Sheets, which loads the containers, and turn its rows into what the windows
 * take: LevelOf makes the levels and TaskOf the tasks. The player's progress is made up here and
 * depends on the state.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The season's pass, with what the shipped sheets put into it.</summary>
internal static class BattlePassEntries
{
    private const int Day = 86_400, Hour = 3600;

    [Entry("battlepass", "rewards", "golden", "finished", "tasks", "no manager")]
    private static void ShowPass(Stage stage)
    {
        var sheets = new Sheets();
        string state = stage.View.State;
        int reached = state == "finished" ? sheets.Rewards.Length : 12;
        bool isGolden = state is "golden" or "finished";
        var window = stage.Open<BattlePassWindow>();
        window.ShowRules(sheets.Pass.BattlePassData, sheets.Prizes.PremiumOf(sheets.Rewards));
        window.ShowStanding(new(reached, 320, 500, RankPrice: 110, CanRestart: state == "finished"));
        // Both times are in seconds: 9 days and 4 hours is 792,000, and 5 hours and 12 minutes is
        // 18,720.
        window.ShowTimers(9 * Day + 4 * Hour, 5 * Hour + 720);
        window.ShowPremium(isGolden, tickets: 1);
        window.ShowTrack([.. sheets.Rewards.Select(row => LevelOf(row))], reached);
        window.ShowTasks([.. sheets.Pass.BattlePassTasks.Select(TaskOf)]);
        window.UpdateScroll(reached);
        if (state == "tasks") window.ShowTab(BattlePassWindow.TasksTab);
        // The toast is searched for among inactive objects too, and Single throws unless the
        // window has exactly one.
        if (state == "no manager") window.Object.GetAllBelow<Toast>(inactiveToo: true).Single().Object.SetActive(true);

        PassLevel LevelOf(BattlePassRewardsData row)
        {
            // With 12 reached, level 11 is taken, 12 is open and 13 is locked. The premium side
            // follows the same rule only when the pass is golden and is locked otherwise; a free
            // side without a reward is empty.
            var free = row.Level < reached ? PassRewardState.Taken : row.Level == reached ? PassRewardState.Open : PassRewardState.Locked;
            return new(row.Level,
                sheets.Prizes.SideOf(new(row.FreeName, row.FreeValue), false, row.FreeName == PassReward.None ? PassRewardState.Empty : free),
                sheets.Prizes.SideOf(new(row.PremiumName, row.PremiumValue), true, isGolden ? free : PassRewardState.Locked));
        }
    }

    [Entry("battlepass-golden")]
    private static void ShowPremium(Stage stage)
    {
        var sheets = new Sheets();
        stage.Open<PurchaseBPPopUp>().ShowRewards(sheets.Prizes.PremiumOf(sheets.Rewards));
    }

    [Entry("battlepass-rank")]
    private static void ShowRank(Stage stage) => stage.Open<PassRankPopup>().Show(level: 12, price: 110);

    [Entry("battlepass-restart")]
    private static void ShowRestart(Stage stage) => stage.Open<PassResetPopup>();

    [Entry("battlepass-offer", "action", "big")]
    private static void ShowOffer(Stage stage)
    {
        var sheets = new Sheets();
        bool isBig = stage.View.State == "big";
        // The two windows are opened by their own types but handled as a PassOfferWindow, so one
        // call to Show serves both. The family of the offer must change along with the window.
        PassOfferWindow window = isBig ? stage.Open<BattlePassBigActionOfferWindow>() : stage.Open<BattlePassActionOfferWindow>();
        window.Show(sheets.Pass.SpecialOffers[isBig ? BattlePassOfferFamily.BigAction : BattlePassOfferFamily.Action], sheets.OfferPrizes);
    }

    /// <summary>
    /// Progress is three fifths of the goal in whole numbers, multiplied first because 3 / 5 alone
    /// would be 0: a goal of 7 gives 4. Every fourth task, starting with the first, has used up all
    /// its repeats; the others have used half, rounded down.
    /// </summary>
    private static PassTask TaskOf(BattlePassTasksData row, int place) =>
        new(row.TaskNumber, row.TaskType, row.Progression * 3 / 5, row.Progression, row.Reward,
            place % 4 == 0 ? row.NumberRepeat : row.NumberRepeat / 2, row.NumberRepeat);

    /// <summary>
    /// Each instance loads the game data and prepares its containers again, so an entry makes one
    /// and keeps it.
    /// </summary>
    private sealed class Sheets
    {
        public Sheets()
        {
            var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID);
            Pass = data.PrepareContainer<BattlePassContainer>();
            OfferPrizes = new(data.PrepareContainer<ShopDataContainer>(), SampleManagers.Roster().Find);
        }

        public BattlePassContainer Pass { get; }
        public OfferPrizes OfferPrizes { get; }

        /// <summary>
        /// Makes a new PassPrizes at each reading, all over the same OfferPrizes.
        /// </summary>
        public PassPrizes Prizes => new(OfferPrizes);

        public BattlePassRewardsData[] Rewards => Pass.BattlePassRewards.Array;
    }
}
