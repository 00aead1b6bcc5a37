using System.Numerics;
using System.Text.RegularExpressions;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The ways into the windows and out of them, and what must hold in each.</summary>
public sealed partial class TourTests
{
    private const string Languages = nameof(ChooseLanguageWindow), Production = nameof(ActivateProductionWindowButton);

    private static readonly Language English = new("English", Foreign: new(@"[\p{IsHiragana}\p{IsKatakana}\p{IsCJKUnifiedIdeographs}]"));
    private static readonly Language Japanese = new("日本語", Foreign: new("[a-z]{3}"));

    /// <summary>The windows that a player opens whenever he likes.</summary>
    private static readonly (string Window, Action<PlayedGame> Open)[] Ways =
    [
        (nameof(ShopWindow), By(nameof(ActivateShopWindowButton))),
        (nameof(ManagersWindow), By(nameof(ActivateManagersWindowButton))),
        (nameof(EquipmentWindow), By(Production, nameof(ActivateManufactureTabButton))),
        (nameof(TransportingWindow), By(Production, nameof(ActivateTransportTabButton))),
        (nameof(StatisticsView), By(Production, nameof(ActivateStatisticsWindowButton))),
        (nameof(WarehouseUiView), By(nameof(ActivateWarehousePanelButton))),
        (nameof(PrestigeWindow), By(nameof(ActivatePrestigeWindowButton))),
        (Languages, By(nameof(ActivateSettingsWindow))),
        (nameof(BerryGenerationPanelView), game => game.Tap(Field)),
    ];

    /// <summary>Windows of the scene that the tour has yet to look at.</summary>
    private HashSet<string>? unseen;
    private Language spoken = English;

    private enum Exit
    {
        Cross,
        Backdrop,
        Escape,
    }

    /// <param name="Foreign">Finds what is left of the other one.</param>
    private sealed record Language(string Name, Regex Foreign);

    private static Action<PlayedGame> By(params string[] buttons) => game => Array.ForEach(buttons, game.Click);

    private void Speak(Language language)
    {
        game.Click(nameof(ActivateSettingsWindow));
        game.Click($"{Languages}/{language.Name}");
        game.Click($"{Languages}/button.accept.UI");
        game.SeeNo(Languages);
        spoken = language;
        game.See(Hud);
        Read("factory");
    }

    /// <summary>In three rounds every window is left by every exit.</summary>
    private void VisitWindows(int round)
    {
        var exits = Enum.GetValues<Exit>();
        foreach (var (number, (window, open)) in Ways.Index())
        {
            open(game);
            LookAt(window);
            if (round == 0) Scroll(window);
            Close(window, exits[(number + round) % exits.Length]);
        }
    }

    /// <summary>It lies within the game's window, and a click on its frame does not reach the backdrop.</summary>
    private void LookAt(string window)
    {
        game.See(window);
        var frame = game.Find($"{window}/{nameof(WindowFrame)}");
        Read(window);
        bool isNew = unseen!.Remove(window);
        if (frame is not { } box) return;
        Assert.True(game.Whole.Contains(box), $"{window} reaches out of the game's window.");
        if (isNew) StaysOpen(window, () => game.Click(new Vector2(box.Low.X + 3, box.Middle.Y)));
    }

    /// <summary>Only the choice of languages may speak another one.</summary>
    private void Read(string place)
    {
        game.Picture($"{place} {game.Whole.Size.X}x{game.Whole.Size.Y}");
        if (place == Languages) return;
        string[] wrong = [.. game.Texts.Where(text => spoken.Foreign.IsMatch(Tag().Replace(text, "")) || text.Contains('{'))];
        Assert.True(wrong.Length == 0, $"{place} in {spoken.Name} shows: {string.Join(" | ", wrong)}");
    }

    /// <summary>Looks further down a list that is longer than its window.</summary>
    private void Scroll(string window)
    {
        string list = $"{window}/ScrollView", rows = $"{list}/column";
        if (game.Find(list) is not { } view || game.See(rows) is var before && before.High.Y <= view.High.Y) return;
        game.Wheel(view.Middle, -3);
        Assert.True(game.See(rows).Low.Y < before.Low.Y, $"The wheel does not move the list of {window}.");
        Read($"{window} below");
    }

    private void Close(string window, Exit exit)
    {
        Leave(window, exit);
        game.SeeNo(window);
        game.See(Hud);
    }

    private void Leave(string window, Exit exit)
    {
        if (exit == Exit.Cross) game.Click($"{window}/WindowCloser");
        else if (exit == Exit.Backdrop) game.Click(new Vector2(3, game.Whole.Middle.Y));
        else game.PressEscape();
    }

    private void StaysOpen(string window, Action deed)
    {
        var before = game.See(window);
        deed();
        Assert.True(game.See(window) == before, $"{window} has moved.");
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();
}
