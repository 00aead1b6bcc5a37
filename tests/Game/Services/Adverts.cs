/*
 * Lets tests use the campaign's advert button as a player would: by clicking it, waiting until no
 * advert is active, and reading the minutes gained.
 */
namespace Velmora.Game.Tests;

/// <summary>Watches adverts as a player does, through the campaign's button on the HUD.</summary>
internal static class Adverts
{
    public const string Button = $"{nameof(ActivateFactoryAdCampaignPanelButton)}/watch";

    public static LocalAdMediation Service => (LocalAdMediation)Platform.AdMediation;

    extension(GameDriver game)
    {
        /// <summary>Whole minutes, rounded.</summary>
        public int CampaignMinutes => (int)Math.Round(game.Get<IAdCampaign>().CampaignTimeRemaining / 60d);

        public void WatchAdvert()
        {
            game.Click(Button);
            game.SkipUntil(static () => !ViewHolder.AdActive, within: 30);
            game.Pass(.1);
        }

        public void GiveTickets(int count) => game.Get<IAdSkipTickets>().AddTickets(count);

        public void SpendTickets(int count)
        {
            // Adds as many tickets as the clicks that follow, so that each click can take a ticket
            // and need not open an advert.
            game.GiveTickets(count);
            for (int i = 0; i < count; i++) game.Click(Button);
            game.Pass(.1);
        }
    }
}
