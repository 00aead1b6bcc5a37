namespace Velmora.Engine.Desktop;

/// <summary>How every pixel of the interface gets its colour.</summary>
internal static class UiShader
{
    /// <summary>
    /// First value of a corner's shape; for the atlas the second is its page. Boxes have half their width, half their height, radius and
    /// blur.
    /// </summary>
    public const float Fill = -1, Under = -2, Picture = -3, GreyPicture = -4, Faded = -5;

    public const string Vertex = """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 placeIn;
        layout(location = 2) in vec4 colourIn;
        layout(location = 3) in vec4 shapeIn;
        layout(location = 4) in float cutIn;
        uniform vec2 window;
        out vec2 place;
        out vec4 colour;
        flat out vec4 shape;
        flat out float cut;
        void main()
        {
            gl_Position = vec4(position.x / window.x * 2 - 1, 1 - position.y / window.y * 2, position.z, 1);
            place = placeIn; colour = colourIn; shape = shapeIn; cut = cutIn;
        }
        """;

    public const string Fragment = """
        in vec2 place;
        in vec4 colour;
        flat in vec4 shape;
        flat in float cut;
        uniform sampler2DArray atlas;
        uniform float page;
        #ifdef FADES
        uniform sampler2D fades;
        #endif
        #ifdef DEPTH
        uniform sampler2D depth;
        #endif
        out vec4 screen;

        float distanceTo(vec2 p)
        {
            vec2 q = abs(p) - shape.xy + shape.z;
            return length(max(q, 0)) + min(max(q.x, q.y), 0) - shape.z;
        }

        vec4 box()
        {
            float d = distanceTo(place);
            float cover = shape.w > 0 ? smoothstep(shape.w, -shape.w, d) : clamp(.5 - d, 0, 1);
            // A cut leaves only the part that the same box, moved down, does not cover.
            if (cut != 0) cover *= clamp(.5 + distanceTo(place - vec2(0, cut)), 0, 1);
            return vec4(colour.rgb, 1) * colour.a * cover;
        }

        vec4 picture()
        {
            #ifdef BLENDING
            vec4 t = texture(atlas, vec3(place / page, shape.y));
            #else
            vec4 t = texelFetch(atlas, ivec3(place, shape.y), 0);
            #endif
            if (shape.x > -2.5) return vec4(colour.rgb, 1) * colour.a * (shape.x > -1.5 ? t.r : t.g);
            if (shape.x < -3.5) t.rgb = vec3(dot(t.rgb, vec3(.3, .59, .11)));
            return t * vec4(colour.rgb, 1) * colour.a;
        }

        void main()
        {
            #ifdef DEPTH
            if (texelFetch(depth, ivec2(gl_FragCoord.xy), 0).r < gl_FragCoord.z) discard;
            #endif
            #ifdef FADES
            if (shape.x < -4.5) { screen = texelFetch(fades, ivec2(place), 0) * colour.a; return; }
            #endif
            screen = shape.x < 0 ? picture() : box();
        }
        """;

    /// <summary>For large pieces without edges: shapes and textures would cost each of their pixels three times as much.</summary>
    public const string EvenFragment = """
        in vec4 colour;
        out vec4 screen;
        void main() { screen = vec4(colour.rgb, 1) * colour.a; }
        """;
}
