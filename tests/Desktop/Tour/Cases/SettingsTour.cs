using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class SettingsTour() : TourCase(typeof(ChooseLanguageWindow))
{
    protected override void Play() => Visit<ChooseLanguageWindow>(nameof(ActivateSettingsWindow));
}
