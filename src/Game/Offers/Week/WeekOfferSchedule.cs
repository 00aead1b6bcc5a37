namespace Velmora.Game;

/// <summary>The days on which the offers of the week begin.</summary>
internal static class WeekOfferSchedule
{
    public static WeekOfferStartData[] Load() => RemoteSchedule.Load(
        GameDataBase.WeekOffersName, "Week offers", RemoteConfigInstance.GetRemoteWeekOfferData,
        static (WeekOfferStartDataCommon all) => all.WeekOfferStartDatas);
}
