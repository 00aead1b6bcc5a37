/*
 * Takes one city event through its whole life: announced, running, played, left and paid out. Time
 * moves only through ComeBackAfter, which leaves the game for some hours and closes the welcome
 * dialog; travel between cities goes through Arrive. The three stages must run in this order,
 * since each starts from the scene and the event state in which the one before it ended.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>One event from its announcement through the city and its lessons to the rewards at home.</summary>
public sealed class CityEventTour() : LessonTourCase(typeof(CityEventsWindow), typeof(CityEventsRewardsWindow), typeof(CityEventRewardsAnimationView))
{
    private const string Poster = nameof(CityEventsWindow), Reveal = nameof(CityEventRewardsAnimationView);
    private const string LeaveBoard = $"{nameof(DiceGameUILayout)}/close";

    /// <summary>
    /// Both event lessons are saved as unfinished, because PlayInTheCity attends them.
    /// </summary>
    protected override GameSetup Setup => new GameSetup { Event = CityEventType.Space, EventState = CityEventState.Available }
        .Saved($"tutorialFinished.{TutorialStep.SpaceEventStart}", false)
        .Saved($"tutorialFinished.{TutorialStep.SpaceEventDiceGameMoveClaim}", false);

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Prepare(GameDriver game) => game.Get<ILeaderboard>().ForceSetPlayerNickname("Tourist");

    protected override void Play()
    {
        SeeItAnnounced();
        PlayInTheCity();
        Game.Click(nameof(LeaveEventButton));
        Arrive(CityEventType.None);
        Read("at home");
        Claim();
    }

    private void SeeItAnnounced()
    {
        LookAt<CityEventsWindow>();
        // While the event is only announced, the poster must offer no action; an hour later the
        // same button leads to the city.
        Game.SeeNo($"{Poster}/action");
        Close<CityEventsWindow>(Exit.Escape);
        ComeBackAfter(hours: 1);
        Close<CityEventsWindow>();
        Game.Click(nameof(ActivateCityEventButton));
        Game.See($"{Poster}/button.participate");
        Read("running");
        Game.Click($"{Poster}/action");
        Arrive(CityEventType.Space);
    }

    private void PlayInTheCity()
    {
        Attend(TutorialStep.SpaceEventStart);
        Attend(TutorialStep.SpaceEventDiceGameMoveClaim);
        // The board can be left only when no reward is showing and its close button reacts;
        // clicking earlier would be lost on a move still under way.
        Game.SitOut("the move to end",
            () => Game.Ask(static () => !QuietMoment.IsRewardShowing && Sight.Find(LeaveBoard)!.Get<Button>()!.Interactable));
        Game.Click(LeaveBoard);
        Game.Cheat(ReachEighthGoal);
        Game.See(nameof(ActivateDiceGameButton));
        Read("city");
        Visit<CityEventsRewardsWindow>($"{nameof(CityEventsProgressBar)}/goals");
    }

    private void Claim()
    {
        // The balance is read before the rewards are revealed, so that the last check compares
        // against it.
        int crystals = Game.Ask(static () => Purse.Now.Crystals);
        // A hundred hours, or 360,000 seconds, take the event past its end, and the poster now
        // offers to collect.
        ComeBackAfter(hours: 100);
        Game.See($"{Poster}/button.collect");
        Read("over");
        Game.Click($"{Poster}/action");
        Game.See($"{Reveal}/{nameof(LootCard)}");
        LookAt<CityEventRewardsAnimationView>();
        Game.Click($"{Reveal}/show all");
        Game.See($"{Reveal}/close");
        Read("rewards");
        Game.Click($"{Reveal}/close");
        Game.SeeNo(Reveal);
        Assert.True(Game.Ask(static () => Purse.Now.Crystals) > crystals);
    }

    /// <summary>
    /// Goals are counted from zero, so index 7 is the eighth. Adding its whole SoftGoal reaches it
    /// whatever was earned before.
    /// </summary>
    private static void ReachEighthGoal() =>
        EntryPoint.Controllers.Get<ISoftCurrency>()
            .AddSoftCurrency("", "", EntryPoint.Controllers.Get<ICityEvents>().GetRunningEvent!.EventRewards![7].SoftGoal);

    /// <summary>The poster then opens by itself.</summary>
    private void ComeBackAfter(int hours)
    {
        Game.Leave(seconds: hours * 3600);
        Game.AwaitScene();
        Close<WelcomeDialogView>();
    }

    /// <summary>
    /// None stands for the home city. The city is polled first and the scene awaited after, so that
    /// the old scene is not taken for the new one.
    /// </summary>
    private void Arrive(CityEventType city)
    {
        Game.Wait($"the way to {city}", () => Game.Ask(static () => SoftMoneyButton.CityEvent) == city, within: 150);
        Game.AwaitScene();
    }
}
