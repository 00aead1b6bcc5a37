using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A player who comes to a city on its last day: the sets greet him one after the other, and wait in the shop and on the HUD.</summary>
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
            "EventSetCubesOfferWindow/SetCubes.name",
            "EventSetOfferWindow/SetSmall.name", "EventSetOfferWindow/SetMiddle.name", "EventSetOfferWindow/SetBig.name",
            "SuperSetOfferWindow/SuperSetMini.name", "SuperSetOfferWindow/SuperSet.name");

        Game.Cheat(GrowFirstTank, 25);
        SeeAll("EventStartOfferWindow/StartOfferEvents.name");
        Game.Cheat(GrowFirstTank, 50);
        SeeAll("EventOfferPanel/Set1.offer");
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

    private static void GrowFirstTank(int level)
    {
        var tanks = EntryPoint.Controllers.Get<IGetManufacturer>().GetManufactureController(ManufacturingType.Recycling);
        Purse.Now.Money = 1e12;
        for (int now = tanks.Manufacturer(0)!.Level; now < level; now++) tanks.UpgradeManufacturer(0);
    }

    private void SitOutRewards() => Game.SitOut("the rewards to pass", () => !Game.Ask(static () => QuietMoment.IsRewardShowing));

    /// <summary>All of them open by themselves, in whatever order.</summary>
    private void SeeAll(params string[] offers)
    {
        for (List<string> left = [.. offers]; left.Count > 0;)
        {
            SitOutRewards();
            string? found = null;
            Game.Wait($"one of {string.Join(", ", left)}", () =>
            {
                Game.Cheat(ShopController.EndPause);
                return (found = left.Find(offer => Game.Find(offer) is not null)) is not null;
            });
            Game.Picture(found!.Split('/')[1]);
            Game.Click($"{found.Split('/')[0]}/WindowCloser");
            Game.SeeNo(found);
            left.Remove(found);
        }
    }
}
