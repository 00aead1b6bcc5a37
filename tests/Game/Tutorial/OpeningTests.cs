using System.Numerics;
using Velmora.Engine;
using static Velmora.Game.TutorialStep;

namespace Velmora.Game.Tests;

/// <summary>The lessons of a new game, played by following the tutor.</summary>
public sealed class OpeningTests : IDisposable
{
    private static readonly TutorialStep[] Opening =
    [
        HirePickers, HireBerryTruck, UpgradeTank, TruckCycle, HireWaterers, InvestorAndAdTickets, TruckCycleSecond, BuyOven, Orders,
        OrdersClaimReward, Managers, OrderLoader, Prestige,
    ];

    private readonly GameDriver _game = new(new GameSetup { Lessons = true });

    private ITutorialBehaviour Tutorial => _game.Get<ITutorialBehaviour>();

    private bool OffersMoney => _game.Sees($"{nameof(CurrencyPanelView)}/plus");

    private bool HasMoved => _game.Get<IPrestige>().CurrentTier == 2;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void They_lead_from_the_first_line_to_the_second_tier()
    {
        Assert.Equal(HirePickers, Tutorial.CurrentStep);
        Assert.False(_game.Sees(nameof(ActivateProductionWindowButton)) || _game.Sees(nameof(ActivateShopWindowButton)) || OffersMoney);

        HashSet<TutorialStep> taught = [];
        Play(() =>
        {
            taught.Add(Tutorial.CurrentStep);
            AssertPointsAtRealThing();
        });

        // A quick player buys the oven, claims the first sale and hires managers before their lessons.
        Assert.Empty(Opening.Except([TruckCycle, TruckCycleSecond, BuyOven, OrdersClaimReward, OrderLoader]).Except(taught));
        Assert.DoesNotContain(_game.Host.Lines, static line => line.Text.StartsWith("A lesson goes on without", StringComparison.Ordinal));
        Assert.True(OffersMoney);
    }

