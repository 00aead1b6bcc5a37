namespace Velmora.Game;

/// <summary>The window of an offer that ends; it counts down by itself.</summary>
public abstract class TimedOfferWindow : OfferWindow
{
    private Countdown _countdown = null!;

    public void SetEndTime(GameTimestamp? end) => _countdown.SetEndTime(end);

    protected void CountDownIn(TimerTag tag) => _countdown = Countdown.Worded(tag.Label);
}
