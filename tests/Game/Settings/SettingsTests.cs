/*
 * The settings window is tested from the player's side: switches and language that survive a kill,
 * the reset behind a typed word, and the support and privacy links. Open starts a game and clicks
 * the settings button, so paths under SettingsWindow work at once. The results are read from the
 * game's services, from files in the host's data folder and from the addresses that the local
 * device was asked to open.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class SettingsTests
{
    private const string Settings = nameof(SettingsWindow), Question = nameof(ProgressResetConfirmationWindow);

    private static LocalDevice Device => (LocalDevice)Platform.Device;

    [Fact]
    public void Music_sounds_and_language_stay_as_they_were_set()
    {
        using var game = Open();
        game.Click($"{Settings}/music");
        game.Click($"{Settings}/sounds");
        game.Click($"{Settings}/language");
        game.Click($"{nameof(ChooseLanguageWindow)}/Deutsch");
        game.Click($"{nameof(ChooseLanguageWindow)}/button.accept.UI");
        // The sounds are switched off and on again while the music is switched once, so the two
        // must end up different: 0 and 1, shown in German as "AUS" and "AN".
        game.Click($"{Settings}/sounds");
        // A moment passes before the kill so that the choices can reach the save.
        game.Pass(1);

        game.Kill();
        game.Click(nameof(ActivateSettingsWindow));
        Assert.Equal((0, 1), (game.Get<IAudioController>().MusicVolume, game.Get<IAudioController>().SoundVolume));
        Assert.Equal(["AUS", "AN", "Deutsch"], ((string[])["music", "sounds", "language"]).SelectMany(part => game.Texts($"{Settings}/{part}")));
    }

    [Fact]
    public void Only_the_exact_word_starts_over_and_no_later_sign_in_brings_the_old_game_back()
    {
        using var game = Open(new GameSetup { Tier = 3, Crystals = 777 }.AtStart(SocialController.Init));
        game.Get<ICloudSave>().SaveOnCloud();
        game.Pass(2);
        // Proves that a cloud copy with tier 3 exists. Without it, the check after the restart
        // would show nothing.
        Assert.NotEmpty(Directory.GetFiles(Path.Combine(game.Host.DataFolder, "SavedGames")));
        game.Click($"{Settings}/reset");
        var confirm = game.Find($"{Question}/confirm").Get<Button>()!;
        var field = game.Find($"{Question}/word").Get<InputField>()!;
        // Wrong case, a trailing blank and an empty field each keep the button locked. The empty
        // text comes last, so the word typed next stands alone in the field.
        foreach (string wrong in (string[])["delete", "DELETE ", ""])
        {
            field.Text = wrong;
            Assert.False(confirm.Interactable);
        }
        game.Host.Type("DELETE");
        game.Click(confirm);
        game.Pass(1);
        game.AwaitScene();
        Assert.Equal(1, game.Get<IPrestige>().CurrentTier);

        // The second start gives the cloud copy its chance to return, and neither its tier nor its
        // 777 crystals may come back.
        game.Restart();
        Assert.Equal(1, game.Get<IPrestige>().CurrentTier);
        Assert.NotEqual(777, game.Purse.Crystals);
    }

    [Fact]
    public void The_letter_names_the_dump_and_the_player_is_told_what_the_machine_cannot_do()
    {
        using var game = Open(new GameSetup().AtStart(static () =>
        {
            Platform.Keys = new ServiceKeys { SupportMailbox = "help@velmora.example" };
            Platform.PrivacyPolicy = new Uri("https://velmora.example/privacy");
        }));
        // The device now declines to open addresses but still records them in Opened, so the
        // notice and the address can both be checked.
        Device.Answers = false;
        game.Click($"{Settings}/support");
        string dump = Assert.Single(Directory.GetFiles(Path.Combine(game.Host.DataFolder, "Marlowind")));
        Assert.Matches(@"velmora_save_dump_\d{4}-\d\d-\d\d_\d\d-\d\d-\d\d\.data$", dump);
        Assert.Contains(dump, game.Texts(nameof(NoticeWindow)));
        // The address is escaped for transport, so it is decoded before its subject and line
        // breaks are compared.
        string letter = Uri.UnescapeDataString(Device.Opened[0].AbsoluteUri);
        Assert.StartsWith("mailto:help@velmora.example?subject=Velmora: I need help&body=", letter);
        Assert.Contains($"{dump}\r\n{new string('-', 44)}\r\nDevice-Type: Desktop\r\n", letter);

        Ask("privacy");
        Assert.Contains("https://velmora.example/privacy", game.Texts(nameof(NoticeWindow)));

        Directory.Delete(Path.Combine(game.Host.DataFolder, "Marlowind"), recursive: true);
        // A plain file under the folder's name keeps the dump folder from being created, which
        // makes the dump fail.
        File.WriteAllText(Path.Combine(game.Host.DataFolder, "Marlowind"), "in the way");
        game.ExpectError("No save dump");
        Ask("support");
        game.Find($"{nameof(NoticeWindow)}/nodump.settings");
        // Index 0 is the first letter and 1 the privacy page, so 2 is the second letter: it is
        // still opened when no dump could be written.
        Assert.Equal("mailto", Device.Opened[2].Scheme);

        // Expects a notice on top of the settings, and accepts it first because the button lies
        // beneath.
        void Ask(string button)
        {
            game.Click($"{nameof(NoticeWindow)}/button.accept.UI");
            game.Click($"{Settings}/{button}");
        }
    }

    private static GameDriver Open(GameSetup? setup = null)
    {
        var game = new GameDriver(setup);
        game.Click(nameof(ActivateSettingsWindow));
        return game;
    }
}
