namespace Velmora.Game;

/// <summary>Which cities share a saved value.</summary>
public enum SaveType
{
    /// <summary>Every city has its own: the factory and each event city.</summary>
    CityDependent,
    CityIndependent,

    /// <summary>The factory's value, also while the player is in an event city.</summary>
    DefaultCity,
    EventSpaceCity,
    EventSkyCity,
    EventAsiaCity,
    EventWaterCity,
}
