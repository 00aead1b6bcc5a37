using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Makes a button open the page about the player's data, or say its address where no browser answers. Without a page it is hidden.</summary>
public sealed class PrivacyBtn : Component
{
    protected override void OnCreate()
    {
        if (Platform.PrivacyPolicy is { } page) Get<Button>()!.Clicked.Add(() => Open(page));
        else Object.SetActive(false);
    }

    private void Open(Uri page)
    {
        if (!Platform.Device.Open(page)) Object.GetBelow<TextLabel>()!.Text = page.AbsoluteUri;
    }
}
