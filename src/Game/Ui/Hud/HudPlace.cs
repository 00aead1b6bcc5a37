namespace Velmora.Game;

/// <summary>Where a feature's button stands on the HUD.</summary>
public enum HudPlace
{
    /// <summary>Boosters and savings, in the factory and the park.</summary>
    Left,

    /// <summary>Events, in the factory and the park.</summary>
    Right,

    /// <summary>A row below the money, with room for five offers that last for a while.</summary>
    Offers,
    EventLeft,
    EventRight,

    /// <summary>Above the dock of an event's city, or at the right of it in a wide window, with room for three.</summary>
    EventOffers,
}
