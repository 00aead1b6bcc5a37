using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Music, sounds and language, help, privacy, and starting over.</summary>
[Window]
public sealed partial class SettingsWindow : PanelBase, ILayout
{
    private const string MusicIcon = "sign/music", SoundsIcon = "sign/sound", MutedIcon = "sign/muted";

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _musicToggle.Changed.Add(OnSwitched);
        _soundsToggle.Changed.Add(OnSwitched);
        _languageButton.Clicked.Add(static () => ViewHolder.GetView<ChooseLanguageWindow>()?.Activate());
        _resetProgressButton.Clicked.Add(static () => ViewHolder.GetView<ProgressResetConfirmationWindow>()?.Activate());
    }

    public void ShowSwitches(bool music, bool sounds)
    {
        _musicToggle.SetSilently(music);
        _soundsToggle.SetSilently(sounds);
        ShowIcons();
    }

    public void SetMusicToggleCallback(Action<bool> callback) => _musicToggle.Changed.Add(callback);

    public void SetSoundsToggleCallback(Action<bool> callback) => _soundsToggle.Changed.Add(callback);

    public void SetSupportButtonCallback(Action callback) => _supportButton.Clicked.Add(callback);

    public void SetPrivacyPolicyButtonCallback(Action callback) => _privacyButton.Clicked.Add(callback);

    private void OnSwitched(bool on)
    {
        AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
        ShowIcons();
    }

    private void ShowIcons()
    {
        _musicIcon.Sprite = Sprites.Get(_musicToggle.IsOn ? MusicIcon : MutedIcon);
        _soundsIcon.Sprite = Sprites.Get(_soundsToggle.IsOn ? SoundsIcon : MutedIcon);
    }
}
