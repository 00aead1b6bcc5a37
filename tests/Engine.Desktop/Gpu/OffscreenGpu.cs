namespace Velmora.Engine.Desktop.Tests;

/// <summary>A graphics context without a screen, for one test.</summary>
internal static class OffscreenGpu
{
    public static void Run(Action<Gpu> draw)
    {
        using var window = new GameWindow("Test", (64, 64), visible: false);
        draw(new Gpu(window.Gl));
    }
}
