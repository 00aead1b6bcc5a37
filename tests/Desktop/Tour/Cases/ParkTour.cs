/*
 * Visits the park with one post earning and another still to be built. Prepare travels there,
 * builds and automates the first post, and restarts after an hour away, which gives the welcome
 * dialog its earnings. Play collects these, builds the second post, looks at the park's windows
 * and returns home.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class ParkTour() : TourCase(
    typeof(ParkTradePostsWindow), typeof(ParkBuildingPanelView), typeof(ParkDecorationWindow), typeof(ParkWelcomeDialogView))
{
    protected override GameSetup Setup => new GameSetup { Tier = 3 }.Saved("workshop.stage", 3).Switch("0.9", static row => row.A1 = true);

    protected override bool HasGraphicsCard => true;

    protected override Vector2 Shape => RealGame.Wide;

    /// <summary>A post has earned for an hour under its manager, and a second one waits to be built.</summary>
    protected override void Prepare(GameDriver game)
    {
        var posts = game.Get<IParkCityTradePosts>();
        game.PermitTradePosts("BasePrint", "Print2");
        game.Get<IParkDecoration>().PurchaseDecoration("Decoration3");
        game.Click(nameof(GoToParkButton));
        // The travel takes time, so nothing is built before the park reports itself active.
        game.Until(() => game.Get<IParkCityState>().IsParkActive);
        posts.BuildTradePost("BasePrint");
        var manager = game.Get<IParkManagers>().GetTradePostManager("BasePrint")!;
        // The cards come before the loop, which forces upgrades until the manager is automated,
        // however many levels that takes.
        manager.CollectCards(100);
        while (!manager.IsAutomated) manager.Upgrade(force: true);
        game.Restart(away: 3600);
        game.Pass(2);
        // Play begins with a click on the HUD, so windows opened by the restart are cleared away.
        game.CloseWindows();
    }

    protected override void Play()
    {
        Game.Click(nameof(GoToParkButton));
        Game.See(nameof(ParkWelcomeDialogView));
        // The dialog can be found while the loading canvas is still up, so its going is awaited
        // before the look.
        Game.SeeNo(nameof(LoadCanvas));
        LookAt<ParkWelcomeDialogView>();
        Game.Click("ParkWelcomeDialogView/collect.back.window");
        Game.SeeNo(nameof(ParkWelcomeDialogView));
        Visit<ParkTradePostsWindow>(nameof(ActivateTradePostsWindowButton));
        Game.Tap("post Print2");
        Game.See("post Print2/TimerTag");
        Game.Picture("park");
        // The first tap set the timer going on the post; this second one opens its panel.
        Game.Tap("post Print2");
        LookAt<ParkBuildingPanelView>();
        Close<ParkBuildingPanelView>();
        Game.Click(nameof(ActivateDecorationsWindowButton));
        LookAt<ParkDecorationWindow>();
        Game.Click("Decoration0/choose");
        Game.Click(nameof(ActivateParkManagersWindowButton));
        LookAt<ManagersWindow>();
        Close<ManagersWindow>();
        Game.Click(nameof(GoHomeButton));
        Game.See(nameof(GoToParkButton));
        Game.Picture("home");
    }
}
