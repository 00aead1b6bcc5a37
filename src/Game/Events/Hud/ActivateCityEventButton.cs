/*
 * Shows one event city on a button of the HUD. SetEventType chooses the city, SetRemainingTime
 * then keeps the caption current, and Reset hides the button; while EventType is None, the latter
 * two do nothing.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads to the city whose event comes next or runs, and calls the player when its rewards wait.</summary>
public sealed class ActivateCityEventButton : ButtonWithAttentionSticker, ICityEventButton
{
    public CityEventType EventType { get; private set; }

    public override void Initialize()
    {
        base.Initialize();
        RegularAnimatorCheck(() => IsShowing);
    }

    public void SetEventType(CityEventType eventType)
    {
        EventType = eventType;
        Get<HudTile>()!.Icon.Sprite = Sprites.Get(CityLook.IconOf(eventType));
        SetVisible(true);
    }

    public void SetRemainingTime(Phrase text)
    {
        if (EventType == CityEventType.None) return;
        SetVisible(true);
        // An empty phrase means that there is no time left to show, so the caption turns to
        // collecting and the sticker appears.
        Caption.Say(text.IsEmpty ? "button.collect" : text);
        ShowSticker(text.IsEmpty);
    }

    public void Reset()
    {
        if (EventType == CityEventType.None) return;
        EventType = CityEventType.None;
        SetVisible(false);
    }
}
