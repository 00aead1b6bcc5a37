using System.IO.Compression;
using System.Text.Json;

namespace Velmora.Engine;

/// <summary>
/// A loaded archive of assets. "name.template" tells in JSON which builder makes an object and with which settings; every other file is
/// plain data under its name without ending.
/// </summary>
public sealed class Package
{
    /// <summary>Unpacked bytes. An archive of a few can claim to hold any number.</summary>
    private const long LargestContent = 1 << 28;

    private const string TemplateEnding = ".template";

    private readonly Dictionary<string, Lazy<object?>> _assets = [];

    internal Package(string name, byte[] archive)
    {
        Name = name;
        using var files = new ZipArchive(new MemoryStream(archive));
        CheckSize(files);
        foreach (var file in files.Entries)
        {
            byte[] data = ReadAll(file);
            _assets[Path.ChangeExtension(file.FullName, null)] = file.FullName.EndsWith(TemplateEnding, StringComparison.Ordinal)
                ? new Lazy<object?>(() => Build(data), LazyThreadSafetyMode.None)
                : new Lazy<object?>(data);
        }
    }

    private sealed record Template(string Builder, JsonElement Settings);

    /// <summary>The file's name.</summary>
    public string Name { get; }

    internal bool Unloaded { get; set; }

    /// <summary>None when there is nothing of that name and type. A component is found on its template.</summary>
    public T? Find<T>(string asset) where T : class =>
        !Unloaded && _assets.TryGetValue(asset, out var found) ? Resources.As<T>(found.Value) : null;

    /// <exception cref="InvalidDataException">It is too large.</exception>
    internal static void CheckSize(ZipArchive files)
    {
        if (files.Entries.Sum(static file => file.Length) > LargestContent) throw new InvalidDataException("The archive holds too much.");
    }

    private static byte[] ReadAll(ZipArchiveEntry file)
    {
        using var from = file.Open();
        var data = new MemoryStream();
        from.CopyTo(data);
        return data.ToArray();
    }

    private SceneObject? Build(byte[] data)
    {
        try
        {
            var template = JsonSerializer.Deserialize<Template>(data, JsonSerializerOptions.Web)!;
            return Packages.BuilderOf(template.Builder)(template.Settings);
        }
        catch (Exception damage) when (damage is JsonException or KeyNotFoundException)
        {
            Journal.Error($"A template of the package {Name} could not be built: {damage.Message}");
            return null;
        }
    }
}
