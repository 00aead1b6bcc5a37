namespace Velmora.Game;

/// <summary>Tells the player that something went wrong. Only its own button closes it.</summary>
public sealed partial class ErrorPanel : PanelBase, ILayout
{
    private static readonly (string Text, string Button)[] Keys =
    [
        ("popup.nointernet.UI", "button.retry.UI"),
        ("popup.norewardedforwatch.UI", "button.accept.UI"),
        ("popup.slowconnection.UI", "button.retry.UI"),
        ("popup.loaderror.UI", "button.accept.UI"),
    ];

    private bool _canClose;

    public enum ErrorType
    {
        NoNetwork,
        NoAd,
        AdLoadingTooSlow,

        /// <summary>Part of the game could not start.</summary>
        ErrorOnLoading,
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _acceptButton.Clicked.Add(ForceClose);
    }

    public void ActivateWithType(ErrorType type)
    {
        Log.EmptyTraceLog($"Called error with type: {type}");
        _content.Text = LocalizationController.Localize(Keys[(int)type].Text);
        _acceptButton.Get<ButtonLook>()!.Label.Text = LocalizationController.Localize(Keys[(int)type].Button);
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
}
