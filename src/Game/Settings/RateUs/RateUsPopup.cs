namespace Velmora.Game;

/// <summary>Asks whether the player likes the game, and who does not, why. Only its own buttons close it.</summary>
[Window]
public sealed partial class RateUsPopup : PanelBase, ILayout
{
    private Action<bool?>? _onButtonClicked;
    private Action? _onTellUs;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        SetOnOpenCallBack(() => SetActiveSadWindow(false));
        _likeButton.Clicked.Add(() => Leave(() => _onButtonClicked?.Invoke(true)));
        _tellUsButton.Clicked.Add(() => Leave(_onTellUs));
        foreach (var reject in _rejectButtons) reject.Clicked.Add(() => Leave(() => _onButtonClicked?.Invoke(null)));
        _dislikeButton.Clicked.Add(() =>
        {
            _onButtonClicked?.Invoke(false);
            SetActiveSadWindow(true);
        });
    }

    public void Ask()
    {
        ForbidClose(true);
        Activate();
    }

    /// <summary>It makes room for a window that opens by itself, such as the greeting.</summary>
    public override void TrueQuietClose(bool skipIntersTrigger)
    {
        ForbidClose(false);
        base.TrueQuietClose(skipIntersTrigger);
    }

    public void SetActiveSadWindow(bool sad)
    {
        _reviewWindow.Object.SetActive(!sad);
        _sadWindow.Object.SetActive(sad);
    }

    /// <param name="callback">Hears whether the player likes the game; null when the question is put off.</param>
    public void SetAcceptCallback(Action<bool?> callback) => _onButtonClicked = callback;

    public void SetTellUsCallback(Action callback) => _onTellUs = callback;

    private void Leave(Action? then)
    {
        ForbidClose(false);
        Close();
        then?.Invoke();
    }
}
