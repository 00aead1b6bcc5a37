/*
 * Plays a campaign advert twice from the factory button: once closed early, once sat through to
 * the end. The two runs differ in the progress bar under the button, absent after the first and
 * awaited after the second. The cross-promotion window is then opened through its own button, and
 * last the event file on disk is searched.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class AdvertsTour() : TourCase(typeof(AdsCampaignWindow), typeof(CrossPromoOfferWindow))
{
    private const string Tile = nameof(ActivateFactoryAdCampaignPanelButton), Advert = nameof(AdvertScreen);

    protected override GameSetup Setup => new GameSetup().Switch("0.8.8", static row => row.A8 = true);

    protected override void Play()
    {
        // Promotion and tracker calls are pointed at the local machine, before the game is first
        // used.
        var nobody = new Uri("http://127.0.0.1:9");
        Data.Services = new ServiceSettings { Keys = new ServiceKeys { Promotion = new ServiceAccess(nobody), TrackerLinks = nobody } };
        Game.Click($"{Tile}/watch");
        Game.Click($"{Advert}/close");
        Game.SeeNo(Advert);
        Game.Picture("closed early");
        Assert.Null(Game.Find($"{Tile}/{nameof(Bar)}"));

        Game.Click($"{Tile}/watch");
        Game.See(Advert);
        Read("advert");
        Game.SitOut($"{Tile}/{nameof(Bar)}");
        Read("campaign runs");
        Visit<AdsCampaignWindow>(Tile);

        // The button waits for the shop's first special offer.
        Game.Cheat(static () => ViewHolder.GetView<ActivateCrossPromoWindowButton>()!.SetVisible(true));
        Game.Click(nameof(ActivateCrossPromoWindowButton));
        LookAt<CrossPromoOfferWindow>();
        Close<CrossPromoOfferWindow>();
        // One line must hold both texts; two separate lines would not do.
        Assert.Contains(File.ReadLines(Path.Combine(Data.Folder, EventFile.Name)),
            static line => line.Contains("advertisement") && line.Contains("ads company"));
    }
}
