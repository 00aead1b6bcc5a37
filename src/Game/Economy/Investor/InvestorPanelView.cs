using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers the investor's money for an advert.</summary>
[Window]
public sealed partial class InvestorPanelView : RewardOfferWindowBase
{
    private int _maxAdCounter;

    /// <summary>Where a lesson points.</summary>
    public UiRect AcceptButtonRect => AcceptButton.Rect;

    protected override AdInfo Advert => new(AdInfo.AdType.Rewarded, "offer", "investor", "investor");

    public override void Initialize()
    {
        base.Initialize();
        ViewHolder.AddView(this, 0);
    }

    public void SetOfferPrice(string text) => _offerText.Text = text;

    /// <param name="state">Some accepted offers bring a bonus; the way to it takes the place of his greeting.</param>
    public void SetAdCounterActiveState(bool state, int maxAdCounter)
    {
        _maxAdCounter = maxAdCounter;
        _checkboxPanel.Object.SetActive(state);
        _description.Object.SetActive(!state);
        _checkboxes.Init(maxAdCounter);
    }

    public void SetAdCount(int count)
    {
        _checkboxes.UpdateCheckboxes(count);
        _counterText.Say("hard.VIP.investor", Math.Max(_maxAdCounter - count, 1));
    }
}
