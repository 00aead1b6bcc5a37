/*
 * Plays one story over four starts that share a desktop, the player's data and an album: a first
 * day, two returns after some hours, and a start on empty tables. Play makes a new PlayedGame for
 * each start but the last, runs its deeds and demands that quitting brings no complaint. The order
 * matters, as what one start leaves in the data meets the next. FirstDay fills unseen with the
 * windows of the scene, LookAt strikes them off, and the test ends by requiring that none is left.
 */
using System.Numerics;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>Goes through the whole game as a player does, over several starts, and leaves pictures of the way in an <see cref="Album"/>.</summary>
public sealed partial class TourTests : IDisposable
{
    private const string Hud = nameof(BottomPanelHolder), Field = "field 1", Warehouse = "warehouse";

    private static readonly Vector2 Phone = new(540, 960), Tablet = new(720, 960), Wide = new(1280, 720);

    /// <summary>
    /// Holds each of the three sizes above: the widest is 1280 and the highest 960.
    /// </summary>
    private readonly SpareDesktop desktop = new(1300, 1000);
    private readonly PlayersData data = new();
    private readonly Album album = new();
    /// <summary>
    /// Set anew by Play and StartBadly; the helpers act on whichever start is current, so they work
    /// only within one.
    /// </summary>
    private PlayedGame game = null!;

    [TourFact]
    public void A_player_finds_his_way_through_the_game()
    {
        Play(Phone, FirstDay);
        data.StayAway(hours: 3);
        Play(Phone, SecondVisit);
        data.StayAway(hours: 1);
        // The second visit ended in Japanese and spoken keeps that over the starts, so the
        // greeting passes here only if the game has remembered the language too.
        Play(Tablet, () => BeGreeted(Exit.Cross));
        data.ReceiveEmptyTables();
        StartBadly();
        // Checked last, because later starts strike off windows as well: the greeting, the
        // investor and the error panel are looked at only after the first day.
        Assert.True(unseen!.Count == 0, $"The tour does not lead to {string.Join(", ", unseen)}.");
    }

    public void Dispose()
    {
        desktop.Dispose();
        data.Dispose();
    }

    private void Play(Vector2 size, Action deeds)
    {
        using (game = new PlayedGame(desktop, data, album, size))
        {
            deeds();
            // Asked for once the deeds are done; a deed that fails throws before this and is
            // reported itself.
            string complaints = game.Quit();
            Assert.True(complaints.Length == 0, complaints);
        }
    }

    private void FirstDay()
    {
        AnswerFirstQuestions();
        Enter();
        game.Picture("factory");
        // Must come before the first LookAt, which takes windows out of this set and would fail on
        // null.
        unseen = [.. game.Windows];
        LookRound();
        LookAtMoney();
        HirePicker();
        VisitWindows(round: 0);

        // Size and language change between the rounds, so the windows are read in English on the
        // phone, in Japanese on the tablet and in English on the wide screen.
        game.Resize(Tablet);
        Speak(Japanese);
        VisitWindows(round: 1);

        game.Resize(Wide);
        Speak(English);
        VisitWindows(round: 2);
        TapWarehouse();

        game.LeaveAndReturn();
    }

    private void AnswerFirstQuestions()
    {
        const string Privacy = nameof(PrivacyWindowView);
        game.Click($"{Languages}/{Japanese.Name}");
        // The heading has changed before OK is clicked, so a choice must show at once. English is
        // chosen again afterwards, as spoken starts with it.
        game.See($"{Languages}/言語");
        game.Picture("first question");
        game.Click($"{Languages}/{English.Name}");
        game.Click($"{Languages}/OK");
        game.See(Privacy);
        game.Picture("privacy");
        game.Click($"{Privacy}/{nameof(ButtonLook)}");
    }

    private void Enter()
    {
        game.See(nameof(CurrencyPanelView));
        game.SeeNo(nameof(LoadCanvas));
    }

    private void LookRound()
    {
        var (before, way) = (game.See(Field).Middle, new Vector2(150, 100));
        game.Drag(way);
        // The dot product measures the movement along the drag. With (150, 100) the bound is 32500
        // / 2 = 16250, so the field must go more than half the way; sideways drift does not count.
        Assert.True(Vector2.Dot(game.See(Field).Middle - before, way) > way.LengthSquared() / 2, "The ground does not follow the mouse.");
        game.Picture("elsewhere");

        // The distance between two fixed things on the ground grows and shrinks with the zoom,
        // whatever the view is centred on.
        float Span() => Vector2.Distance(game.See(Field).Middle, game.See(Warehouse).Middle);
        float far = Span();
        game.Wheel(game.Whole.Middle, 3);
        float near = Span();
        game.Picture("near");
        game.Wheel(game.Whole.Middle, -3);
        Assert.True(near > far && Span() < near, "The wheel does not zoom.");
    }

    private void LookAtMoney()
    {
        const string Arrow = $"{nameof(CurrenciesDropdown)}/Button", Menu = $"{nameof(CurrenciesDropdown)}/column";
        game.Click(Arrow);
        game.See(Menu);
        game.Picture("money");
        game.Click(Arrow);
        game.SeeNo(Menu);
    }

    /// <summary>Without an income there is nothing to come back for, and no investor.</summary>
    private void HirePicker()
    {
        game.Tap(Field);
        game.Click($"{nameof(BerryGenerationPanelView)}/{nameof(AutoTapSoftMoneyButton)}");
        Close(nameof(BerryGenerationPanelView), Exit.Cross);
    }

    private void TapWarehouse()
    {
        game.Tap(Warehouse);
        game.See(nameof(WarehouseUiView));
        Close(nameof(WarehouseUiView), Exit.Escape);
    }

    private void SecondVisit()
    {
        BeGreeted(Exit.Escape);
        MeetInvestor();
    }

    private void BeGreeted(Exit exit)
    {
        Enter();
        LookAt(nameof(WelcomeDialogView));
        Close(nameof(WelcomeDialogView), exit);
    }

    /// <summary>He wants an answer: a click beside his window is none.</summary>
    private void MeetInvestor()
    {
        const string Window = nameof(InvestorPanelView), Call = $"{nameof(SideOffersPanel)}/{nameof(Booster)}";
        game.SitOut(Call);
        game.Tap("investor");
        LookAt(Window);
        Close(Window, Exit.Escape);
        game.SeeNo(Call);

        Speak(Japanese);
        game.SitOut(Call);
        game.Picture("investor waits");
        game.Click(Call);
        LookAt(Window);
        StaysOpen(Window, () => Leave(Window, Exit.Backdrop));
        game.Click($"{Window}/get.investor");
        game.SeeNo(Window);
        game.SeeNo(Call);
    }

    /// <summary>The one start that must complain: so the silence of all others means something.</summary>
    private void StartBadly()
    {
        const string Window = nameof(ErrorPanel);
        // Not by way of Play, which would fail on the very complaint that is wanted here.
        using (game = new PlayedGame(desktop, data, album, Phone))
        {
            Enter();
            LookAt(Window);
            StaysOpen(Window, () => Leave(Window, Exit.Escape));
            StaysOpen(Window, () => Leave(Window, Exit.Backdrop));
            game.Click($"{Window}/{nameof(ButtonLook)}");
            game.SeeNo(Window);
            Assert.Contains(nameof(Exception), game.Quit(), StringComparison.Ordinal);
        }
    }
}
