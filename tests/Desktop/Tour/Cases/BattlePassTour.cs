/*
 * Walks through the battle pass from the first free reward to a restarted season, in one
 * continuous session. Each purchase opens the way for the next step: the golden pass comes before
 * the premium reward, and the rank popup before level 3 is looked for. FinishTrack then changes
 * the pass from inside the game so that the big offer can come up, and the restart at the end
 * relies on that finished track.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A player takes rewards on both sides of the track, buys levels and bundles, and begins the next season early.</summary>
public sealed class BattlePassTour() : TourCase(
    typeof(BattlePassWindow), typeof(PurchaseBPPopUp), typeof(PassRankPopup), typeof(PassResetPopup),
    typeof(BattlePassActionOfferWindow), typeof(BattlePassBigActionOfferWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    private const string Pass = nameof(BattlePassWindow), Button = nameof(ActivateBattlePassPanelButton);

    protected override GameSetup Setup => new() { Tier = 3, Crystals = 500 };

    /// <summary>
    /// Adds exactly one level's worth of points, so that level 1 has rewards to take.
    /// </summary>
    protected override void Prepare(GameDriver game) => game.Get<IBattlePassPurchase>().AddPoints(game.Get<IBattlePass>().Season.Data.LevelsPoints);

    protected override void Play()
    {
        Game.Click(Button);
        LookAt<BattlePassWindow>();
        Game.Click($"{Pass}/level 1/free");
        Game.See(nameof(RewardEffect));
        // The reward effect must come and go before the next click.
        Game.SeeNo(nameof(RewardEffect));
        Game.Click($"{Pass}/golden pass");
        LookAt<PurchaseBPPopUp>();
        Game.Click($"{nameof(PurchaseBPPopUp)}/buy");
        Game.Click($"{Pass}/level 1/premium");
        Game.Click($"{Pass}/rank");
        LookAt<PassRankPopup>();
        Game.Click($"{nameof(PassRankPopup)}/buy");
        Game.See($"{Pass}/Level 3");
        Game.Picture("golden");
        Game.Click($"{Pass}/pass.tab.tasks");
        Game.Picture("tasks");
        Close<BattlePassWindow>();

        AwaitOffer(nameof(BattlePassActionOfferWindow));
        LookAt<BattlePassActionOfferWindow>();
        Close<BattlePassActionOfferWindow>();
        Game.Cheat(FinishTrack);
        AwaitOffer(nameof(BattlePassBigActionOfferWindow));
        LookAt<BattlePassBigActionOfferWindow>();
        Close<BattlePassBigActionOfferWindow>();
        Game.Click(nameof(ActivateShopWindowButton));
        Game.See($"{nameof(ShopWindow)}/{BattlePassOfferFamily.BigAction}");
        Game.Picture("cards");
        Close<ShopWindow>();

        Game.Click(Button);
        Game.Click($"{Pass}/restart");
        LookAt<PassResetPopup>();
        Game.Click($"{nameof(PassResetPopup)}/confirm");
        Game.See($"{Button}/Lv 1");
    }

    private static void FinishTrack()
    {
        var pass = EntryPoint.Controllers.Get<IBattlePass>();
        // Adds the points for the levels still missing: with 30 levels and the season at 3, that
        // is 27 times LevelsPoints.
        pass.AddPoints((pass.Track.Levels.Count - pass.Season.Level) * pass.Season.Data.LevelsPoints);
        // Runs after the points are added, so it compares with the new season level. Rewards below
        // that level count as taken on both sides; those at it or above stay open.
        foreach (var level in pass.Track.Levels) level.TakenFree = level.TakenPremium = level.Level < pass.Season.Level;
        pass.Season.End = GameTime.Now.AddHours(10);
    }
}
