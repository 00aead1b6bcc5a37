namespace Velmora.Game;

/// <summary>A label of the loading screen, which translates itself before any scene does.</summary>
public sealed class TextLocalizationComponentAtLoader : TextLocalizationComponent
{
    protected override void OnCreate() { }
}
