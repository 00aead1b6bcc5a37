using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Gives something for an advert. Until that is over no other button takes clicks, and no window closes.</summary>
public sealed class RewardAdButton : BaseButton
{
    private AdInfo? _adInfo;
    private Action<AdWatchResult>? _onRewardAdClosed;

    /// <param name="onRewardAdClosed">Called also when the advert was not watched.</param>
    public void SetWatchAdListener(AdInfo info, Action<AdWatchResult> onRewardAdClosed) => (_adInfo, _onRewardAdClosed) = (info, onRewardAdClosed);

    protected override void OnClickImpl()
    {
        base.OnClickImpl();
        if (_adInfo is not { } info || PressedNow.Exists()) return;
        PressedNow = this;
        ViewHolder.AdActive = true;
        AdController.ShowRewardedAd(info, Finish);
    }

    private void Finish(AdWatchResult result)
    {
        ViewHolder.AdActive = false;
        PressedNow = null;
        _onRewardAdClosed?.Invoke(result);
    }
}
