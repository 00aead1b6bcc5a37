using System.Reflection;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The containers of one save folder, each made when it is first asked for.</summary>
public sealed class SaveSystem : IDisposable
{
    private readonly string _filesDirectory, _oldFilesDirectory;
    private readonly OrderedDictionary<Type, ISaveContainerControl> _containers = [];
    private readonly WriteBatch _batch = new();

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

    /// <summary>Takes over, once, what earlier versions of the game kept in one database.</summary>
    public static void MigrateFromLiteDbCheck() => LegacySave.TakeOver();

    /// <summary>Puts the files of a pack into a folder: all of them or, when the pack is damaged, none.</summary>
    /// <exception cref="InvalidDataException">The pack is damaged.</exception>
    public static void SaveUnzipAndUnbox(byte[] inputData, string filesDirectory, bool withZip) =>
        CloudPack.Unpack(inputData, filesDirectory, withZip);

    /// <summary>All save files as one piece.</summary>
    public byte[] SaveBoxAndZip() => CloudPack.Pack(_filesDirectory, IsPlayers(_filesDirectory) ? SaveMemory.Files : SaveMemory.None);

    /// <exception cref="NotSupportedException">The type is missing in <see cref="SavedValueTypes"/>, which old and lost files need.</exception>
    public ISaveContainer<T> GetContainer<T>()
    {
        if (_containers.TryGetValue(typeof(T), out var known)) return (ISaveContainer<T>)known;
        if (!SavedValueTypes.All.Contains(typeof(T))) throw new NotSupportedException($"{nameof(SavedValueTypes)} does not list {typeof(T)}.");
        var container = new SaveContainer<T>(StoredTypes.Format.NameOf(typeof(T)), _filesDirectory, _oldFilesDirectory, _batch);
        _containers[typeof(T)] = container;
        return container;
    }

    public void SaveAll()
    {
        foreach (var container in _containers.Values) container.SaveThisContainer();
    }

    /// <summary>However often the work saves a file, it is written once, at the end.</summary>
    public void WriteTogether(Action work) => _batch.Run(work);

    /// <summary>What is saved from now on stays in memory, and ends with the containers.</summary>
    public void StopWriting() => _batch.End();

    /// <summary>Reads also the files that were not needed yet.</summary>
    public void ReadAll()
    {
        var read = typeof(SaveSystem).GetMethod(nameof(GetContainer))!;
        foreach (var type in SavedValueTypes.All.Where(type => new SaveFile(PathOf(type)).Exists))
            read.MakeGenericMethod(type).Invoke(this, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    /// <summary>Forgets all that was ever saved, by whatever scene.</summary>
    public void Wipe()
    {
        ReadAll();
        foreach (var container in _containers.Values) container.Wipe();
    }

    /// <summary>Returns when the disk itself holds the save. The containers go on working.</summary>
    public void Dispose()
    {
        if (IsPlayers(_filesDirectory)) SaveStep.Finish();
    }

    internal string PathOf(Type type) => Path.Combine(_filesDirectory, SaveFileNames.Of(StoredTypes.Format.NameOf(type)).Final);

    internal static bool IsPlayers(string folder) => Host.DataFolder is not null && folder == Folder;

    internal static bool IsSaveFile(string name) => name.EndsWith(SaveFileNames.Ending, StringComparison.Ordinal);

    internal static string InData(string name) => Path.Combine(Host.DataFolder!, name);
}
