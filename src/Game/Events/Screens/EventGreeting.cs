using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What events add to the windows that a session begins with. Until it has had its turn, no rewards are shown unasked.</summary>
internal sealed class EventGreeting(EventRecords records, EventClaims claims, EventOffers offers, CityEventViews views)
{
    /// <summary>Seconds after the player's return by which those windows have begun, if they come at all.</summary>
    private const float ReturnTime = 2;

    /// <summary>The city of the running event has not presented its sets yet.</summary>
    private static bool _firstEnterEventSession = true;

    private static bool _firstEnter = true;

    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IShop _shop = null!;
    [Inject] private IShopController _shopController = null!;
    [Inject] private IUpdateSubscription _updates = null!;

    static EventGreeting() => Host.AddReset(nameof(EventGreeting), static () => (_firstEnter, _firstEnterEventSession) = (true, true));

    /// <summary>From the start of the game, and from each return to it; a change of scenes is neither.</summary>
    public static bool IsAhead => _firstEnter;

    public static void BeginEvent() => _firstEnterEventSession = true;

    /// <summary>In the park, or during a lesson, a return begins with no windows.</summary>
    public void OnReturn()
    {
        _firstEnter = true;
        _updates.OnceAfter(ReturnTime, () => _updates.On(() => _welcomeReward.IsRewardTaken, Pass, once: true));
    }

    /// <summary>It has had its turn, or there is nothing to greet the player with.</summary>
    public static void Pass() => _firstEnter = false;

    /// <summary>Overdue rewards come first. Then, once for each start of the game, an event that the player can join or claim.</summary>
    public void InFactory(FactoryEventScreens screens, Action next)
    {
        bool isFirst = _firstEnter;
        Pass();
        if (claims.AreOverdue) claims.ClaimCompletedEventsRewards(Invite);
        else Invite();

        void Invite()
        {
            if (isFirst && records.Pending is { State: CityEventState.Completed } or { State: CityEventState.Running, PlayerParticipated: false })
                screens.OpenWindow();
            if (views.Window.Activated) views.Window.AddSingleOnClose(GoOn);
            else next();
        }

        // The window's button leads to another window, or to the rewards.
        void GoOn() => _updates.On(() => ViewHolder.CurrentPanel is null && !claims.IsShowing, next, once: true);
    }

    public void InCity(Action next)
    {
        var set = _firstEnterEventSession ? offers.TryShowSetOffer() : null;
        _firstEnterEventSession = false;
        Pass();
        _shop.ActivateWindowOnStart(next, set);
    }

    public void ShowStartOffer(Action next) => _shop.ActivateWindowOnStart(next, _shopController.TryShowEventStartOffer());
}
