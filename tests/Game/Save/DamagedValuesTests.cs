/*
 * One test overwrites stored values with impossible ones between a kill and the next start, then
 * checks that the game still runs. The tier has to be back within its range and no tutorial may be
 * showing.
 */
namespace Velmora.Game.Tests;

public sealed class DamagedValuesTests
{
    /// <summary>
    /// 1,073,741,824, far beyond any tier or step, yet its negative still fits an int.
    /// </summary>
    private const int Wild = 1 << 30;

    [Fact]
    public void The_game_starts_from_a_save_whose_values_make_no_sense()
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        // The writing happens while the game is down, so its own saving can't cover up the bad
        // values.
        game.Kill(away: 900, meanwhile: static () =>
        {
            var db = new DataBaseController(CityEventType.None);
            Save(db, "currentTutorialStep", (TutorialStep)Wild);
            Save(db, "prestige.current_tier", Wild);
            Save(db, "prestige.target_tier", Wild);
            Save(db, "ProgressLvl", Wild);
            Save(db, "currentMaxIncome-1", double.NaN);
            Save<CouponOfferSnapshot?>(db, "shop.couponOffer", null);
            Save(db, "special.delivery.snapshot", new SpecialDeliverySnapshot { CurrentLevel = -Wild });
            var rewards = db.GetValue<BattlePassRewardSnapshots>("BattlePassReward", null!, SaveType.CityIndependent);
            rewards.Snapshots[1].Level = 0;
            Save(db, "BattlePassReward", rewards);
        });
        game.Pass(2);
        game.CloseWindows();

        Assert.InRange(game.Get<IPrestige>().CurrentTier, 1, game.Get<IPrestige>().MaxPrestige);
        Assert.False(game.Get<ITutorialBehaviour>().IsShowingTutorial);
    }

    /// <summary>
    /// The value serves as default and is then saved, so it is stored whether the key existed or
    /// not.
    /// </summary>
    private static void Save<T>(IDataBase db, string key, T value) => new DbValue<T>(db, key, value, SaveType.CityIndependent).Save(value);
}
