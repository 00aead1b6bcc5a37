/*
 * Times bare frames to give a lower bound for other drawing figures. Measure sets up one shader
 * program, a picture as large as the window and a sheet that covers it, then draws and shows them
 * 60 times and answers the Usual of the samples. Depth test, culling and blending stay switched
 * off afterwards.
 */
using System.Diagnostics;
using System.Numerics;
using Silk.NET.OpenGL;
using Velmora.Engine.Desktop;
using Texture = Velmora.Engine.Desktop.Texture;

namespace Velmora.Bench;

/// <summary>The least that any frame costs on this computer: the window is cleared, one picture is laid over it, and it is shown.</summary>
internal static class Floor
{
    private const int Frames = 60;

    /// <summary>
    /// Corners run from 0 to 1 and serve as picture coordinates too; place * 2 - 1 stretches them
    /// over the screen, so (1, 0) lands at (1, -1).
    /// </summary>
    private const string Vertex =
        "layout(location = 0) in vec2 place; out vec2 at; void main() { at = place; gl_Position = vec4(place * 2 - 1, 0, 1); }";
    private const string Fragment = "in vec2 at; uniform sampler2D picture; out vec4 screen; void main() { screen = texture(picture, at); }";

    private readonly record struct Corner(Vector2 Place);

    /// <summary>Milliseconds.</summary>
    public static double Measure(DesktopHost desktop, (int Width, int Height) size)
    {
        var gpu = desktop.Gpu;
        using var program = new ShaderProgram(gpu, Vertex, Fragment);
        using var picture = new Texture(gpu, size.Width, size.Height);
        using var sheet = new TriangleBuffer<Corner>(gpu);
        sheet.Fill([new(new(0, 0)), new(new(1, 0)), new(new(1, 1)), new(new(0, 1))], [0, 1, 2, 0, 2, 3]);
        foreach (var feature in (EnableCap[])[EnableCap.DepthTest, EnableCap.CullFace, EnableCap.Blend]) gpu.Gl.Disable(feature);
        return new Samples(Enumerable.Range(0, Frames).Select(_ =>
        {
            long start = Stopwatch.GetTimestamp();
            DrawTarget.Window(gpu, size.Width, size.Height).Clear();
            program.Use();
            picture.Bind();
            sheet.Draw();
            desktop.Present();
            // Waits until the graphics card has done its work; without it the clock could stop
            // while commands are still queued.
            gpu.Gl.Finish();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        })).Usual;
    }
}
