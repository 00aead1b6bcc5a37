/*
 * Receives a returning player with many offers at once. Prepare switches on those that Setup alone
 * does not, Greets takes the four that open by themselves, and Visit opens the other three from
 * the HUD. After that all boosters are added, the HUD is pictured in two shapes, and a free step
 * of the cascade is taken.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A player who comes back while everything runs: the offers open one after the other, and wait on the HUD.</summary>
public sealed class TimedOffersTour() : TourCase(
    typeof(ReinforcementCampaignOfferWindow), typeof(WorkshopCampaignOfferWindow), typeof(WeekOfferPopup), typeof(CascadeOfferWindow),
    typeof(SpecialOfferWindow), typeof(ParkCampaignOfferWindow), typeof(VipClubOfferWindow))
{
    /// <summary>
    /// The week's offer lasts 7 * 24 = 168 hours, so it is still running whenever the tour is
    /// played.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Tier = 5, Offers = true }
        .Saved("workshop.stage", 3)
        .Sheet<WeekOfferBasicGameData>(static week => week.WeekOfferBasicData.OfferDuration = 7 * 24);

    protected override void Prepare(GameDriver game)
    {
        game.Get<ISpecialOffer>().ActivateSpecialOffer();
        game.Get<IShopController>().ShowWorkshopCampaignOffer(isBig: true);
        game.Get<IShop>().Family<CascadeOfferFamily>().First!.Activate(GameTime.Now.ToDateTime(), GameTime.Now.AddHours(24));
    }

    protected override void Play()
    {
        // These four calls follow the order in which the offers open; each waits for its own
        // window, so a changed order would leave it waiting.
        Greets<ReinforcementCampaignOfferWindow>();
        Greets<WorkshopCampaignOfferWindow>();
        Greets<WeekOfferPopup>();
        Greets<CascadeOfferWindow>();

        Visit<SpecialOfferWindow>($"{nameof(SideOffersPanel)}/{nameof(SideOfferType.SpecialOffer)}");
        Visit<ParkCampaignOfferWindow>(nameof(ActivateParkCampaignOffer));
        Visit<VipClubOfferWindow>(nameof(ActivateVipOffer));
        Game.Cheat(OfferAllBoosters);
        // The picture is of the HUD over the town, so it waits until nothing covers the world.
        Game.Wait("the shade to go", () => !Game.Ask(static () => Sight.IsWorldCovered));
        Game.Picture("hud with all offers");
        Game.Resize(RealGame.Wide);
        Game.See(nameof(ActivatePigBankPanelButton));
        Game.Picture("wide hud with all offers");
        Game.Click(nameof(CascadeOfferActivateButton));
        Game.Click($"{nameof(CascadeOfferWindow)}/step 1/free");
        Game.See($"{nameof(CascadeOfferWindow)}/step 1/2");
    }

    /// <summary>
    /// Runs over the enum's numbers from SpeedUp to Investor, both included, so a member placed
    /// between them is offered too.
    /// </summary>
    private static void OfferAllBoosters()
    {
        for (var type = SideOfferType.SpeedUp; type <= SideOfferType.Investor; type++)
            EntryPoint.Controllers.Get<SideOffersPanel>().SetOfferEnabled(type, true);
    }

    /// <summary>
    /// Unlike Visit it clicks nothing to open the window, but waits for it to come. The window has
    /// to be gone before the next offer can be greeted.
    /// </summary>
    private void Greets<T>() where T : PanelBase
    {
        AwaitOffer(typeof(T).Name);
        LookAt<T>();
        Game.Click($"{typeof(T).Name}/WindowCloser");
        Game.SeeNo(typeof(T).Name);
    }
}
