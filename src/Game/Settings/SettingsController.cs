namespace Velmora.Game;

/// <summary>Shows the settings, and writes to the people who help players.</summary>
[Pending]
public sealed class SettingsController : ControllerBase, ISendSupportEmail
{
    public void OpenEmailFormImpl(bool isRateUs) { }
}
