namespace Velmora.Game;

/// <summary>The colours of the kit's parts. On buttons they have a meaning, which never changes with the place.</summary>
public enum Tint
{
    /// <summary>The plain look. Buttons: later, cancel, refresh.</summary>
    White,

    /// <summary>Go, soft and park prices, real money.</summary>
    Green,

    /// <summary>Claim, free, medals. Cards: the next best buy.</summary>
    Yellow,

    /// <summary>Crystals, OK.</summary>
    Blue,

    /// <summary>Rewarded adverts, advert tickets, VIP.</summary>
    Violet,

    /// <summary>Hire.</summary>
    Pink,

    /// <summary>Use.</summary>
    Teal,

    /// <summary>Delete. Bars: full.</summary>
    Red,

    /// <summary>Nothing to do here now. Cards: locked.</summary>
    Grey,
}
