namespace Velmora.Game;

/// <summary>
/// One value of the player's progress. It is read when it is bound, and written by <see cref="Save()"/>: then its file holds it. A new key
/// is written at once, with its default; one that holds nothing gets it, too. A kill in the middle of a frame takes back all that this frame
/// has saved (<see cref="SaveStep"/>).
/// </summary>
public sealed class DbValue<T> : ISavable
{
    private readonly ISaveContainer<T> _container;
    private readonly string _name, _key;

    public DbValue(IDataBase db, string key, T defaultValue, SaveType saveType) : this(db, key, DbValue.SuffixOf(saveType, db), defaultValue)
    {
    }

    /// <summary>The value of an event city, wherever the player is.</summary>
    public DbValue(IDataBase db, string key, T defaultValue, CityEventType eventType) : this(db, key, DbValue.GetAddId(eventType), defaultValue)
    {
    }

    private DbValue(IDataBase db, string name, string suffix, T defaultValue)
    {
        _container = db.GetContainer<T>();
        (_name, _key) = (name, name + suffix);
        if (!_container.Exist(_key)) _container.SetNewValue(_key, defaultValue);
        else if (_container.GetValue(_key) is null) _container.SetValue(_key, defaultValue);
        Value = _container.GetValue(_key);
    }

    /// <summary>May be changed at will; only saving it counts.</summary>
    public T Value { get; set; }

    public void Save()
    {
        _container.SetValue(_key, Value);
        _container.SaveThisContainer();
    }

    public void Save(T value)
    {
        Value = value;
        Save();
    }

    /// <summary>Saves what the city of an event begins with, wherever the player is. Values that are bound there already stay as they are.</summary>
    public void SaveIn(CityEventType city, T value)
    {
        _container.SetValue(_name + DbValue.GetAddId(city), value);
        _container.SaveThisContainer();
    }

    /// <summary>The file gets the value in one write with the next one of its type that is saved: both arrive, or neither.</summary>
    public void SaveWithNext(T value) => _container.SetValue(_key, Value = value);

    /// <summary>Saves zero, false or null, whatever the default was.</summary>
    public void Reset() => Save(default!);
}

/// <summary>What the keys of cities end in.</summary>
public static class DbValue
{
    /// <summary>The suffix of the current city; empty in the factory.</summary>
    public static string GetAddId(IDataBase db) => db.CurrentCityEvent == CityEventType.None ? "" : GetAddId(db.CurrentCityEvent);

    public static string GetAddId(CityEventType eventType) => $"_{eventType}";

    internal static string SuffixOf(SaveType saveType, IDataBase db) => saveType switch
    {
        SaveType.CityDependent => GetAddId(db),
        SaveType.CityIndependent or SaveType.DefaultCity => "",
        SaveType.EventSpaceCity => GetAddId(CityEventType.Space),
        SaveType.EventSkyCity => GetAddId(CityEventType.Sky),
        SaveType.EventAsiaCity => GetAddId(CityEventType.Asia),
        SaveType.EventWaterCity => GetAddId(CityEventType.Water),
        _ => throw new ArgumentOutOfRangeException(nameof(saveType), saveType, null),
    };
}
