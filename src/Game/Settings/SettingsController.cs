using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs the settings, and writes to the people who help players.</summary>
public sealed class SettingsController : ControllerBase, ISendSupportEmail
{
    [Inject] private IAudioController _audioController = null!;
    [Inject] private IResetProgress _progressResetter = null!;
    [Inject] private ICloudSave _cloudSave = null!;
    [Inject] private IGameSaver _gameSaver = null!;
    [Inject] private IAddCheatTab _cheat = null!;
    [Inject] private ActivateSettingsWindow _activateSettingsWindow = null!;
    [Inject] private SettingsWindow _view = null!;
    [Inject] private ChooseLanguageWindow _languageWindow = null!;
    [Inject] private ProgressResetConfirmationWindow _resetConfirmationWindow = null!;
    [Inject] private NoticeWindow _notice = null!;

    public override void Init()
    {
        base.Init();
        OnLanguageSelected(LocalizationController.CurrentLanguage);
        _languageWindow.SetOnLanguageChangeCallback(OnLanguageSelected);
        _resetConfirmationWindow.SetResetProgressButtonCallback(_progressResetter.ResetPlayerProgress);
        _cheat.RegisterTab(new CheatTab("General", new ButtonCheatItem("DUMP", () => CreateDump(), new Colour(0, 255, 255))));

        _activateSettingsWindow.SetButtonCallback(_view.Activate);
        _view.SetOnOpenCallBack(() => _view.ShowSwitches(music: _audioController.MusicVolume != 0, sounds: _audioController.SoundVolume != 0));
        _view.SetMusicToggleCallback(on => _audioController.MusicVolume = on ? 1 : 0);
        _view.SetSoundsToggleCallback(on => _audioController.SoundVolume = on ? 1 : 0);
        _view.SetSupportButtonCallback(() => OpenSupportEmailForm(isRateUs: false));
        _view.SetPrivacyPolicyButtonCallback(OnPrivacyPolicyClicked);
    }

    public void OpenSupportEmailForm(bool isRateUs)
    {
        string? dump = CreateDump();
        bool opened = Platform.Device.Open(SupportMail.Compose(isRateUs, dump));
        string mailbox = Platform.Keys.SupportMailbox;
        if (dump is null) _notice.Tell("sign/support", "nodump.settings", mailbox);
        else if (opened) _notice.Tell("sign/support", "attach.settings", dump);
        else _notice.Tell("sign/support", Phrase.Of("nomail.settings", mailbox), dump);
    }

    private void OnLanguageSelected(CurrentLanguage language)
    {
        if (language != LocalizationController.CurrentLanguage) LocalizationController.SetCurrentLanguage(language);
        _languageWindow.UpdateCurrentLanguage(language);
    }

    /// <summary>Without a page of the maker's, the game says itself what becomes of the player's data.</summary>
    private void OnPrivacyPolicyClicked()
    {
        if (Platform.PrivacyPolicy is { } page) NoticeWindow.Browse(page);
        else _notice.Tell("sign/lock", "nopolicy.settings");
    }

    private string? CreateDump()
    {
        _gameSaver.SaveAll();
        return SaveDump.Create(_cloudSave);
    }
}
