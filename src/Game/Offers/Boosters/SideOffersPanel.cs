using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The boosters at the side of the location, in the order in which they take their places: first those that run, then the newest offer.
/// </summary>
public sealed partial class SideOffersPanel : Component, ILayout, IHudPart
{
    private readonly List<SideOfferEntry> _entries = [];

    /// <summary>Those that run, the latest first.</summary>
    private readonly List<SideOfferEntry> _onTop = [];

    public Booster GetEntry(SideOfferType type) => EntryOf(type).View;

    public void AddOnClickListener(SideOfferType type, Action listener) => GetEntry(type).Button.Clicked.Add(() =>
    {
        if (EntryOf(type) is { Enabled: true, IsRunning: false }) listener();
    });

    /// <summary>The offers of the shop stay below the boosters.</summary>
    public void SetOfferEnabled(SideOfferType type, bool enabled)
    {
        var entry = EntryOf(type);
        if (entry.Enabled == enabled) return;
        entry.SetEnabled(enabled);
        if (!enabled) return;
        if (type < SideOfferType.SpecialOffer) entry.View.Object.SiblingIndex = 0;
        else entry.View.Object.PlaceLast();
        PinRunning();
    }

    public void SetActivatedStatus(SideOfferType type, bool isRunning)
    {
        var entry = EntryOf(type);
        entry.SetActivatedState(isRunning);
        if (!isRunning) _onTop.Remove(entry);
        else if (!_onTop.Contains(entry)) _onTop.Insert(0, entry);
        PinRunning();
    }

    /// <summary>The ring shows so many seconds of so many.</summary>
    public void ProcessActiveRewardTimer(SideOfferType type, float value, float maxValue) => EntryOf(type).ShowTime(value, maxValue);

    public void SetInteractable(bool value)
    {
        foreach (var entry in _entries) entry.View.Button.Interactable = value;
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    private SideOfferEntry EntryOf(SideOfferType type) => _entries[(int)type];

    private void PinRunning()
    {
        foreach (var entry in _onTop) entry.View.Object.SiblingIndex = 0;
    }
}
