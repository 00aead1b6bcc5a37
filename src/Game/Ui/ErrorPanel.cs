/*
 * Shows one dialog for several kinds of error. ActivateWithType fills in the look of the type,
 * locks the panel and opens it. Close then does nothing until ForceClose, which the button calls,
 * has set _canClose. Initialize has to run first, or a click on the button closes nothing.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells the player that something went wrong. Only its own button closes it.</summary>
[Window]
public sealed partial class ErrorPanel : PanelBase, ILayout
{
    private const string Retry = "button.retry.UI", Accept = "button.accept.UI";

    /// <summary>
    /// Indexed by the number of the ErrorType, so the rows must keep the order of its members:
    /// SaveFailed is 4 and takes the fifth row, with the lock. A type without a row makes Show
    /// throw.
    /// </summary>
    private static readonly (string Picture, string Text, string Button)[] Looks =
    [
        ("sign/wifi", "popup.nointernet.UI", Retry),
        ("sign/screen", "popup.norewardedforwatch.UI", Accept),
        ("reward/timeskip", "popup.slowconnection.UI", Retry),
        ("sign/workshop", "popup.loaderror.UI", Accept),
        ("sign/lock", "popup.savefailed.UI", Accept),
        ("sign/workshop", "popup.progresslost.UI", Accept),
    ];

    private bool _canClose;

    public ErrorPanel() => ReplaceOthers = false;

    protected override bool StaysUnderOthers => true;

    public enum ErrorType
    {
        NoNetwork,
        NoAd,
        AdLoadingTooSlow,

        /// <summary>Part of the game could not start.</summary>
        ErrorOnLoading,
        SaveFailed,

        /// <summary>A save file and its backup are damaged, and the cloud has no copy.</summary>
        ProgressLost,
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _acceptButton.Clicked.Add(ForceClose);
    }

    public void ActivateWithType(ErrorType type)
    {
        Log.EmptyTraceLog($"Called error with type: {type}");
        Show(type);
        // Locks the panel anew, because ForceClose leaves this true after the last error.
        _canClose = false;
        Activate();
    }

    public override void Close(bool replaced, bool mute, bool skipIntersTrigger)
    {
        if (_canClose) CloseImplementation(replaced, mute, skipIntersTrigger);
    }

    public void ForceClose()
    {
        _canClose = true;
        Close(false, false, false);
    }

    private void Show(ErrorType type)
    {
        var (picture, text, button) = Looks[(int)type];
        _picture.Sprite = Sprites.Get(picture);
        _content.Say(text);
        _acceptButton.Say(button);
    }
}
