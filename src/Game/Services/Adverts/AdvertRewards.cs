namespace Velmora.Game;

/// <summary>For buttons to which it is all the same whether an advert was watched or skipped by right.</summary>
public static class AdvertRewards
{
    public static void OnReward(this RewardAdButton button, AdInfo info, Action reward) => button.SetWatchAdListener(info, result =>
    {
        if (result != AdWatchResult.NotWatched) reward();
    });
}
