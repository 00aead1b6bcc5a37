/*
 * A folder standing where the unfinished file would be written makes the write fail, which must
 * throw and leave the previous content readable.
 */
namespace Velmora.Engine.Tests;

public class WholeFileTests
{
    [Fact]
    public void A_file_that_cannot_be_written_leaves_the_old_one()
    {
        using var host = new TestHost();
        string path = Path.Combine(host.DataFolder, "a.sa");
        WholeFile.Write(path, "old"u8);
        Directory.CreateDirectory(path + WholeFile.Unfinished);

        Assert.ThrowsAny<Exception>(() => WholeFile.Write(path, "new"u8));

        WholeFile.Flush(path);
        Assert.Equal("old"u8, File.ReadAllBytes(path));
    }
}
