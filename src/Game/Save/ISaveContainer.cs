namespace Velmora.Game;

/// <summary>All saved values of one type, by key.</summary>
public interface ISaveContainer<T>
{
    T GetValue(string key);

    bool Exist(string key);

    /// <summary>In memory; the next writing takes it along.</summary>
    void SetValue(string key, T value);

    /// <summary>In memory; a key that is new is written at once.</summary>
    void SetNewValue(string key, T value);

    void SaveThisContainer();
}

/// <summary>A container of any value type, for saving or wiping all of them.</summary>
public interface ISaveContainerControl
{
    void SaveThisContainer();

    /// <summary>Forgets all values, and writes that.</summary>
    void Wipe();
}
