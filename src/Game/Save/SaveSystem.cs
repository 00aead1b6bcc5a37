using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The containers of one save folder, each made when it is first asked for.</summary>
public sealed partial class SaveSystem : IDisposable
{
    private readonly string _filesDirectory, _oldFilesDirectory;
    private readonly OrderedDictionary<Type, ISaveContainerControl> _containers = [];

    public SaveSystem(string filesDirectory, string oldFilesDirectory)
    {
        (_filesDirectory, _oldFilesDirectory) = (filesDirectory, oldFilesDirectory);
        SaveStaging.Finish(filesDirectory);
    }

    /// <summary>The player's own.</summary>
    public SaveSystem() : this(Folder, InData("Save"))
    {
    }

    /// <summary>Where the player's save lies.</summary>
    public static string Folder => InData("ZarovUrev");

    /// <exception cref="NotSupportedException">For times that cannot be unset; they would need a file of their own.</exception>
    public ISaveContainer<T> GetContainer<T>()
    {
        if (_containers.TryGetValue(typeof(T), out var known)) return (ISaveContainer<T>)known;
        if (typeof(T) == typeof(GameTimestamp)) throw new NotSupportedException("A saved time may be unset: save a GameTimestamp?.");
        var container = new SaveContainer<T>(StoredTypes.Format.NameOf(typeof(T)), _filesDirectory, _oldFilesDirectory);
        _containers[typeof(T)] = container;
        return container;
    }

    public void SaveAll()
    {
        foreach (var container in _containers.Values) container.SaveThisContainer();
    }

    /// <summary>Forgets what lies in all containers. Types that nobody has asked for keep their files.</summary>
    public void Wipe()
    {
        foreach (var container in _containers.Values) container.Wipe();
    }

    /// <summary>Waits for the disk. The containers go on working.</summary>
    public void Dispose() => SaveFlusher.Flush();

    private static string InData(string name) => Path.Combine(Host.DataFolder!, name);
}
