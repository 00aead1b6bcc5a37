namespace Velmora.Game;

/// <summary>The groups of settings.</summary>
public sealed partial class BasicGameData
{
    /// <summary>What a time away means and pays.</summary>
    public sealed class OfflineIncome
    {
        /// <summary>Minutes, in whole hours.</summary>
        public int OfflineIncomeMaximumTime;

        /// <summary>What the income of a time away is divided by.</summary>
        public float OfflineIncomeCalcMod;

        /// <summary>Minutes, in whole hours.</summary>
        public int OfflineIncomeMaximumTimeWithManager;

        /// <summary>Seconds: the longest time away that is not worth a word, and the longest ones after which the game just goes on.</summary>
        public int LeaveAppMaxAbsentTime, ResetOnLeaveAppMaxAbsentTime, ResetOnWatchAdMaxAbsentTime;
        public int ParkOfflineIncomeCoefficient, ParkOfflineIncomeActivationSeconds;

        /// <summary>Minutes.</summary>
        public int ParkOfflineIncomeMaximumTimeWithManager, ParkOfflineIncomeMaximumTime;
    }

    /// <summary>How a held button presses itself: sooner with every press, up to the largest count.</summary>
    public sealed class AutoTap
    {
        /// <summary>Seconds.</summary>
        public float StartDelay;
        public int MaxTapCount;

        /// <summary>Seconds between presses at the largest count.</summary>
        public float TapInterval;

        /// <summary>Divisors of the interval for no, one and more milestones gained in one hold.</summary>
        public int IntervalMod0MacroLevels;
        public float IntervalMod1MacroLevels, IntervalMod2MacroLevels;
    }

    /// <summary>What it costs to triple the income of a time away.</summary>
    public sealed class OfflineMultPrice
    {
        public int HardPrice;
    }

    /// <summary>What the two stages of the workshop take; times in seconds.</summary>
    public sealed class WorkshopConstruction
    {
        public int Stage1ProduceCost, Stage1BuildTime, Stage2ProduceCost, Stage2BuildTime;
    }

    /// <summary>The tiers that open the stages of the workshop.</summary>
    public sealed class WorkshopUnlock
    {
        public int Stage1PrestigeRequirement, Stage2PrestigeRequirement;
    }

    /// <summary>The wait between orders of the workshop.</summary>
    public sealed class WorkshopOrderCooldown
    {
        /// <summary>Seconds.</summary>
        public int OrderCooldown;
    }

    /// <summary>The advertising campaign of the factory, which adverts prolong.</summary>
    public sealed class AdsCampaign
    {
        public int MinutesAddOnClick, MaxMinutesTime;
        public float IncomeMod;
        public int CountReward;
    }

    /// <summary>All in seconds.</summary>
    public sealed class AdsSettings
    {
        public int DefaultCooldown, TutorialCooldown;
        public bool InterstitialsEnabled;
        public int SlowConnectionTimer;
    }

    /// <summary>The offers of the investor.</summary>
    public sealed class InvestorData
    {
        /// <summary>Minutes of income that he offers.</summary>
        public float MinMod, MaxMod;

        /// <summary>Seconds until he returns.</summary>
        public int TimerAfterAccept, TimerAfterDecline;

        /// <summary>Accepted offers until the bonus, and the bonus in hard currency.</summary>
        public int AdCounterMaxValue, AdCounterReward;
    }

    /// <summary>Times in seconds.</summary>
    public sealed class SkipTimeBuildWorkshop
    {
        public int StageBuildingTimeSkippedSeconds, TicketAdSkipCooldownSeconds, ExtraCd, MaxCounter;
    }

    /// <summary>What the marketing expert multiplies the income by.</summary>
    public sealed class MarketingExpert
    {
        public int Modifier;
    }

    /// <summary>What the economist multiplies the income of the park by.</summary>
    public sealed class Economist
    {
        public int Modifier;
    }

    /// <summary>The special offer of the first days and the tiers of its later stages.</summary>
    public sealed class SpecialOffer
    {
        public int TimeLimitMinutes, Stage2PrestigeRequirement, Stage3PrestigeRequirement;
    }

