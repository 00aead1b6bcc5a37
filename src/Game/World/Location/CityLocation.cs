namespace Velmora.Game;

/// <summary>Where the location of a city lies: the template in its package, for the scenes that need it.</summary>
public sealed record CityLocation(string Bundle, string Template, params IReadOnlyList<string> Scenes)
{
    /// <summary>By the numbers of <see cref="CityEventType"/>.</summary>
    public static IReadOnlyList<CityLocation> All { get; } =
    [
        new("location_main", "Location2_Copy", LoadCanvas.MainSceneName, LoadCanvas.ParkCitySceneName),
        new("location_event_space", "EventSpace_Location", LoadCanvas.EventSpaceSceneName),
        new("location_event_sky", "EventSky_Location", LoadCanvas.EventSkySceneName),
        new("location_event_asia", "EventAsia_Location", LoadCanvas.EventAsiaSceneName),
        new("location_event_water", "EventWater_Location", LoadCanvas.EventWaterSceneName),
    ];
}
