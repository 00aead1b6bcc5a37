using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes a button open the page about the player's data. Without such a page it is hidden.</summary>
public sealed class PrivacyBtn : Component
{
    protected override void OnCreate()
    {
        if (Platform.PrivacyPolicy is { } page) Get<Button>()!.Clicked.Add(() => Platform.Device.Open(page));
        else Object.SetActive(false);
    }
}
