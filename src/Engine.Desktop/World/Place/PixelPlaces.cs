namespace Velmora.Engine.Desktop;

/// <summary>Lets shaders that draw over a kept picture ask where in the world each of its pixels lies.</summary>
internal static class PixelPlaces
{
    public const string Glsl = """
        uniform sampler2D behind;
        uniform vec3 right, up, back;
        uniform vec2 corner;
        uniform float scale;
        vec3 placeAt(ivec2 pixel)
        {
            vec2 onPlane = (vec2(pixel) + .5 + corner) / scale;
            return right * onPlane.x + up * onPlane.y + back * (texelFetch(behind, pixel, 0).r - .5);
        }

        """;

    /// <summary>Gives the program in use what <see cref="Glsl"/> needs, with the picture's depth in a texture unit.</summary>
    public static void Use(ShaderProgram program, StillPicture still, int unit)
    {
        var look = still.Scenery.Key.Look;
        program.Set("right", look.Right);
        program.Set("up", look.Up);
        program.Set("back", look.Forward * Look.DepthRange);
        program.Set("corner", still.View.Low);
        program.Set("scale", still.Scale);
        program.Set("behind", unit);
        still.Picture.Depth!.Bind(unit);
    }
}
