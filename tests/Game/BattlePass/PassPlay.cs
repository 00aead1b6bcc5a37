/*
 * Gives the battle pass tests a common setup and a set of shortcuts on the game driver. The
 * shortcuts ask the running game for the pass on each use, so they stay valid after a restart has
 * replaced it.
 */
namespace Velmora.Game.Tests;

/// <summary>What the tests of the battle pass do again and again.</summary>
internal static class PassPlay
{
    public const string Window = nameof(BattlePassWindow), HudButton = nameof(ActivateBattlePassPanelButton);
    public const int Day = 86_400, Hour = 3600;

    /// <summary>
    /// Purses start empty unless crystals are asked for, so a test can compare them with the
    /// rewards alone.
    /// </summary>
    public static GameSetup WithPass(int crystals = 0) => new GameSetup { Tier = 3, Crystals = crystals, ManagerCoins = 0 };

    extension(GameDriver game)
    {
        public BattlePassController BattlePass => (BattlePassController)game.Get<IBattlePass>();

        public PassSeason Season => game.BattlePass.Season;

        /// <summary>All points of this season.</summary>
        public int PassPoints => (game.Season.Level - 1) * game.Season.Data.LevelsPoints + game.Season.Points;

        public BattlePassTaskSnapshot PassTask(TaskTypesBP kind) => game.BattlePass.Tasks.Find(kind)!;

        // Adds whole levels of points, so those already gathered within the level stay: from level
        // 1 to 3 it adds two levels' worth.
        public void RiseTo(int level) => game.BattlePass.AddPoints((level - game.Season.Level) * game.Season.Data.LevelsPoints);

        public void OpenPass()
        {
            // Rewards and windows are cleared first, as they could cover the button.
            game.Pass(.1);
            game.SeeRewards();
            game.CloseWindows();
            game.Click(HudButton);
            game.Until(() => game.Window is BattlePassWindow { IsAnimating: false });
        }

        public void ClickReward(int level, string side)
        {
            game.Click($"{Window}/level {level}/{side}");
            game.SeeRewards();
        }
    }
}