    /// <summary>What members of the club get.</summary>
    public sealed class VipClubOffer
    {
        public float OfflineIncomeModifier, OrderRewardModifier;

        /// <summary>Hours.</summary>
        public int VipClubSaleOfferDuration, VipClubSaleOfferTimer;
        public int VipAdTicketsDailyLimit;

        /// <summary>Minutes.</summary>
        public int CouponOfferDrutaion;
    }

    /// <summary>Seconds until an advert may skip the same wait again.</summary>
    public sealed class RewardAdTimeSkipsTimeouts
    {
        public int RerollWorkshopOrders, SkipWorkshopBuildTimer, RerollWarehouseOrders;
    }

    /// <summary>The bank that fills while hard currency is spent.</summary>
    public sealed class PigBank
    {
        public int MaxLevel, MinCollectedForOpen;

        /// <summary>Hours.</summary>
        public int TimeUntilReset;
        public int SizeNoVipClub, SizeWithVipClub;
    }

    /// <summary>The price of other manager cards in the park.</summary>
    public sealed class RefreshParkMangersOffer
    {
        public int RefreshCost;
    }

    /// <summary>The campaign of manager cards.</summary>
    public sealed class ReinforcementCampaign
    {
        public int LastChanceMinutes;
    }

    /// <summary>The campaign of building materials.</summary>
    public sealed class WorkshopCampaign
    {
        /// <summary>Hours.</summary>
        public int AvailableTime, CooldownTimeHours;
    }

    /// <summary>The season's pass.</summary>
    public sealed class BattlePass
    {
        /// <summary>Points that a level takes, and that orders and spent hard currency give.</summary>
        public int LevelsPoints, WarehouseOrderPoints, WorkshopOrderPoints, HardPurchaserPoints;
        public int BaseBPPriceByHard, DurationInDays, PrestigeRequiredToActivate;
    }

    /// <summary>How much likelier a card gets that has not been drawn for long.</summary>
    public sealed class DynamicWeights
    {
        public float BaseWeight, DroppedMultiplier, NotDroppedMultiplier, ModuleWeightMod;
    }

    /// <summary>Seconds.</summary>
    public sealed class Interstitials
    {
        public int FirstShowCooldown, AfterFirstShowCooldown, AfterTutorialStepMinimumCooldown;
    }

    /// <summary>When the large offer of the season's pass appears.</summary>
    public sealed class BattlePassBigAction
    {
        public int HoursUntilEndTrigger;
    }

    /// <summary>The tier that opens the offer of the park.</summary>
    public sealed class ParkAction
    {
        public int PrestigeRequired;
    }

    /// <summary>The tier that opens the offer of the season's pass.</summary>
    public sealed class BattlePassAction
    {
        public int PrestigeRequired;
    }

    /// <summary>What membership of the club means.</summary>
    public sealed class VipVersion
    {
        public int VipClubVersion;
        public bool ForceAdRestrictions;

        /// <exception cref="ArgumentOutOfRangeException">The number names no kind of club.</exception>
        public VipClubType GetVipClubType => Enum.IsDefined((VipClubType)VipClubVersion)
            ? (VipClubType)VipClubVersion
            : throw new ArgumentOutOfRangeException(nameof(VipClubVersion), VipClubVersion, null);
    }

    /// <summary>The tasks of the day and the game of chests.</summary>
    public sealed class MiniGameData
    {
        public int RequiredPrestigeDailyTask, RequiredPrestigeMiniGame;
        public int QuantityX2LootboxesCount, QuantityX4LootboxesCount, RarityStage1LottboxCount, RarityStage2LottboxCount;
        public int ModuleUpgradeTutorialStepStartSessionCount;
    }

    /// <summary>The offers around the game of chests.</summary>
    public sealed class MiniGameOfferData
    {
        public int FirstSpawnTriggerMiniGameSessionCount;

        /// <summary>Hours.</summary>
        public int OfferDuration, OfferCooldown;
        public int SecondSpawnTriggerMiniGameSessionCount;
    }
}
