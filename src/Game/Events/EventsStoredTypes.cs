/*
 * Declares how the saved types of city events and the leaderboard are described to the record
 * store: a type, the name it is stored under and, where one is given, a list of its member names.
 * The names are plain text that the compiler does not compare with the classes, so a renamed
 * member needs a look here too. Spelling counts, as in PurchaseedLegendaryOffer, which matches its
 * field letter for letter.
 */
using Velmora.Records;

namespace Velmora.Game;

/// <summary>How city events and the leaderboard lie in files.</summary>
internal static class EventsStoredTypes
{
    /// <summary>
    /// Member names are parted by spaces or line breaks. Their order is the list's own:
    /// IsLegendaryOfferDue stands last here, but before FinishedEvents in its class. Computed
    /// members such as RewardsArray are left out, as they follow from the listed ones. Participant
    /// is listed by the backing fields of its automatic properties, not by the property names.
    /// </summary>
    public static readonly StoredType[] All =
    [
        StoredType.Of<CityEventType>("Controllers.CityEventType"),
        StoredType.Of<CityEventState>("Controllers.CityEventState"),
        StoredType.Of<BaseEventSnapshot>("Data.Snapshots.BaseEventSnapshot", """
            State NextPreviewTime PreviewTime StartTime EndTime ParticipationDate PlayerParticipated
            StartBerryBoxesAcquired AccumulatedSoft RewardsStage EventDuration StartedOnVersion EventRewards
            EventLeaderboardRewards EventDiceGameRewards
            """),
        StoredType.Of<EventRewards>("Data.EventRewards", "RewardIndex SoftGoal TypeReward1 ValueReward1 TypeReward2 ValueReward2"),
        StoredType.Of<EventLeaderboardRewards>("Data.EventLeaderboardRewards", "VersionID Items"),
        StoredType.Of<EventLeaderboardRewardsItem>("Data.EventLeaderboardRewardsItem", """
            RankMin RankMax Reward1 Reward1Value Reward2 Reward2Value Reward3 Reward3Value Reward4 Reward4Value Reward5
            Reward5Value Reward6 Reward6Value
            """),
        StoredType.Of<EventSnapshots>("Controllers.EventSnapshots",
            "Snapshots LegendaryOfferEndTime LegendaryOfferIndexDelta PurchaseedLegendaryOffer FinishedEvents UpdateBlock IsLegendaryOfferDue"),
        StoredType.Of<EventSnapshot>("Controllers.EventSnapshot", "OfferId IsTaken IsOpen"),
        StoredType.Of<EventUpdateBlock>("Controllers.EventUpdateBlock", "BlockedOnVersion BlockedUntil"),
        StoredType.Of<LeaderboardSnapshot>("Data.Snapshots.LeaderboardSnapshot", """
            PreviousEventStartTime BotsCreatedFor CurrentLogic Bots Participants TotalUsdSpent PlayerNickname
            PlayerAvatarId ForcePlayerRank CohortCheating MathFormulaRecalculationState LastAccumulatedSoft LastPlayerRank
            CurrentBotsDifficulty NextBotsDifficulty
            """),
        StoredType.Of<LeaderboardLogic>("Controllers.LeaderboardLogic"),
        StoredType.Of<LeaderboardBot>("Controllers.LeaderboardBot", "BaseSoft Name AvatarId ModMin ModMax UniqueId _power _currentMod"),
        StoredType.Of<Participant>("Controllers.Participant", """
            <Name>k__BackingField <AvatarId>k__BackingField <Soft>k__BackingField <Rank>k__BackingField
            <IsChosenOne>k__BackingField <DebugInfo>k__BackingField
            """),
    ];
}
