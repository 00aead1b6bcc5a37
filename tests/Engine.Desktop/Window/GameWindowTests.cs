/*
 * Checks the game window without showing one: that its picture can be drawn and read back, how
 * high the first portrait window is, and that the shape it was left in survives in a file.
 */
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop.Tests;

public class GameWindowTests
{
    [Fact]
    public void A_window_without_a_screen_draws_like_any_other()
    {
        using var window = new GameWindow("Test", (90, 160), visible: false);
        window.Gl.ClearColor(1, 0, .5f, 1);
        window.Gl.Clear(ClearBufferMask.ColorBufferBit);
        window.Gl.ReadPixels(45, 80, 1, 1, PixelFormat.Rgba, PixelType.UnsignedByte, out uint pixel);
        // Red 1, green 0, blue .5 and alpha 1 become the bytes FF 00 80 FF, which a little-endian
        // uint holds as 0xFF8000FF.
        Assert.Equal(((90, 160), 0xFF_80_00_FFu), (window.Pixels, pixel));
    }

    /// <param name="height">That of a full HD laptop at 200 %, with a panel and without, and of larger screens.</param>
    [Theory]
    [InlineData(500)]
    [InlineData(540)]
    [InlineData(1080)]
    [InlineData(2160)]
    public void The_first_window_fits_its_desktop_with_its_title_bar(int height)
    {
        const int TitleBar = 40;
        // A desktop 540 high, for example, allows a window from 405 to 500.
        Assert.InRange(GameWindow.PortraitIn(height).Height, height * 3 / 4, height - TitleBar);
    }

    [Theory]
    [InlineData("540 960", 540, false)]
    [InlineData("540 960 maximised", 540, true)]
    [InlineData("", null, false)]
    [InlineData("wide -3", null, false)]
    public void How_a_window_was_left_is_read_or_else_forgotten(string content, int? width, bool isMaximised)
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, content);
        var read = WindowShape.Read(file);
        Assert.Equal((width, isMaximised), (read?.Width, read?.IsMaximised ?? false));
        // Nothing is written when Read returned null, so the file keeps its text; a shape that was
        // read must be written back in the same words.
        read?.Write(file);
        Assert.Equal(content, File.ReadAllText(file));
        File.Delete(file);
    }
}
