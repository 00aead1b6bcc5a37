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
        Greets<EventSetCubesOfferWindow>("SetCubes.name");
        Greets<EventSetOfferWindow>("SetSmall.name", "SetMiddle.name", "SetBig.name");
        Greets<SuperSetOfferWindow>("SuperSetMini.name", "SuperSet.name");

        Game.Cheat(GrowFirstTank, 25);
        Greets<EventStartOfferWindow>("StartOfferEvents.name");
        Game.Cheat(GrowFirstTank, 50);
        Greets<EventOfferPanel>("Set1.offer");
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

    private void Greets<T>(params string[] titles) where T : PanelBase
    {
        SitOutRewards();
        AwaitOffer(typeof(T).Name);
        LookAt<T>();
        foreach (string title in titles)
        {
            AwaitOffer($"{typeof(T).Name}/{title}");
            Game.Click($"{typeof(T).Name}/WindowCloser");
            Game.SeeNo($"{typeof(T).Name}/{title}");
        }
    }
}
