namespace Velmora.Game;

/// <summary>An offer among the boosters at the side of the HUD, whose ring runs down with its time.</summary>
internal sealed class SideEntry
{
    private readonly SideOffersPanel _panel;
    private readonly SideOfferType _type;
    private readonly Countdown _countdown;

    public SideEntry(SideOffersPanel panel, SideOfferType type, Action onClick)
    {
        (_panel, _type) = (panel, type);
        _countdown = Countdown.Short(panel.GetEntry(type).Caption);
        panel.AddOnClickListener(type, onClick);
    }

    /// <param name="end">Null hides it.</param>
    public void Show(GameTimestamp? end)
    {
        _panel.SetOfferEnabled(_type, end is not null);
        _countdown.SetEndTime(end);
    }

    public void ShowRing(GameTimestamp end, float fullSeconds) =>
        _panel.GetEntry(_type).ShowTime(Math.Clamp(GameTime.Now.SecondsUntil(end) / fullSeconds, 0, 1));
}
