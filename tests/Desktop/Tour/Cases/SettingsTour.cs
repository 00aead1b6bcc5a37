/*
 * Checks that settings last and that a reset does too. Play turns the music off and looks for that
 * again after the first Quit, then resets the progress and quits once more before it reads the
 * currency panel.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class SettingsTour() : TourCase(
    typeof(SettingsWindow), typeof(ChooseLanguageWindow), typeof(NoticeWindow), typeof(ProgressResetConfirmationWindow))
{
    private const string Settings = nameof(SettingsWindow), Open = nameof(ActivateSettingsWindow);

    protected override GameSetup Setup => new() { Crystals = 777 };

    protected override void Play()
    {
        Assert.Null(Game.Find(nameof(ActivateCheatsWindowButton)));
        Visit<SettingsWindow>(Open);
        Game.Click(Open);
        Visit<NoticeWindow>($"{Settings}/privacy");
        Game.Click($"{Settings}/language");
        LookAt<ChooseLanguageWindow>();
        Close<ChooseLanguageWindow>();
        Game.Click($"{Settings}/music");
        Game.See($"{Settings}/music/off.settings");
        Quit();

        Game.Click(Open);
        Game.See($"{Settings}/music/off.settings");
        Game.Click($"{Settings}/reset");
        LookAt<ProgressResetConfirmationWindow>();
        // The click puts the cursor in the field, so it has to come before the typing.
        Game.Click($"{nameof(ProgressResetConfirmationWindow)}/word");
        Game.Type("DELETE");
        Game.Click($"{nameof(ProgressResetConfirmationWindow)}/confirm");
        Game.SeeNo(Settings);
        Game.AwaitScene();
        Quit();

        // 777 is the crystals of Setup, a number easy to tell from others; if it still showed, the
        // reset would not have lasted.
        Assert.DoesNotContain("777", Game.Texts(nameof(CurrencyPanelView)));
    }
}
