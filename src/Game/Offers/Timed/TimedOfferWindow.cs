namespace Velmora.Game;

/// <summary>The window of an offer that ends; it counts down by itself.</summary>
public abstract class TimedOfferWindow : PanelBase
{
    private Countdown _countdown = null!;

    protected override bool IsOffer => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetEndTime(GameTimestamp? end) => _countdown.SetEndTime(end);

    protected void CountDownIn(TimerTag tag) => _countdown = Countdown.Worded(tag.Label);
}
