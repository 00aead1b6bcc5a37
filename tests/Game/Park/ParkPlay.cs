using Velmora.Driver;

namespace Velmora.Game.Tests;

/// <summary>What the tests of the park do over and over.</summary>
internal static class ParkPlay
{
    /// <summary>The post whose blueprint the player has.</summary>
    public const string First = "BasePrint";

    /// <summary>The park is open, and nothing is built there.</summary>
    public static GameSetup Open(int tier = 3) => WorkshopPlay.Built(tier: tier).Saved("park.snapshot", new ParkTradePostsSnapshot
    {
        IsUnlocked = true,
        Snapshots = [new() { ID = First, IsUnlocked = true }, new() { ID = "Gone", IsUnlocked = true, Level = 7 }],
    });

    extension(GameDriver game)
    {
        public double Credits => game.Get<IParkSoftCurrency>().ParkSoftBalance;

        public void EnterPark()
        {
            game.Pass(1.5);
            game.CloseWindows();
            game.Click(nameof(GoToParkButton));
            game.Until(() => game.Get<IParkCityState>().IsParkActive);
            game.Pass(1);
        }

        /// <summary>Builds the first post and lets its manager collect.</summary>
        public void Automate()
        {
            game.Get<IParkCityTradePosts>().BuildTradePost(First);
            var manager = game.Get<IParkManagers>().GetTradePostManager(First)!;
            manager.CollectCards(100);
            while (!manager.IsAutomated) manager.Upgrade(force: true);
        }
    }
}
