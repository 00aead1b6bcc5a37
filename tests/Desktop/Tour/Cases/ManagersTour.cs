/*
 * Hires a manager and upgrades him to level 2, buying the missing resources on the way. Prepare
 * hands out the cards, and Play stays in the managers window, with the manager's own window on top
 * of it, until both are closed from the top down.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class ManagersTour() : TourCase(typeof(ManagersWindow), typeof(ManagerWindow), typeof(BuyManagerUpgradeResourcesOfferWindow))
{
    protected override Vector2 Shape => RealGame.Wide;

    protected override GameSetup Setup => new() { Tier = 2, Crystals = 500 };

    /// <summary>The last one of the long list can be hired.</summary>
    protected override void Prepare(GameDriver game)
    {
        const string Warehouse = "Storage.Manager";
        // The ! only silences the compiler, so an ID that finds nothing fails here and not later
        // in the tour.
        game.Get<IGetManager>().GetManagerByID(Warehouse)!.Unlock();
        game.Get<ICardInventory>().CollectCards(Warehouse, 2);
        game.Get<ICardInventory>().CollectCards("Coins.Manager", 3);
    }

    protected override void Play()
    {
        Visit<ManagersWindow>(nameof(ActivateManagersWindowButton));
        Game.Click(nameof(ActivateManagersWindowButton));
        Game.Click("Sales tab");
        Game.Click("Coins.Manager/hire");
        Game.Click("ManagerWindow/upgrade");
        LookAt<ManagerWindow>();
        // The same button as before, but this time it leads to the offer for the missing
        // resources.
        Game.Click("ManagerWindow/upgrade");
        LookAt<BuyManagerUpgradeResourcesOfferWindow>();
        Game.Click("BuyManagerUpgradeResourcesOfferWindow/buy");
        Game.See("ManagerWindow/Level 2");
        Close<ManagerWindow>();
        Close<ManagersWindow>();
    }
}
