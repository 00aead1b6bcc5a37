using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Keeps the advert campaign of the factory or city running for as long as it can.</summary>
internal sealed class CampaignHabit : PlayerHabit
{
    [Inject] private IAdCampaignsHolder _campaigns = null!;
    [Inject] private ActivateFactoryAdCampaignPanelButton _factoryButton = null!;
    [Inject] private ActivateParkAdCampaignPanelButton _parkButton = null!;

    public override void Act() => Prolong(GameLocation.Factory);

    /// <summary>Watches one advert, unless a part of it would be wasted.</summary>
    public bool Prolong(GameLocation place)
    {
        var button = (place == GameLocation.Park ? _parkButton : (ActivateAdCampaignPanelButton)_factoryButton).WatchAdButton;
        if (button is not { CanPress: true, Object.ActiveInScene: true } || !IsAtLeisure) return false;
        var state = ((AdCampaignController)_campaigns.AdCampaignAt(place)!).State;
        if (state.Remaining + state.Addition > state.Max || !Hands.AreFree || !Hands.TryAdvert($"campaign {place}", state.Addition / 60))
            return false;

        Hands.Act();
        button.ActualButton!.Clicked.Raise();
        Player.AwaitAdvert();
        Player.Diary.NoteFirst($"campaign {place}");
        return true;
    }
}
