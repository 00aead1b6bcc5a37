/*
 * Checks that each event offer opens by itself, in three waves: at arrival, with the first tank at
 * level 25, and at level 50. SeeAll takes a wave as pairs of a path and a look, and ticks them off
 * in whichever order the game shows them. GrowFirstTank raises the level between waves. Afterwards
 * the offers are looked up in the shop and on the HUD, and buying the last one must remove its
 * button.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A player who comes to a city on its last day: the sets open one after the other, and wait in the shop and on the HUD.</summary>
public sealed class CityOffersTour() : TourCase(
    typeof(EventSetCubesOfferWindow), typeof(EventSetOfferWindow),
    typeof(SuperSetOfferWindow), typeof(EventOfferPanel), typeof(EventStartOfferWindow))
{
    protected override GameSetup Setup => new GameSetup { City = CityEventType.Space, Offers = true }
        .Switch("0.7", static row => row.A1 = false)
        .Switch("0.7.2", static row => row.A1 = false)
        .Switch("0.8.9", static row => row.A3 = false)
        .Sheet<EventGameDataCommon>(static row => row.SpaceEventGameData.EventDuration = 20);

    protected override void Play()
    {
        SeeAll(
            Set<EventSetCubesOfferWindow>("SetCubes.name"),
            Set<EventSetOfferWindow>("SetSmall.name"), Set<EventSetOfferWindow>("SetMiddle.name"), Set<EventSetOfferWindow>("SetBig.name"),
            Set<SuperSetOfferWindow>("SuperSetMini.name"), Set<SuperSetOfferWindow>("SuperSet.name"));

        Game.Cheat(GrowFirstTank, 25);
        SeeAll(Set<EventStartOfferWindow>("StartOfferEvents.name"));
        Game.Cheat(GrowFirstTank, 50);
        SeeAll(Set<EventOfferPanel>("Set1.offer"));
        Game.See(nameof(ActivateSetEventOfferButton));
        Game.Picture("hud with offers");

        Game.Click(nameof(ActivateShopWindowButton));
        Game.See($"{nameof(ShopWindow)}/StartOfferEventsSpace");
        Read("shop");
        Close<ShopWindow>();
        Game.Click(nameof(ActivateSetEventOfferButton));
        Game.Click($"{nameof(EventOfferPanel)}/buy");
        Game.SeeNo(nameof(ActivateSetEventOfferButton));
    }

    /// <summary>
    /// Upgrades one level at a time up to the wanted one, so the call for 50 after 25 makes 25
    /// upgrades. A tank already there is left alone.
    /// </summary>
    private static void GrowFirstTank(int level)
    {
        var tanks = EntryPoint.Controllers.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        // The money is set first, so that the upgrades can be paid for.
        Purse.Now.Money = 1e12;
        for (int now = tanks.Manufacturer(0)!.Level; now < level; now++) tanks.UpgradeManufacturer(0);
    }

    private void SitOutRewards() => Game.SitOut("the rewards to pass", () => !Game.Ask(static () => QuietMoment.IsRewardShowing));

    /// <summary>
    /// The title is part of the path because one window type can serve several sets, such as small,
    /// middle and big.
    /// </summary>
    private (string Path, Action LookAt) Set<T>(string title) where T : PanelBase => ($"{typeof(T).Name}/{title}", LookAt<T>);

    /// <summary>All of them open by themselves, in whatever order.</summary>
    private void SeeAll(params (string Path, Action LookAt)[] sets)
    {
        for (var left = sets.ToList(); left.Count > 0;)
        {
            // Rewards from the previous step have to pass before the next window is looked for.
            SitOutRewards();
            int found = -1;
            Game.Wait($"one of {string.Join(", ", left)}", () =>
            {
                // The shop's pause is ended on every poll, not just once, so it cannot hold back
                // the next offer.
                Game.Cheat(ShopController.EndPause);
                // FindIndex gives -1 while none is open, which keeps the wait going; otherwise the
                // index stays in found for the steps below.
                return (found = left.FindIndex(set => Game.Find(set.Path) is not null)) >= 0;
            });
            left[found].LookAt();
            // The part before the slash is the window: "SuperSetOfferWindow/SuperSet.name" gives
            // "SuperSetOfferWindow".
            Game.Click($"{left[found].Path.Split('/')[0]}/WindowCloser");
            // Waits for the title and not the window to go, as the next set may open in a window
            // of the same type.
            Game.SeeNo(left[found].Path);
            left.RemoveAt(found);
        }
    }
}
