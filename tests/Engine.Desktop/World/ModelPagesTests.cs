/*
 * Checks that ModelPages uses its room again from frame to frame, and grows when a single frame
 * needs more than there is.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public class ModelPagesTests
{
    private static readonly Vector2 PictureSize = new(100);

    [Theory]
    [InlineData(20, false)]
    [InlineData(400, true)]
    public void Pictures_come_and_go_in_the_room_of_one_frame_and_each_finds_its_own(int picturesInAFrame, bool grows) => OffscreenGpu.Run(gpu =>
    {
        using var pages = new ModelPages(gpu);
        int heightAtFirst = pages.Picture.Height;
        // A hundred frames of 20 pictures are 2000 placings in a height that must not change, so
        // cells of earlier frames have to be given out again.
        for (int frame = 0; frame < 100; frame++)
        {
            pages.BeginFrame();
            var placed = Enumerable.Range(0, picturesInAFrame).Select(_ => pages.Place(Vector2.Zero, PictureSize, 1)).ToList();
            Assert.All(placed, cell => Assert.True(cell is { } there && pages.Holds(there)));
            // Two cells with the same corner would overwrite each other.
            Assert.Distinct(placed.Select(static cell => (cell!.Value.Box.X, cell.Value.Box.Y)));
        }
        Assert.Equal(grows, pages.Picture.Height > heightAtFirst);
    });
}
