/*
 * Shows an event's main window, its goals, the HUD inside a city and the reveal of rewards. The
 * methods share the Goals table and CityOf, which reads a city from the state name. Goals and the
 * HUD set the stage's theme before they open or show anything.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>An event from its announcement to its rewards.</summary>
internal static class EventWindowEntries
{
    /// <summary>
    /// Seventeen goals. Each SoftGoal is twice the one before, so the third is 14.53e6 * 4 =
    /// 58.12e6. RewardIndex counts from 1. The second reward is "rank", except beside "bm1", where
    /// it is "bm2".
    /// </summary>
    private static readonly EventRewards[] Goals =
    [
        .. new (string Reward, int Amount)[]
        {
            ("managercoins", 10), ("managercoins", 20), ("SkipTime1", 1), ("managercoins", 30), ("hard", 10), ("managercoins", 40),
            ("LegendaryLootbox", 1), ("managercoins", 50), ("SkipTime3", 2), ("hard", 15), ("bm1", 60), ("syrup.medal.manager", 5),
            ("managercoins", 70), ("FreeLootbox", 3), ("CardManagersSales", 20), ("PremiumLootbox", 1), ("CardManagersLegendary", 1),
        }.Select(static (goal, place) => new EventRewards
        {
            RewardIndex = place + 1, SoftGoal = 14.53e6 * Math.Pow(2, place), TypeReward1 = goal.Reward, ValueReward1 = goal.Amount,
            TypeReward2 = goal.Reward == "bm1" ? "bm2" : "rank", ValueReward2 = place + 1,
        }),
    ];

    /// <summary>
    /// A single row of ranking rewards, left out when the event is over.
    /// </summary>
    private static readonly EventLeaderboardRewardsItem[] Ranks =
    [
        new()
        {
            Reward1 = "managercoins", Reward1Value = 2900, Reward2 = "PremiumLootbox", Reward2Value = 6,
            Reward3 = "CardManagersLegendary", Reward3Value = 6,
        },
    ];

    [Entry("event", "space", "sky", "asia", "water", "over", "missed")]
    private static void ShowEvent(Stage stage)
    {
        // "sky" is the only state not yet running or completed; "over" and "missed" share Water
        // and differ only in the manager below.
        var (city, state) = stage.View.State switch
        {
            "sky" => (CityEventType.Sky, CityEventState.Available),
            "asia" or "water" => (CityOf(stage), CityEventState.Running),
            "over" or "missed" => (CityEventType.Water, CityEventState.Completed),
            _ => (CityEventType.Space, CityEventState.Running),
        };
        bool isOver = state == CityEventState.Completed;
        // Null for "over" only, so the window must accept having no manager.
        var manager = stage.View.State == "over" ? null : SampleManagers.Roster().Find("syrup.medal.manager");
        var window = stage.Open<CityEventsWindow>();
        window.SetEventType(city);
        window.SetTimeText(state, Phrase.Time(223_200), hasPlayerParticipated: city != CityEventType.Space);
        // A completed event lists just the first two goals, no ranks, and 412 as its last number
        // in place of 0.
        window.SetEventRewards(manager, isOver ? Goals[..2] : Goals, isOver ? [] : Ranks, isOver ? 412 : 0);
        window.Activate();
    }

    [Entry("goals", "water", "space", "sky", "asia")]
    private static void ShowGoals(Stage stage)
    {
        var city = CityOf(stage);
        stage.Theme = Theme.Of(city);
        var window = stage.Open<CityEventsRewardsWindow>();
        // The sums fit the doubling goals and must change with them. For Asia, goal 11 needs about
        // 14.9e9 and goal 12 about 29.8e9, so 21e9 means 11 reached; for Water, 880e6 lies between
        // goals 6 and 7.
        var (reached, earned) = city switch
        {
            CityEventType.Space => (0, 4e6),
            CityEventType.Sky => (Goals.Length, 1.2e12),
            CityEventType.Asia => (11, 21e9),
            _ => (6, 880e6),
        };
        window.Init(city, Goals);
        window.RefreshRewards(reached, earned);
    }

    [Entry("city hud", "space", "sky", "asia", "water")]
    private static void ShowHud(Stage stage)
    {
        stage.Theme = Theme.Of(CityOf(stage));
        // Comes before the lookups below, which take for granted that each view exists.
        stage.ShowHud();
        Type[] atHome =
        [
            typeof(ActivateWorkshopButton), typeof(ActivatePlayerOfficeInventory), typeof(GoToParkButton), typeof(ActivatePrestigeWindowButton),
        ];
        // Buttons of the home town are hidden and those of the city shown, both found by type, so
        // a new button must be added to the fitting list.
        foreach (var button in atHome) ViewHolder.GetView(button)!.Object.SetActive(false);
        Type[] inCity =
        [
            typeof(LeaveEventButton), typeof(ActivateLeaderboardButton), typeof(ActivateDiceGameButton), typeof(ActivateEventStartOffer),
        ];
        foreach (var button in inCity) ViewHolder.GetView(button)!.Object.SetActive(true);
        ViewHolder.GetView<ActivateLeaderboardButton>()!.Caption.Text = "#12";
        ViewHolder.GetView<ActivateDiceGameButton>()!.AttentionSticker.Text = "14";
        ViewHolder.GetView<ActivateSetEventOfferButton>()!.SetOffer(1, ManagerIds.FaceOf("syrup1.Manager"));
        var bar = ViewHolder.GetView<CityEventsProgressBar>()!;
        bar.SetProgression("PremiumLootbox", 8.4e6, 12e6, 3, 10);
        bar.SetRemainingTime(Phrase.Time(138_300));
    }

    [Entry("event rewards", "space", "sky", "asia", "water")]
    private static void ShowRewards(Stage stage)
    {
        var reveal = stage.Open<CityEventRewardsAnimationView>();
        // Closed first, so that the type is set before the activation below starts the reveal.
        reveal.CloseInstant();
        reveal.SetType(CityOf(stage));
        (string, double)[] rewards =
        [
            ("managerCard#syrup.medal.manager", 5), ("managercoins", 1240), ("hard", 45),
            ("LegendaryLootbox", 2), ("SkipTime2", 3), ("bm1", 60), ("battlepasspoints", 78),
            ("PremiumLootbox", 3), ("SkipTime1", 2), ("SkipTime3", 1), ("bm2", 40), ("adskipticket", 5),
        ];
        // Water keeps all twelve rewards; other cities show the first seven.
        if (CityOf(stage) != CityEventType.Water) rewards = rewards[..7];
        reveal.ActivateWithAutoDisplay(Array.ConvertAll(rewards, static won => (Reward.Parse(won.Item1), won.Item2)), delay: 0, static () => { });
        // Sky and Water go on to what follows the stages, while Space and Asia stay in the reveal
        // itself.
        if (CityOf(stage) is CityEventType.Sky or CityEventType.Water) reveal.ShowAfterStages();
    }

    /// <summary>
    /// Ignores case, so "asia" matches Asia; a name that is no city gives Space.
    /// </summary>
    private static CityEventType CityOf(Stage stage) =>
        Enum.TryParse(stage.View.State, ignoreCase: true, out CityEventType city) ? city : CityEventType.Space;
}
