using System.Numerics;

namespace Velmora.Engine;

/// <summary>The window in virtual pixels: its height always counts as 1920, its width follows from its shape; y points up.</summary>
public static class Screen
{
    public const float Height = 1920;

    /// <summary>A choice by feel: with it the ground keeps up with the mouse that drags it.</summary>
    public const float DotsPerInch = 320;

    public static float Width { get; private set; } = 1080;

    public static Vector2 Size => new(Width, Height);

    /// <summary>Real pixels for one virtual one.</summary>
    public static float PixelScale { get; private set; } = 1;

    /// <summary>Tells the window's size in real pixels.</summary>
    public static void SetPixels(int width, int height)
    {
        float before = Width;
        PixelScale = Math.Max(1, height) / Height;
        Width = Math.Max(1, width) / PixelScale;
        if (Width == before) return;
        foreach (var canvas in Canvas.Shown) UiChanges.Mark(canvas.Object);
    }

    internal static void Reset() => (Width, PixelScale) = (1080, 1);
}