    [Fact]
    public void Wild_clicks_keys_and_a_changing_window_trap_nobody()
    {
        var chance = new Random(7);
        Play(betweenLessons: Hurry, beforeClick: () =>
        {
            Screen.SetPixels(chance.Next(400, 1400), chance.Next(700, 1000));
            _game.Host.Press(Key.Escape);
            for (int i = 0; i < 3 && Tutorial.CurrentStep != None; i++)
                _game.Host.Click(Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle()));
            if (chance.Next(12) == 0) LocalizationController.SetCurrentLanguage((CurrentLanguage)chance.Next(8));
            if (chance.Next(8) == 0) _game.Leave(chance.Next(2) == 0 ? 5 : 200);
        });
    }

    [Fact]
    public void The_click_to_which_the_tutor_leads_is_paid_by_the_investor()
    {
        while (!Tutorial.IsTutorialStepCompleted(InvestorAndAdTickets))
        {
            if (Tutorial.CurrentStep == None) _game.CloseWindows();
            _game.SkipUntil(() => Tutorial.CurrentStep != None, within: 900);
            Attend(static () => { });
        }
        Assert.Equal(2, _game.Get<IAdSkipTickets>().TicketCount);
        Assert.Null(_game.Window);
    }

    /// <summary>Each attempt at a lesson comes two clicks farther than the last.</summary>
    [Fact]
    public void A_game_that_ends_in_a_lesson_goes_on_and_gives_its_gifts_once()
    {
        var (lesson, clicks, limit) = (None, 0, 0);
        Play(betweenLessons: Hurry, beforeClick: () =>
        {
            if (lesson != Tutorial.CurrentStep) (lesson, clicks, limit) = (Tutorial.CurrentStep, 0, 1);
            if (clicks++ < limit) return;
            (clicks, limit) = (0, limit + 2);
            _game.Pass(1.1);
            if (limit % 4 == 1) _game.Restart();
            else _game.Kill();
        });

        Assert.Equal(3, _game.Get<IAdSkipTickets>().TicketCount);
    }

    /// <summary>Until the investor has come nothing is done between the lessons; from then on the automatic player plays.</summary>
    private void Play(Action beforeClick, Action? betweenLessons = null)
    {
        while (!Tutorial.IsTutorialStepCompleted(InvestorAndAdTickets))
        {
            if (Tutorial.CurrentStep == None) _game.CloseWindows();
            _game.SkipUntil(() => Tutorial.CurrentStep != None, within: 900);
            Attend(beforeClick);
        }

        var player = new AutoPlayer(_game);
        player.HabitOf<PrestigeHabit>().LastTier = 1;
        player.PlayUntil(() =>
        {
            Attend(beforeClick);
            if (!HasMoved) betweenLessons?.Invoke();
            Attend(beforeClick);
            return HasMoved;
        }, withinMinutes: 180);
        AssertAllIsGivenBack();
    }

    /// <summary>Money, sleep and the next lesson come at once.</summary>
    private void Hurry()
    {
        if (!Tutorial.IsTutorialStepCompleted(TruckCycleSecond)) _game.Get<IBerryTruckController>().SendToSleep();
        else if (!Tutorial.IsTutorialStepCompleted(Managers)) _game.Purse.Money = Math.Max(_game.Purse.Money, 1e5);
        else if (!Tutorial.IsTutorialStepCompleted(OrderLoader)) _game.Get<IOrderLoader>().SendToSleep();
        else (_game.Purse.Money, _game.Purse.Medals) = (1e9, 100);
        _game.Skip(.5);
    }

    /// <summary>Follows lessons until none runs, and does something before each click.</summary>
    private void Attend(Action beforeClick)
    {
        for (int clicks = 0; Tutorial.CurrentStep != None; clicks++)
        {
            Assert.True(clicks < 500, $"{Tutorial.CurrentStep} does not end.");
            _game.Until(() => Pupil.Awaited() is not null || Tutorial.CurrentStep == None, within: 60);
            if (Tutorial.CurrentStep == None) break;
            beforeClick();
            Pupil.Follow(_game);
            if (GameController.ReloadingGame) _game.AwaitScene();
        }
    }

    /// <summary>Under the hand lies a button that nothing of the game covers, and the arrow stands well within the screen.</summary>
    private void AssertPointsAtRealThing()
    {
        if (Pupil.Awaited() is not (Pupil.Hand or Pupil.Arrow) || Pupil.Awaited() is not { } awaited) return;
        _game.Pass(.5);
        var point = Sight.PointOf(_game.Find(awaited));
        if (awaited == Pupil.Arrow)
        {
            Assert.Equal(point, Vector2.Clamp(point, Screen.Size * .15f, Screen.Size * .85f));
            return;
        }
        var widget = _game.Get<TutorialIndicatorsView>().Target!.Object;
        var below = Pointer.HitAll(point).ToArray().First(static hit => hit.GetAbove<PanelHolder>() is not null);
        Assert.True(widget.GetAllBelow<Graphic>().Any(part => part.Object == below), $"{Sight.PathOf(below)} covers {Sight.PathOf(widget)}.");
        AssertHandCoversNoWords(widget);
    }

    private void AssertHandCoversNoWords(SceneObject widget)
    {
        var hand = _game.Get<TutorialIndicatorsView>().Object.GetAllBelow<Image>().Single(static image => image.Sprite == Sprites.Get("sign/hand"));
        var fist = hand.Rect.ToScreen(Vector2.Zero);
        foreach (var label in (_game.Window?.Object ?? widget).GetAllBelow<TextLabel>())
        {
            var (low, high) = label.Seen;
            Assert.False(fist == Vector2.Clamp(fist, low, high), $"The hand at {Sight.PathOf(widget)} covers \"{label.Text}\".");
        }
    }

    private void AssertAllIsGivenBack()
    {
        Assert.All(Opening, step => Assert.True(Tutorial.IsTutorialStepCompleted(step), $"{step}"));
        Assert.False(Tutorial.IsShowingTutorial);
        foreach (string button in (string[])
            [
                nameof(ActivateProductionWindowButton), nameof(ActivateManagersWindowButton), nameof(ActivateWarehousePanelButton),
                nameof(ActivatePrestigeWindowButton),
            ])
        {
            _game.CloseWindows();
            _game.Click(button);
            Assert.NotNull(_game.Window);
        }
    }
}
