namespace Velmora.Game;

/// <summary>Shows the settings, and writes to the people who help players.</summary>
[Pending]
public sealed class SettingsController : ControllerBase, ISendSupportEmail
{
    [Inject] private ActivateSettingsWindow? _activateButton = null;
    [Inject] private ChooseLanguageWindow? _languages = null;

    public override void Init()
    {
        base.Init();
        _activateButton?.SetButtonCallback(() => _languages?.Activate());
        _languages?.SetOnLanguageChangeCallback(language =>
        {
            LocalizationController.SetCurrentLanguage(language);
            _languages.UpdateCurrentLanguage(language);
        });
        _languages?.UpdateCurrentLanguage(LocalizationController.CurrentLanguage);
    }

    public void OpenEmailFormImpl(bool isRateUs) { }
}
