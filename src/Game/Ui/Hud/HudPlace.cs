namespace Velmora.Game;

/// <summary>Where a feature's button stands on the HUD.</summary>
public enum HudPlace
{
    /// <summary>Boosters and savings, in the factory and the park.</summary>
    Left,

    /// <summary>Events and offers, in the factory and the park.</summary>
    Right,
    EventLeft,
    EventRight,

    /// <summary>Above the dock of an event's city.</summary>
    EventOffers,
}
