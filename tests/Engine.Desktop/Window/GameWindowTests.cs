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
        Assert.Equal(((90, 160), 0xFF_80_00_FFu), (window.Pixels, pixel));
    }
}
