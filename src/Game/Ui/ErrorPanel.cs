namespace Velmora.Game;

/// <summary>Tells the player that something went wrong. Only its own button closes it.</summary>
public sealed partial class ErrorPanel : PanelBase, ILayout
{
    private const string Retry = "button.retry.UI", Accept = "button.accept.UI";

    private static readonly (string Text, string Button)[] Keys =
    [
        ("popup.nointernet.UI", Retry),
        ("popup.norewardedforwatch.UI", Accept),
        ("popup.slowconnection.UI", Retry),
        ("popup.loaderror.UI", Accept),
    ];

    private ErrorType _current;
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
        LocalizationController.LocalizeOnDataLoaded(UpdateLoc);
    }

    public void ActivateWithType(ErrorType type)
    {
        Log.EmptyTraceLog($"Called error with type: {type}");
        _current = type;
        UpdateLoc();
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

    private void UpdateLoc()
    {
        var (text, button) = Keys[(int)_current];
        _content.Text = LocalizationController.Localize(text);
        _acceptButton.Get<ButtonLook>()!.Label.Text = LocalizationController.Localize(button);
    }
}
