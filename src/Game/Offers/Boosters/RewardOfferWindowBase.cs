using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers something for an advert. The player closes it only with an answer; the back key declines.</summary>
public abstract class RewardOfferWindowBase : PanelBase
{
    private readonly Listeners<AdWatchResult> _onAccept = new();
    private readonly Listeners _onReject = new();

    [field: SceneData] protected RewardAdButton AcceptButton { get; set; } = null!;
    [field: SceneData] protected Button RejectButton { get; set; } = null!;
    [field: SceneData] protected VipClubOfferBanner Banner { get; set; } = null!;

    /// <summary>How the reports call its advert.</summary>
    protected abstract AdInfo Advert { get; }

    public override void Initialize()
    {
        AcceptButton.SetWatchAdListener(Advert, result =>
        {
            if (result != AdWatchResult.NotWatched) Answer(() => _onAccept.Raise(result));
        });
        RejectButton.Clicked.Add(CallReject);
        SetOnCloseCalledCallBack(() => SetButtonsActive(false));
    }

    public override void Activate()
    {
        if (Activated) return;
        base.Activate();
        SetButtonsActive(true);
        ForbidClose(Activated);
    }

    public void Activate(bool hasBanner)
    {
        UpdateBannerState(hasBanner);
        Activate();
    }

    /// <summary>It makes room for a window that opens by itself, such as the greeting; the offer stands.</summary>
    public override void TrueQuietClose(bool skipIntersTrigger)
    {
        ForbidClose(ViewHolder.AdActive);
        base.TrueQuietClose(skipIntersTrigger);
    }

    public override void ProcessBackButtonPressed()
    {
        if (!ViewHolder.AdActive) CallReject();
    }

    public void SetOnAcceptCallback(Action<AdWatchResult> callback) => _onAccept.Add(callback);

    public void SetOnRejectCallback(Action callback) => _onReject.Add(callback);

    public void UpdateBannerState(bool hasBanner) => Banner.SetActive(hasBanner);

    /// <summary>As if the player had pressed the button.</summary>
    public void CallAccept()
    {
        if (Activated) AcceptButton.ActualButton!.Clicked.Raise();
    }

    private void CallReject() => Answer(_onReject.Raise);

    private void Answer(Action tell)
    {
        ForbidClose(false);
        tell();
        Close();
    }

    /// <summary>A window that closes asks for no more adverts.</summary>
    private void SetButtonsActive(bool value) => AcceptButton.Interactable = RejectButton.Interactable = value;
}
