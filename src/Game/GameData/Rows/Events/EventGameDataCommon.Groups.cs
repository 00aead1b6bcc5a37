namespace Velmora.Game;

/// <summary>The schedule of one city event.</summary>
public abstract class BaseEventData
{
    public string EventID = "";

    /// <summary>Hours.</summary>
    public int EventDuration, EventStartDelay;

    /// <summary>Minutes that the event ends sooner for those who stay away.</summary>
    public int EndTimeReduceIfNonParticipated;

    /// <summary>Hours before the end from which rivals follow the player's own gain.</summary>
    public int BotMathFormulaLimit;
    public int MinRewardedAdCounter, MaxRewardedAdCounter;
}

/// <summary>How long an offer stands, in hours.</summary>
public abstract class BaseOfferDurationData
{
    public int OfferDuration;
}

/// <summary>The groups of settings.</summary>
public sealed partial class EventGameDataCommon
{
    public sealed class SpaceEventData : BaseEventData;

    public sealed class SkyEventData : BaseEventData;

    public sealed class AsiaEventData : BaseEventData;

    public sealed class WaterEventData : BaseEventData;

    /// <summary>The offer of a legendary manager card.</summary>
    public sealed class LegendaryCardOffer
    {
        /// <summary>Hours.</summary>
        public int OfferDuration;
        public int StartLevelInterval, EndLevelInterval;
    }

    /// <summary>The special offer of an event, in hours.</summary>
    public sealed class SpecialOffer
    {
        public int OfferDuration;
    }

    /// <summary>The tier from which events take place.</summary>
    public sealed class EventPrestigeCondition
    {
        public int PrestigeRequired;
    }

    /// <summary>How fast the rivals of each band of ranks earn: the lowest and the highest factor.</summary>
    public abstract class EventBotsMods
    {
        public float MinMod_1_10, MaxMod_1_10;
        public float MinMod_11_20, MaxMod_11_20;
        public float MinMod_21_50, MaxMod_21_50;
        public float MinMod_51_100, MaxMod_51_100;
        public float MinMod_101_666, MaxMod_101_666;

        public (float Min, float Max) GetRange(int rank) => rank switch
        {
            <= 10 => (MinMod_1_10, MaxMod_1_10),
            <= 20 => (MinMod_11_20, MaxMod_11_20),
            <= 50 => (MinMod_21_50, MaxMod_21_50),
            <= 100 => (MinMod_51_100, MaxMod_51_100),
            <= 666 => (MinMod_101_666, MaxMod_101_666),
            _ => throw new ArgumentOutOfRangeException(nameof(rank), "Absolutely impossible, but you did it!"),
        };
    }

    public sealed class SpaceEventBotsMods : EventBotsMods;

    public sealed class SkyEventBotsMods : EventBotsMods;

    public sealed class AsiaEventBotsMods : EventBotsMods;

    public sealed class WaterEventBotsMods : EventBotsMods;

    /// <summary>The game of dice.</summary>
    public sealed class DiceGameBasicGameData
    {
        /// <summary>Steps until a super game.</summary>
        public int SuperGameStartCounter;
        public int DefaultGameMovesAmount;

        /// <summary>How much the chance of a throw changes each time it does not come, or comes again.</summary>
        public float CombinationMod, VariationMod;
    }

    /// <summary>The offer at the start of an event: factors of the income, and hours more of paid absence.</summary>
    public sealed class CityEventStartOfferData
    {
        public int ProductionIncomeModNoVip, OfflineIncomeModNoVip, ProductionIncomeModVip, OfflineIncomeModVip;
    }

    /// <summary>What the rivals of the leaderboard start with and when their pace changes.</summary>
    public sealed class NewLeaderboardData
    {
        public int NValueForFirstBots, MValueForFirstBots, NValueForOtherBots, MValueForOtherBots;

        /// <summary>Minutes after the start.</summary>
        public int TimeLimit1, TimeLimit2, TimeLimit3, TimeLimit4;

        /// <summary>Hours of play after which a player is no novice.</summary>
        public int NoviceHoursFromStartLimit;
    }

    public sealed class LegendaryOfferBigDurationData : BaseOfferDurationData;

    public sealed class EventSetCubesDurationData : BaseOfferDurationData;

    public sealed class EventSmallSetOfferDurationData : BaseOfferDurationData;

    public sealed class EventMiddleSetOfferDurationData : BaseOfferDurationData;

    public sealed class EventBigSetOfferDurationData : BaseOfferDurationData;

    /// <summary>The ranks that bring stronger rivals to the next event.</summary>
    public sealed class ModBotsStages
    {
        public int MinRankForSecondDifficulty, MinRankForThirdDifficulty, MinRankForFourthDifficulty;
    }
}
