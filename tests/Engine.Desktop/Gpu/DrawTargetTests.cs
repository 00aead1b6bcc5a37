/*
 * Draws one triangle into a small target, reads it back and sends it through a PNG file, to show
 * that rows keep their order all the way. OffscreenGpu runs it for both ways of drawing.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop.Tests;

public sealed class DrawTargetTests
{
    private readonly record struct Corner(Vector2 Place, Colour Colour);

    [Fact]
    public void What_is_drawn_can_be_read_saved_and_loaded_the_right_way_up() => OffscreenGpu.Run(gpu =>
    {
        using var program = new ShaderProgram(gpu,
            """
            layout(location = 0) in vec2 place;
            layout(location = 1) in vec4 colour;
            out vec4 c;
            void main() { gl_Position = vec4(place, 0, 1); c = colour; }
            """,
            "in vec4 c; out vec4 screen; void main() { screen = c; }");
        using var triangles = new TriangleBuffer<Corner>(gpu);
        using var target = new DrawTarget(gpu, 8, 4);
        Colour red = "FF0000", blue = "0000FF";

        target.Clear(new Vector4(0, 0, 1, 1));
        program.Use();
        // The corners reach beyond the screen, so that the triangle covers all of its upper half
        // and nothing of the lower.
        triangles.Fill([new(new(-1, 0), red), new(new(3, 0), red), new(new(-1, 4), red)], [0, 1, 2]);
        triangles.Draw();
        var drawn = target.Read();
        // Row 0 is the lowest: it keeps the blue of the clearing, and row 3 of 4 is red.
        Assert.Equal((blue, red), (drawn[0, 0], drawn[0, 3]));

        string file = Path.Combine(Directory.CreateTempSubdirectory().FullName, "drawn.png");
        drawn.Save(file);
        Assert.Equal(drawn.Pixels, Picture.Load(file)!.Pixels);
    });
}
