using Velmora.Engine;

namespace Velmora.Game;

// Buttons of offers, which look like what they offer.

/// <summary>The offer at the beginning of an event wears the picture of its city.</summary>
public sealed class ActivateEventStartOffer : ActivatePanelSimpleButton
{
    public void Init(CityEventType eventType) => Get<HudTile>()!.Icon.Sprite = Sprites.Get($"event/{eventType.LowerName()}");
}

/// <summary>The set of a building has the colour of its slot and the face of its manager.</summary>
public sealed class ActivateSetEventOfferButton : ActivatePanelSimpleButton
{
    private static readonly Tint[] Grounds = [Tint.Green, Tint.Blue, Tint.Violet, Tint.Teal, Tint.Pink];

    /// <param name="slot">From 1.</param>
    public void SetOffer(int slot, string icon)
    {
        var tile = Get<HudTile>()!;
        tile.Face.Get<Image>()!.Sprite = Sprites.Get($"tile/{Grounds[slot - 1].Name()}");
        tile.Icon.Sprite = Sprites.Get(icon);
        SetVisible(true);
    }
}
