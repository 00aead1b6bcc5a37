using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The very first start, where the light is worked out too, on a device with a decimal comma.</summary>
public sealed class NewcomerTour : TourCase
{
    private const string Languages = nameof(ChooseLanguageWindow), Privacy = nameof(PrivacyWindowView);

    protected override GameSetup? Setup => null;

    protected override string Locale => RealGame.LocaleWithDecimalComma;

    protected override void Play()
    {
        Game.Click($"{Languages}/日本語");
        Game.See($"{Languages}/言語");
        Game.Picture("first question");
        Game.Click($"{Languages}/English");
        Game.Click($"{Languages}/OK");
        Game.See(Privacy);
        Game.Picture("privacy");
        Game.Click($"{Privacy}/{nameof(ButtonLook)}");
        Game.AwaitScene();
        Read("factory");
    }
}
