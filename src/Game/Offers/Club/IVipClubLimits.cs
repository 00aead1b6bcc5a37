namespace Velmora.Game;

/// <summary>Knows how much of everything club members get today.</summary>
public interface IVipClubLimits
{
    /// <summary>All in seconds, as are those of the other boosters.</summary>
    (int AfterDecline, int AfterAccept, int TimeOnScreen, int Duration) SpeedBoosterLimits { get; }

    (int AfterDecline, int AfterAccept, int TimeOnScreen) BerryBoosterLimits { get; }

    (int AfterDecline, int AfterAccept, int Duration) SuddenSaleBoosterLimits { get; }

    /// <summary>Seconds until the investor comes again.</summary>
    (int AfterDecline, int AfterAccept) InvestorLimits { get; }

    /// <summary>How often a VIP order comes today, in per cent.</summary>
    int VipOfferPercent { get; }

    /// <summary>Minutes for which an advert campaign can run.</summary>
    int AdsCampaignMaxDuration { get; }

    /// <summary>How many boxes adverts bring today.</summary>
    int DailyLootboxesCount { get; }
}
