using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers the investor's money for an advert. It closes only with an answer.</summary>
public sealed partial class InvestorPanelView : PanelBase
{
    private readonly Listeners<AdWatchResult> _onAccept = new();
    private readonly Listeners _onReject = new();
    private int _maxAdCounter;

    /// <summary>Where a lesson points.</summary>
    public UiRect AcceptButtonRect => _acceptButton.Rect;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _acceptButton.SetWatchAdListener(new AdInfo(AdInfo.AdType.Rewarded, "offer", "investor", "investor"), result =>
        {
            if (result != AdWatchResult.NotWatched) Answer(() => _onAccept.Raise(result));
        });
        _rejectButton.Clicked.Add(Reject);
        SetOnCloseCalledCallBack(() => SetButtonsActive(false));
    }

    public override void Activate()
    {
        if (Activated) return;
        base.Activate();
        SetButtonsActive(true);
        ForbidClose(Activated);
    }

    public override void ProcessBackButtonPressed()
    {
        if (!ViewHolder.AdActive) Reject();
    }

    public void SetOnAcceptCallback(Action<AdWatchResult> callback) => _onAccept.Add(callback);

    public void SetOnRejectCallback(Action callback) => _onReject.Add(callback);

    public void SetOfferPrice(string text) => _offerText.Text = text;

    /// <param name="state">Some accepted offers bring a bonus.</param>
    public void SetAdCounterActiveState(bool state, int maxAdCounter)
    {
        _maxAdCounter = maxAdCounter;
        _counterText.Object.SetActive(state);
        _checkboxes.Object.SetActive(state);
        _checkboxes.Init(maxAdCounter);
    }

    public void SetAdCount(int count)
    {
        _checkboxes.UpdateCheckboxes(count);
        _counterText.Text = LocalizationController.Localize("hard.VIP.investor", _maxAdCounter - count);
    }

    private void Reject() => Answer(_onReject.Raise);

    private void Answer(Action tell)
    {
        ForbidClose(false);
        tell();
        Close();
    }

    /// <summary>A window that closes asks for no more adverts.</summary>
    private void SetButtonsActive(bool value) => _acceptButton.Interactable = _rejectButton.Interactable = value;
}
