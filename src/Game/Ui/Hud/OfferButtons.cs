using Velmora.Engine;

namespace Velmora.Game;

// Buttons of offers, which look like what they offer or say how long they last.

/// <summary>The offer at the beginning of an event wears the picture of its city.</summary>
public sealed class ActivateEventStartOffer : ActivatePanelSimpleButton
{
    public void Init(CityEventType eventType) => Get<HudTile>()!.Icon.Sprite = Sprites.Get($"event/{eventType.ToString().ToLowerInvariant()}");
}

/// <summary>A set of offers of which each has a colour.</summary>
public sealed class ActivateSetEventOfferButton : ActivatePanelSimpleButton
{
    private static readonly Tint[] Grounds = [Tint.White, Tint.Green, Tint.Blue, Tint.Violet, Tint.Yellow];

    public void SetOffer(int index)
    {
        if ((uint)index < Grounds.Length) Get<HudTile>()!.Face.Get<Image>()!.Sprite = Sprites.Get(index == 0 ? "hud/tile.small" : $"tile/{Grounds[index].Name()}");
        SetVisible(true);
    }
}

/// <summary>An offer that lasts for some days.</summary>
public sealed class ActivateLegendaryEventOfferButton : ActivatePanelSimpleButton
{
    public void SetTimerText(long seconds) => Caption.Say(Phrase.Plain("<sprite=0> {0}", Phrase.Time(seconds, units: 4)));

    public override void Initialize()
    {
        base.Initialize();
        Caption.Sheet = "timer";
        Caption.PictureSize = 1;
    }
}
