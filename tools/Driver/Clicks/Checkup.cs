/*
 * Steps the running game until the player stands at a HUD that works, and throws when that takes
 * too long. In each round of Run, LeaveWhatIsOpen does one thing to get back, and only when it
 * finds nothing in the way does MissingOnHud examine the HUD. Both answer with a text for an
 * obstacle and null for none; the text goes to the note or into the exception. As soon as a lesson
 * is on, Run leaves its loop, lets FollowLesson play it and answers false.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Finds out whether the game still answers, with pointer and keys alone. A lesson must lead to its end; from anywhere else there must be a
/// way back to the HUD, whose buttons open their windows.
/// </summary>
/// <param name="note">Is told of everything that is in the way.</param>
internal sealed class Checkup(GameDriver game, Action<string> note)
{
    private const double LongestLesson = 600, LongestWayBack = 300;

    /// <summary>What Escape does not always end: each of these finds the button that leads on.</summary>
    private static readonly Func<IEnumerable<SceneObject?>>[] WaysOut =
    [
        static () => Buttons<LootboxOpenAnimationView>("close", "show all"),
        static () => Buttons<RateUsPopup>("later"),
        static () => [Shown<ErrorPanel>()?.Object.GetBelow<Button>()?.Object],
        static () => Buttons<DiceGameUILayout>("close", "roll"),
        static () => Buttons<MiniGameUILayout>("close"),
        static () => Shown<MiniGameUILayout>()?.Btns.Where(static cube => cube.IsCovered).Select(static cube => cube.Object) ?? [],
    ];

    private static bool IsLoading => !EntryPoint.IsPlaying || LoadCanvas.Instance is { Object.ActiveSelf: true };

    /// <summary>
    /// Loading counts as no lesson. So Run goes on waiting while the game loads, under its own time
    /// limit, and FollowLesson stops when loading begins.
    /// </summary>
    private TutorialStep Lesson => IsLoading ? TutorialStep.None : game.Get<ITutorialBehaviour>().CurrentStep;

    /// <summary>Answers whether the player is at the HUD now, and not between two lessons.</summary>
    public bool Run()
    {
        // True needs the settings to have been seen open and then a free HUD again, which shows
        // that a button opens its window and that the window closes.
        bool isSettingsSeen = false;
        string? last = null;
        for (double end = Clock.RealTime + LongestWayBack; Lesson == TutorialStep.None; game.Host.Step(1, Clock.LongestFrame))
        {
            isSettingsSeen |= !IsLoading && game.Window is SettingsWindow;
            string? obstacle = LeaveWhatIsOpen() ?? MissingOnHud();
            // Noted when it differs from the round before, so one obstacle that lasts 200 rounds
            // is told once, but again if it returns after another.
            if (obstacle is not null && obstacle != last) note($"checkup, unless it passes: {obstacle}");
            last = obstacle;
            if (obstacle is null && isSettingsSeen) return true;
            // Clicked in each round with a free HUD until the window is seen; then LeaveWhatIsOpen
            // closes it with Escape.
            if (obstacle is null) game.Host.Click(ViewHolder.GetView<ActivateSettingsWindow>()!);
            if (Clock.RealTime > end) throw new InvalidOperationException(obstacle ?? "The settings do not open.");
        }
        FollowLesson();
        return false;
    }

    private static T? Shown<T>() where T : Component => ViewHolder.GetView<T>() is { Object.ActiveInScene: true } view ? view : null;

    /// <summary>
    /// Gives null for a button that is not found, and IsReachable drops it.
    /// </summary>
    private static IEnumerable<SceneObject?> Buttons<T>(params string[] names) where T : Component =>
        names.Select(static name => Sight.ButtonOn(Shown<T>(), name));

    private void FollowLesson()
    {
        // Held fast at the start, so the loop also ends when the next lesson begins, not just when
        // there is none.
        var lesson = Lesson;
        for (double end = Clock.RealTime + LongestLesson; Lesson == lesson; game.Host.Step(1, Clock.LongestFrame))
        {
            if (Clock.RealTime > end)
                throw new InvalidOperationException($"The lesson {lesson} does not end. It waits for: {Pupil.Awaited()}; open is: {game.Window}.");
            Pupil.Follow(game);
        }
    }

    /// <summary>Does one thing to get back to the HUD, and tells what was in the way.</summary>
    private string? LeaveWhatIsOpen()
    {
        // The order matters: nothing is clicked during loading or an advert, and the buttons of
        // WaysOut come before Escape. The texts sound final although the click or key has only
        // just been sent. They become an error only if something is still in the way when Run's
        // time is over.
        if (IsLoading) return "The loading screen stays.";
        if (ViewHolder.AdActive) return "An advert does not end.";
        if (WaysOut.SelectMany(static find => find()).FirstOrDefault(IsReachable) is { } way)
        {
            game.Host.Click(way);
            return $"{Sight.PathOf(way)} leads nowhere.";
        }
        if (game.Window is { } window)
        {
            game.Host.Press(Key.Escape);
            return $"{window.GetType().Name} does not close.";
        }
        if (QuietMoment.IsRewardShowing) return "A reward is shown for ever.";
        return QuietMoment.IsPlayerBusy ? "A game within the game cannot be left." : null;
    }

    /// <summary>
    /// Uncovered as well as usable, because a click on a covered button would land on whatever lies
    /// over it.
    /// </summary>
    private static bool IsReachable(SceneObject? widget) => widget?.GetBelow<Button>() is { IsUsable: true } && Sight.CoverOf(widget) is null;

    private string? MissingOnHud()
    {
        // Runs only after LeaveWhatIsOpen found no open window, so a backdrop or an activated
        // panel at this point is a leftover.
        if (Sight.IsWorldCovered) return "The backdrop of a window stays.";
        if (game.Get<IGamePaused>().IsPaused || Clock.Scale == 0) return "The game stands still.";
        if (ViewHolder.GetView<PanelHolder>()!.Panels.FirstOrDefault(static window => window.Activated) is { } left)
            return $"{left.GetType().Name} is shown, but not known as open.";
        if (Shown<CurrencyPanelView>() is null) return "The money is not shown.";
        // The pattern also fails for a missing purse and for money that is NaN, since NaN >= 0 is
        // false.
        if (game.Purse is not { Money: >= 0 and < double.PositiveInfinity, Crystals: >= 0, Medals: >= 0, ManagerCoins: >= 0 })
            return "A balance is negative or no number.";
        bool isInPark = game.Get<IParkCityState>().IsParkActive;
        // The first text found wins. The park has the button home where the factory has the one
        // for production, so just one of the two is asked for.
        return MissingOfWorld() ?? OutOfReach<ActivateSettingsWindow>()
            ?? (isInPark ? OutOfReach<GoHomeButton>() : OutOfReach<ActivateProductionWindowButton>());
    }

    private static string? MissingOfWorld()
    {
        var camera = ViewHolder.GetView<MainCameraView>()!.Camera;
        if (!camera.Enabled || !float.IsFinite(camera.Pose.Position.Length())) return "The camera shows nothing.";
        // Tests the middle of the screen. In front there may be the input view that takes taps for
        // the world, a button holder of the HUD or a canvas within the world; anything else is
        // reported as a cover.
        if (Pointer.HitAll(Screen.Size / 2) is not [var front, ..]) return "The world takes no taps.";
        bool isOfHud = front.GetAbove<ActivateButtonsHolder>() is not null, isOfWorld = front.GetAbove<Canvas>() is { Mode: CanvasMode.World };
        return front.Get<InputView>() is not null || isOfHud || isOfWorld ? null : $"{Sight.PathOf(front)} covers the world.";
    }

    private static string? OutOfReach<T>() where T : Component
    {
        // Tests in turn that the button is shown, usable and uncovered, as a later test means
        // nothing when an earlier one fails.
        if (Shown<T>()?.Object is not { } button) return $"The HUD lacks {typeof(T).Name}.";
        if (button.GetBelow<Button>() is not { IsUsable: true }) return $"{typeof(T).Name} is switched off.";
        return Sight.CoverOf(button) is { } cover ? $"A click on {typeof(T).Name} would hit {cover}." : null;
    }
}
