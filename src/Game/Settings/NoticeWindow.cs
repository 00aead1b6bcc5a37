using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells the player what is to be done outside the game, with the path or the address for it.</summary>
[Window]
public sealed partial class NoticeWindow : PanelBase, ILayout
{
    public NoticeWindow() => ReplaceOthers = false;

    /// <summary>Shows a page in the browser; where none answers, its address.</summary>
    public static void Browse(Uri page)
    {
        if (!page.IsAbsoluteUri || !Platform.Device.Open(page))
            ViewHolder.GetView<NoticeWindow>()?.Tell("sign/language", "nobrowser.settings", page.OriginalString);
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        _acceptButton.Clicked.Add(Close);
        _copyButton.Clicked.Add(() =>
        {
            TextInput.WriteClipboard(_address.Text);
            _copied.Say("copied.settings");
        });
    }

    public void Tell(string icon, Phrase message, string address = "")
    {
        _picture.Sprite = Sprites.Get(icon);
        _message.Say(message);
        _address.Text = address;
        _address.Object.Parent!.SetActive(address.Length > 0);
        _copyButton.Object.SetActive(address.Length > 0);
        Activate();
    }
}
