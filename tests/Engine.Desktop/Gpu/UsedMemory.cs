/*
 * Stands between the OpenGL binding and the driver. Address hands out own functions for the two
 * calls that create textures and the driver's for all others. The own ones pass everything on, but
 * put a filled buffer in place of missing pixels, so that a test fails if it counts on empty
 * textures.
 */
using System.Runtime.InteropServices;
using System.Text;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop.Tests;

/// <summary>Textures without content are full of what others have left, as on graphics cards. The software renderer would clear them.</summary>
internal static unsafe class UsedMemory
{
    /// <summary>
    /// Any value but zero would do to tell such memory from cleared memory.
    /// </summary>
    private const byte Rubbish = 0xA5;

    private static byte[] _left = [];

    /// <summary>Where the functions of OpenGL begin.</summary>
    public static nint Address(string function) => function switch
    {
        "glTexImage2D" => (nint)(delegate* unmanaged<GLEnum, int, int, int, int, int, GLEnum, GLEnum, void*, void>)&TexImage2D,
        "glTexImage3D" => (nint)(delegate* unmanaged<GLEnum, int, int, int, int, int, int, GLEnum, GLEnum, void*, void>)&TexImage3D,
        _ => Real(function),
    };

    [UnmanagedCallersOnly]
    private static void TexImage2D(GLEnum target, int level, int kind, int width, int height, int border, GLEnum format, GLEnum type, void* pixels)
    {
        // Pinned for the length of the call, which is enough, as OpenGL copies the pixels before
        // it returns.
        fixed (byte* rubbish = Left(width * height))
            ((delegate* unmanaged<GLEnum, int, int, int, int, int, GLEnum, GLEnum, void*, void>)Real("glTexImage2D"))(
                target, level, kind, width, height, border, format, type, pixels == null ? rubbish : pixels);
    }

    [UnmanagedCallersOnly]
    private static void TexImage3D(
        GLEnum target, int level, int kind, int width, int height, int depth, int border, GLEnum format, GLEnum type, void* pixels)
    {
        fixed (byte* rubbish = Left(width * height * depth))
            ((delegate* unmanaged<GLEnum, int, int, int, int, int, int, GLEnum, GLEnum, void*, void>)Real("glTexImage3D"))(
                target, level, kind, width, height, depth, border, format, type, pixels == null ? rubbish : pixels);
    }

    /// <summary>
    /// Grows when needed and is shared by later calls, so nobody may write to it. It counts four
    /// bytes a pixel: a texture of 8 x 4 needs 128.
    /// </summary>
    private static byte[] Left(int pixels)
    {
        if (_left.Length < pixels * sizeof(int)) Array.Fill(_left = new byte[pixels * sizeof(int)], Rubbish);
        return _left;
    }

    private static nint Real(string function)
    {
        // The driver reads a C string, and GetBytes adds no closing zero by itself.
        fixed (byte* name = Encoding.ASCII.GetBytes(function + "\0")) return SDL_GL_GetProcAddress(name);
    }
}
