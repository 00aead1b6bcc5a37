/*
 * Checks loading, searching, unloading and converting of packages, which are zip archives holding
 * templates and plain files. Write makes an archive in the host's data folder, and WriteTown fills
 * one with a template for the "town" builder and a text that compresses well. The builder
 * registered with the host turns the template's settings into scene objects when the template is
 * looked for. Conversions are awaited by polling IsDone without stepping the host.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Velmora.Engine.Tests;

public sealed class PackageTests : IDisposable
{
    /// <summary>
    /// The settings of a template arrive as a Town, and each house becomes a child with a Probe, so
    /// counting probes tells whether the settings were read.
    /// </summary>
    private readonly TestHost _host = new(start: () => Packages.AddBuilder<Town>("town", town =>
    {
        var root = new SceneObject(town.Name);
        for (int i = 0; i < town.Houses; i++) new SceneObject("house", root).Add<Probe>();
        return root;
    }));

    public void Dispose() => _host.Dispose();

    private sealed record Town(string Name, int Houses);

    private string PathOf(string name) => Path.Combine(_host.DataFolder, name);

    private string Write(string name, params (string File, string Text)[] files)
    {
        string path = PathOf(name);
        using var archive = ZipFile.Open(path, ZipArchiveMode.Create);
        foreach (var (file, text) in files)
        {
            // An archive being created allows one open entry at a time, so each writer must be
            // closed before the next entry. The archive's directory is written when the archive
            // itself is disposed, which happens before the caller gets the path.
            using var writer = new StreamWriter(archive.CreateEntry(file, CompressionLevel.SmallestSize).Open());
            writer.Write(text);
        }
        return path;
    }

    /// <summary>
    /// The text is 8 characters times 10,000, so 80,000 bytes unpacked and far fewer in the
    /// archive. Tests below rely on that number.
    /// </summary>
    private string WriteTown() => Write("location_main",
        ("Location2_Copy.template", """{ "builder": "town", "settings": { "name": "Velmora", "houses": 3 } }"""),
        ("names.txt", string.Concat(Enumerable.Repeat("Velmora ", 10_000))));

    [Fact]
    public void Assets_are_found_by_name_and_type_and_what_was_made_from_them_stays()
    {
        var package = Packages.Load(WriteTown())!;
        Assert.Equal("location_main", package.Name);
        Assert.Equal(80_000, package.Find<byte[]>("names")!.Length);
        Assert.Null(package.Find<SceneObject>("names"));
        Assert.Null(package.Find<SceneObject>("Location3"));

        // The copy is taken before unloading, and it keeps its name and its three probes although
        // the package and its template are gone.
        var town = SceneObject.Copy(package.Find<SceneObject>("Location2_Copy")!);
        Packages.UnloadAll();

        Assert.Equal(("Velmora", 3), (town.Name, town.GetAllBelow<Probe>().Length));
        Assert.False(package.Exists());
        Assert.Empty(Packages.Loaded);
        Assert.Null(package.Find<SceneObject>("Location2_Copy"));
    }

    [Fact]
    public void Damaged_packages_and_templates_are_told_and_answer_nothing()
    {
        WholeFile.Write(PathOf("broken"), "no archive"u8);
        var strange = Packages.Load(Write("strange", ("a.template", """{ "builder": "castle" }"""), ("b.template", "{")))!;

        Assert.Null(Packages.Load(PathOf("broken")));
        Assert.Null(Packages.Load(PathOf("missing")));
        Assert.Null(strange.Find<SceneObject>("a"));
        Assert.Null(strange.Find<SceneObject>("b"));
        // One error for each of the four: a file that is no archive, a missing file, a builder
        // nobody registered and a template that is not valid JSON. Loading "strange" itself adds
        // none, since its templates are read only on Find.
        Assert.Equal(4, _host.Lines.Count(line => line.Level == JournalLevel.Error));
    }

    [Fact]
    public void A_package_that_unpacks_to_more_than_a_game_needs_is_left_alone()
    {
        string file = WriteTown();
        byte[] archive = File.ReadAllBytes(file);
        // Where the directory of the archive keeps the length of the first file.
        int length = archive.AsSpan().IndexOf("PK\x01\x02"u8) + 24;
        BinaryPrimitives.WriteInt32LittleEndian(archive.AsSpan(length), int.MaxValue);
        File.WriteAllBytes(file, archive);

        Assert.Null(Packages.Load(file));
        var conversion = Packages.Convert(file, file);
        SpinWait.SpinUntil(() => conversion.IsDone, 5000);
        // The refused conversion has the same file as source and target, so the bytes compared
        // next show that nothing was written over it.
        Assert.IsType<InvalidDataException>(conversion.Error);
        Assert.Equal(archive, File.ReadAllBytes(file));
    }

    [Fact]
    public void A_package_is_rewritten_in_place_without_compression()
    {
        string file = WriteTown();
        var conversion = Packages.Convert(file, file);
        SpinWait.SpinUntil(() => conversion.IsDone, 5000);

        Assert.Equal((1f, null), (conversion.Progress, conversion.Error));
        // Stored without compression, names.txt alone takes 80,000 bytes, so a file above that
        // size has been unpacked.
        Assert.True(new FileInfo(file).Length > 80_000);
        Assert.NotNull(Packages.Load(file)!.Find<SceneObject>("Location2_Copy"));

        // A source that cannot be read must leave the existing target as it was, still loadable.
        var failing = Packages.Convert(PathOf("missing"), file);
        SpinWait.SpinUntil(() => failing.IsDone, 5000);
        Assert.NotNull(failing.Error);
        Assert.NotNull(Packages.Load(file));
    }
}
