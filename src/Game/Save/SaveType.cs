namespace Velmora.Game;

/// <summary>Which cities share a saved value.</summary>
public enum SaveType
{
    /// <summary>Every city has its own: the factory and each event city.</summary>
    CityDependent,
    CityIndependent,

    /// <summary>That of the factory, wherever the player is.</summary>
    DefaultCity,
    EventSpaceCity,
    EventSkyCity,
    EventAsiaCity,
    EventWaterCity,
}
