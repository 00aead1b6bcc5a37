namespace Velmora.Game;

/// <summary>The save of the player, as the controllers of a scene see it.</summary>
public interface IDataBase
{
    /// <summary>None in the factory.</summary>
    CityEventType CurrentCityEvent { get; }

    ISaveContainer<T> GetContainer<T>();

    /// <summary>Hands itself to every controller that saves.</summary>
    void SpreadDataBase();

    /// <inheritdoc cref="SaveSystem.Wipe"/>
    void Wipe();

    /// <summary>Has the disk itself hold everything soon after this frame, and returns at once.</summary>
    void Flush();

    T GetValue<T>(string key, T defaultValue, SaveType saveType);
}
