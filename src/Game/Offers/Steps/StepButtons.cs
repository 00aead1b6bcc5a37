using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The button of a step: free, for an advert or for real money. A step that is not yet due has a lock, one that is taken a tick.</summary>
public sealed class StepButtons : Component
{
    private DefaultButton _free = null!;
    private RewardAdButton _advert = null!;
    private RealMoneyButton _price = null!;
    private Image _lock = null!, _tick = null!;
    private Sign _attention = null!;
    private int _number;

    /// <summary>Hears the number of a step that was free or whose advert was watched. One for real money goes through the shop.</summary>
    public Listeners<int> Taken { get; } = new();

    public static StepButtons In(Area area, ButtonSize size)
    {
        var buttons = area.Object.Add<StepButtons>();
        var free = area.Button("offer.free", Tint.Yellow, size: size).Inset().Named("free");
        buttons._free = free.Object.Add(new DefaultButton { ActualButton = free });
        buttons._free.onClick.Add(() => buttons.Taken.Raise(buttons._number));
        buttons._attention = free.Badge();
        buttons._advert = area.RewardAd("offer.take", size).Inset().Named("advert");
        buttons._price = area.Price<RealMoneyButton>(size).Inset().Named("buy");
        buttons._lock = area.Padlock().At(-8, -48, from: Corner.TopRight); // clear of the price
        buttons._tick = area.RaisedIcon("sign/tick", 92).At(0, 0, from: Corner.Middle);
        return buttons;
    }

    public void Show(OfferStep step, StepState state)
    {
        _number = step.Number;
        if (step.Cost == StepCosts.Real) _price.SetOfferId(step.OfferId);
        foreach (var (button, cost) in (ReadOnlySpan<(BaseButton, string)>)
        [
            (_free, StepCosts.Free), (_advert, StepCosts.Advert), (_price, StepCosts.Real),
        ])
        {
            button.Object.SetActive(cost == step.Cost && state != StepState.Done);
            button.Interactable = state == StepState.Current;
        }
        _attention.Object.SetActive(state == StepState.Current);
        _lock.Object.SetActive(state == StepState.Ahead);
        _tick.Object.SetActive(state == StepState.Done);
    }

    public void SetAdvert(AdInfo info) => _advert.SetWatchAdListener(info, result =>
    {
        if (result != AdWatchResult.NotWatched) Taken.Raise(_number);
    });
}
