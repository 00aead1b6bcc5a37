namespace Velmora.Game;

/// <summary>The button of an offer on the HUD; below its picture stands the time that is left.</summary>
public abstract class TimedOfferButton : ActivatePanelSimpleButton
{
    private Countdown _countdown = null!;

    public override void Initialize()
    {
        base.Initialize();
        _countdown = Countdown.Short(Caption);
    }

    public void SetEndTime(GameTimestamp? end) => _countdown.SetEndTime(end);
}
