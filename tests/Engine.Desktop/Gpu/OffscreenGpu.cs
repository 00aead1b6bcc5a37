using System.Runtime.CompilerServices;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop.Tests;

/// <summary>Graphics contexts without a screen, for one test: it runs once for each of the two ways in which the game draws.</summary>
internal static class OffscreenGpu
{
    public static void Run(Action<Gpu> draw)
    {
        AsSoftwareDraws(draw);
        AsCardsDraw(draw);
    }

    // Two names, so that the trace of a failure tells which way it was.

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void AsSoftwareDraws(Action<Gpu> draw) => Run(draw, isSoftware: true);

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void AsCardsDraw(Action<Gpu> draw) => Run(draw, isSoftware: false);

    private static void Run(Action<Gpu> draw, bool isSoftware)
    {
        using var window = new GameWindow("Test", (64, 64), visible: false);
        using var gl = GL.GetApi(UsedMemory.Address);
        draw(new Gpu(gl, isSoftware));
    }
}
