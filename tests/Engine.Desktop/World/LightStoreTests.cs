/*
 * Checks that the light of a block is kept in a file and read from there the next time. Light asks
 * a new LightStore in each call, so the calls have just the folder and the workers in common.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public sealed class LightStoreTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Workers _workers = new();

    public void Dispose()
    {
        _workers.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void Light_is_made_once_and_again_only_when_its_file_is_damaged()
    {
        var house = new Stood(new Shape("house", TestModels.Box(10, 10, 10, Vector3.One)), Matrix4x4.Identity, Colour.White);
        var content = new BlockContent([house], [], new Lighting(new Light()), new Look(Turn.FromAngles(40, 0, 0)), 1);
        var made = Light(content);
        string file = Assert.Single(Directory.GetFiles(_folder));

        // The kept file is replaced by one with a made-up Ground. Getting 1, 2, 3 back proves that
        // the light was read and not made again.
        new KeptFiles(_folder, most: 1).Write(Path.GetFileName(file), (made with { Ground = [1, 2, 3] }).Write);
        Assert.Equal([1, 2, 3], Light(content).Ground);

        // Without its last byte the file is damaged, and the corners must come back all the same.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..^1]);
        Assert.Equal(made.Corners, Light(content).Corners);
    }

    private BakedBlock Light(BlockContent content)
    {
        var job = new LightStore(_workers, _folder).Begin(content, 0);
        Assert.True(SpinWait.SpinUntil(() => job.IsDone, TimeSpan.FromSeconds(20)));
        return job.Result!;
    }
}
