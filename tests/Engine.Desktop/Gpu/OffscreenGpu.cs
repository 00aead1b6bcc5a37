using System.Text;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Velmora.Engine.Desktop.Tests;

/// <summary>One graphics context without a screen, shared by all tests that draw; they take turns.</summary>
internal static unsafe class OffscreenGpu
{
    private static readonly Lock Turn = new();
    private static SDL_Window* window;
    private static SDL_GLContextState* context;
    private static Gpu? gpu;

    public static void Run(Action<Gpu> draw)
    {
        lock (Turn)
        {
            if (gpu is null) Open();
            else SDL_GL_MakeCurrent(window, context);
            draw(gpu!);
            SDL_GL_MakeCurrent(window, null);
        }
    }

    private static void Open()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new InvalidOperationException(SDL_GetError());
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, 1);
        window = SDL_CreateWindow("Test"u8, 64, 64, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        context = window == null ? null : SDL_GL_CreateContext(window);
        if (context == null) throw new InvalidOperationException(SDL_GetError());
        gpu = new Gpu(GL.GetApi(name =>
        {
            fixed (byte* text = Encoding.ASCII.GetBytes(name + "\0")) return SDL_GL_GetProcAddress(text);
        }));
    }
}
