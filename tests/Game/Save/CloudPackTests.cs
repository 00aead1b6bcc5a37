/*
 * The subject is the pack, in which a whole save folder travels as one byte array, and the way it
 * is unpacked. The constructor fills a temporary folder with three kinds of values, and the tests
 * pack it, damage it or build a pack by hand with Layout. They hold unpacking to one rule: either
 * the complete set of files arrives, or nothing changes. The last test covers a restore that was
 * cut off halfway.
 */
using System.Text;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class CloudPackTests : IDisposable
{
    private readonly SaveFolder _folder = new();

    /// <summary>
    /// Each value type has a file of its own, so three containers give the three files that the
    /// first test counts. Dispose comes last so that the files are there before a test reads them.
    /// </summary>
    public CloudPackTests()
    {
        var system = new SaveSystem();
        system.GetContainer<int>().SetNewValue("version", 100);
        system.GetContainer<bool>().SetNewValue("open", true);
        system.GetContainer<ManagersSnapshot>().SetNewValue("managers.snapshot", new());
        system.Dispose();
    }

    public void Dispose() => _folder.Dispose();

    private Dictionary<string, byte[]> Files() =>
        Directory.GetFiles(_folder.Path, "*.sa").ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    /// <summary>A pack that is not compressed.</summary>
    private static byte[] Layout(params (string Name, string Content)[] files)
    {
        // The pack opens with a version text, \"1.0\", after its length of 3. Each file follows as
        // one byte for the length of the name, the name, four bytes for the length of the content,
        // and the content.
        var pack = new List<byte> { 3, (byte)'1', (byte)'.', (byte)'0' };
        foreach (var (name, content) in files)
        {
            pack.AddRange([(byte)name.Length, .. Encoding.UTF8.GetBytes(name)]);
            // The length is counted in characters but the content is written as UTF-8, so the two
            // agree for ASCII content only. Keep to ASCII in the tests.
            pack.AddRange([.. BitConverter.GetBytes(content.Length), .. Encoding.UTF8.GetBytes(content)]);
        }
        return [.. pack];
    }

    [Fact]
    public void A_pack_of_one_folder_restores_another_byte_for_byte()
    {
        string other = Path.Combine(_folder.Host.DataFolder, "other");
        Directory.CreateDirectory(other);
        // One file that the pack also holds and one that it does not. The first must be
        // overwritten, the second left as it is.
        File.WriteAllText(Path.Combine(other, "sInt32.sa"), "old");
        File.WriteAllText(Path.Combine(other, "sDouble.sa"), "kept");

        SaveSystem.SaveUnzipAndUnbox(new SaveSystem().SaveBoxAndZip(), other, withZip: true);

        var saves = Files();
        Assert.Equal(3, saves.Count);
        foreach (var (name, content) in saves) Assert.Equal(content, File.ReadAllBytes(Path.Combine(other, name)));
        Assert.Equal("kept", File.ReadAllText(Path.Combine(other, "sDouble.sa")));
    }

    [Fact]
    public void A_damaged_pack_changes_nothing()
    {
        byte[] pack = new SaveSystem().SaveBoxAndZip();
        var before = Files();
        // Every shorter piece of the pack, from empty to one byte short, and then the full pack
        // with one bit flipped in each byte in turn. That makes twice as many cases as the pack
        // has bytes.
        byte[][] bad =
        [
            .. Enumerable.Range(0, pack.Length).Select(length => pack[..length]),
            .. Enumerable.Range(0, pack.Length).Select(at => pack.Select((part, i) => i == at ? (byte)(part ^ 0x10) : part).ToArray()),
        ];
        int accepted = 0;
        foreach (byte[] damaged in bad)
            try
            {
                SaveSystem.SaveUnzipAndUnbox(damaged, _folder.Path, withZip: true);
                accepted++;
            }
            catch (InvalidDataException)
            {
            }

        // A few bits of the compression's own header mean nothing.
        Assert.InRange(accepted, 0, 10);
        Assert.Equal(before, Files());
        // The file in this pack is whole, but 9 then announces a name of nine bytes and only one
        // follows. The good file must not be written either.
        Assert.Throws<InvalidDataException>(() =>
            SaveSystem.SaveUnzipAndUnbox([.. Layout(("sInt32.sa", "new")), 9, 1], _folder.Path, withZip: false));
        Assert.Equal(before, Files());
    }

    [Fact]
    public void Only_save_files_leave_a_pack_and_only_into_the_folder()
    {
        // Names that lead upwards, name a drive or have another extension. They are skipped
        // without spoiling the two good files beside them.
        var foreign = new[] { "../sInt32.sa", "..\\sInt32.sa", "C:sInt32.sa", "sInt32.exe" }.Select(name => (name, "x"));
        byte[] pack = Layout([.. foreign, ("sInt32.sa", "good"), ("sEmpty.sa", "")]);
        string other = Path.Combine(_folder.Host.DataFolder, "a", "other");

        // In contrast to the 9 and 1 above, bytes that begin with a zero in place of a name's
        // length are accepted after the last file.
        SaveSystem.SaveUnzipAndUnbox([.. pack, 0, 1, 2, 3], other, withZip: false);

        Assert.Equal(["sEmpty.sa", "sInt32.sa"], Directory.GetFiles(other).Select(Path.GetFileName).Order());
        Assert.Equal("good", File.ReadAllText(Path.Combine(other, "sInt32.sa")));
        // The target is the sole entry in its parent folder, so nothing climbed out of it and no
        // working folder was left behind.
        Assert.Single(Directory.GetFileSystemEntries(Path.Combine(_folder.Host.DataFolder, "a")));
    }

    [Fact]
    public void A_restore_that_was_interrupted_is_finished_before_anything_is_read()
    {
        byte[] before = File.ReadAllBytes(_folder.FileOf("sInt32.sa"));
        new SaveSystem().GetContainer<int>().SetNewValue("later", 1);
        // A folder with this suffix stands for a restore whose files are all ready but not yet
        // moved into place. The next SaveSystem must finish the move, which drops the key
        // \"later\", and then remove the folder.
        Directory.CreateDirectory(_folder.Path + ".complete");
        File.WriteAllBytes(Path.Combine(_folder.Path + ".complete", "sInt32.sa"), before);

        Assert.False(new SaveSystem().GetContainer<int>().Exist("later"));
        Assert.False(Directory.Exists(_folder.Path + ".complete"));
    }
}
