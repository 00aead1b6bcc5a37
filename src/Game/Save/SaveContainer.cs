using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All saved values of one type, whichever controller and city they belong to, and the file that holds them.</summary>
public sealed class SaveContainer<T> : ISaveContainerControl, ISaveContainer<T>
{
    private const string BalancePrefix = "currency.";

    /// <summary>Values of this type change only through <see cref="SetValue"/>, so an unchanged container need not be written.</summary>
    private static readonly bool Fixed = typeof(T).IsPrimitive || typeof(T).IsEnum || typeof(T) == typeof(string);

    private readonly SaveFile _file;
    private readonly WriteBatch _batch;
    private Dictionary<string, T> _saveDict;
    private bool _changed;
    private int _size;

    internal SaveContainer(string collectionName, string filesDirectory, string oldFilesDirectory, WriteBatch batch)
    {
        _batch = batch;
        _file = new SaveFile(FindFile(SaveFileNames.Of(collectionName), filesDirectory, oldFilesDirectory));
        _saveDict = _file.Read(ReadValues) ?? [];
    }

    public T GetValue(string key) => _saveDict[key];

    public bool Exist(string key) => _saveDict.ContainsKey(key);

    public void SetValue(string key, T value)
    {
        _changed |= !Fixed || !_saveDict.TryGetValue(key, out var old) || !EqualityComparer<T>.Default.Equals(old, value);
        _saveDict[key] = value;
    }

    public void SetNewValue(string key, T value)
    {
        bool isNew = !Exist(key);
        SetValue(key, value);
        if (isNew) SaveThisContainer();
    }

    public void SaveThisContainer()
    {
        if ((Fixed && !_changed) || _batch.Defers(this)) return;
        try
        {
            Write();
            _changed = false;
        }
        catch (Exception error)
        {
            Journal.Error($"ERROR ON SAVE: {error}");
            Platform.CrashReporting.Report($"Error on Save {StoredTypes.Format.NameOf(typeof(T))}", error);
        }
    }

    public void Wipe()
    {
        _saveDict = [];
        _changed = true;
        SaveThisContainer();
    }

    /// <summary>What makes no sense is left out, so that the default takes its place.</summary>
    /// <exception cref="InvalidDataException">The content is damaged; a balance that is no finite number counts as that.</exception>
    private static Dictionary<string, T> ReadValues(byte[] content)
    {
        var values = StoredTypes.Format.ReadSaved<Dictionary<string, T>>(content);
        foreach (var (key, value) in values)
            if (!MakesSense(value))
            {
                if (key.StartsWith(BalancePrefix, StringComparison.Ordinal)) throw new InvalidDataException($"{key} cannot be {value}");
                values.Remove(key);
            }
        return values;
    }

    private static bool MakesSense(T value) => value switch
    {
        Enum => Enum.IsDefined(typeof(T), value),
        double number => double.IsFinite(number),
        float number => float.IsFinite(number),
        _ => true,
    };

    /// <summary>Takes over files from under their former names and from the older folder.</summary>
    private static string FindFile(SaveFileNames names, string folder, string oldFolder)
    {
        var (current, final, older) = (Path.Combine(folder, names.Current), Path.Combine(folder, names.Final), Path.Combine(oldFolder, names.Older));
        if (!new SaveFile(final).Exists) WholeFile.Try(() =>
        {
            Directory.CreateDirectory(folder);
            if (!File.Exists(current) && File.Exists(older)) File.Copy(older, current);
            if (current != final && File.Exists(current)) File.Move(current, final);
        });
        return final;
    }

    private void Write()
    {
        using var content = new MemoryStream(_size);
        StoredTypes.Format.Write(content, _saveDict);
        _size = (int)content.Length;
        _file.Write(content.GetBuffer().AsMemory(0, _size));
    }
}
