namespace Velmora.Game;

/// <summary>The city of a scene; none is the factory. Keys of saved values are made from these names.</summary>
public enum CityEventType
{
    None,
    Space,
    Sky,
    Asia,
    Water,
}

/// <summary>Words for cities.</summary>
public static class CityEventNames
{
    /// <summary>As keys, ids and reports have it: "space".</summary>
    public static string LowerName(this CityEventType city) => $"{city}".ToLowerInvariant();

    /// <summary>The id that something of the factory has in this city: "syrup1.space".</summary>
    public static string IdOf(this CityEventType city, string factoryId) =>
        city == CityEventType.None ? factoryId : $"{factoryId}.{city.LowerName()}";

    /// <summary>What a model, picture or sound of the factory is called as this city has it: "people/worker@space".</summary>
    public static string LookOf(this CityEventType city, string name) => city == CityEventType.None ? name : $"{name}@{city.LowerName()}";
}
