using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>Adds the light of single lamps to a kept picture, over the pixels that they can reach, and tells what moves how much it gets.</summary>
internal sealed class LampPainter(Gpu gpu) : IDisposable
{
    /// <summary>For shaders: a colour under more light. It never burns out, and what is bright takes on the light's own colour.</summary>
    public const string Glsl = """
        vec3 shine(vec3 colour, vec3 light)
        {
            vec3 lit = colour * light;
            float before = max(max(colour.r, max(colour.g, colour.b)), .004), after = max(max(lit.r, max(lit.g, lit.b)), .004);
            return lit * (1 - pow(1 - min(before, 1), after / before)) / after;
        }

        """;

    /// <summary>Lamps drawn at once; of more in view, those that are on the longest.</summary>
    private const int Most = 8;

    /// <summary>From the edge of a cone inwards, as a difference of cosines, its light grows to full strength.</summary>
    private const float SoftEdge = .12f;

    /// <param name="Place">Where it is, and how far it reaches.</param>
    /// <param name="Cone">Where it looks, and the cosine at the edge of its cone.</param>
    private readonly record struct Lit(Vector4 Place, Vector4 Cone, Vector3 Light);

    private static readonly (string Place, string Cone, string Light)[] Names =
        [.. Enumerable.Range(0, Most).Select(i => ($"lamps[{i}]", $"cones[{i}]", $"lights[{i}]"))];

    private readonly GL _gl = gpu.Gl;
    private readonly List<Lit> _lamps = [];
    private readonly QuadBuffer<PlainCorner> _quads = new(gpu);
    private readonly ShaderProgram _program = new(gpu, """
        layout(location = 0) in vec2 place;
        uniform vec2 window;
        void main() { gl_Position = vec4(place / window * 2 - 1, 0, 1); }
        """, PixelPlaces.Glsl + Glsl + FormattableString.Invariant($$"""
        uniform vec4 lamps[{{Most}}], cones[{{Most}}];
        uniform vec3 lights[{{Most}}];
        uniform int count;
        uniform sampler2D picture;
        out vec4 screen;

        // To the neighbour on the same surface, which is the one that lies less far before or behind.
        vec3 along(vec3 p, ivec2 pixel, ivec2 side)
        {
            vec3 a = placeAt(pixel + side) - p, b = p - placeAt(pixel - side);
            return dot(a, a) < dot(b, b) ? a : b;
        }

        void main()
        {
            ivec2 pixel = ivec2(gl_FragCoord.xy);
            vec3 p = placeAt(pixel), normal = normalize(cross(along(p, pixel, ivec2(0, 1)), along(p, pixel, ivec2(1, 0)))), light = vec3(1);
            for (int i = 0; i < count; i++)
            {
                vec3 way = lamps[i].xyz - p;
                float near = max(1 - dot(way, way) / (lamps[i].w * lamps[i].w), 0);
                way = normalize(way);
                light += lights[i] * (near * near * max(dot(normal, way) * .8 + .2, 0)
                    * smoothstep(cones[i].w, cones[i].w + {{SoftEdge}}, -dot(way, cones[i].xyz)));
            }
            vec4 c = texelFetch(picture, pixel, 0);
            screen = vec4(shine(c.rgb, light), c.a);
        }
        """));

    /// <summary>Takes in the lamps whose light may be in view.</summary>
    public void Gather(StillPicture still, Camera camera, RestingModels? resting)
    {
        _lamps.Clear();
        for (int i = 0; i < Lamp.Shown.Count && _lamps.Count < Most; i++)
        {
            var lamp = Lamp.Shown[i];
            var (at, reach) = (lamp.Pose.Position, new Vector3(lamp.Range));
            if (lamp.Intensity <= 0 || !camera.Shows(lamp.Object) || Standing.LevelOf(at.Y) != still.Scenery.Key.Level) continue;
            if (!still.Meets(new Box(at - reach, at + reach))) continue;
            float edge = lamp.Spread < 360 ? MathF.Cos(float.DegreesToRadians(lamp.Spread / 2)) : -1 - SoftEdge;
            var colour = lamp.Colour.ToVector();
            var light = new Vector3(colour.X, colour.Y, colour.Z) * lamp.Intensity;
            _lamps.Add(new Lit(new Vector4(at, lamp.Range), new Vector4(lamp.Pose.Forward, edge), light));
            var (low, high) = Reach(still, _lamps[^1].Place);
            resting?.NoteRestless(low, high);
        }
    }

    /// <summary>What the lamps add at a place to something that faces all ways.</summary>
    public Vector3 LightAt(Vector3 place)
    {
        var sum = Vector3.Zero;
        foreach (var (lamp, cone, light) in _lamps)
        {
            var way = place - new Vector3(lamp.X, lamp.Y, lamp.Z);
            float near = 1 - way.LengthSquared() / (lamp.W * lamp.W);
            if (near <= 0) continue;
            float inside = (Vector3.Dot(Vector3.Normalize(way), new Vector3(cone.X, cone.Y, cone.Z)) - cone.W) / SoftEdge;
            sum += light * (near * near * Math.Clamp(inside, 0, 1));
        }
        return sum;
    }

    /// <summary>Draws anew what the lamps change; what moves, and its shadow, comes after it.</summary>
    public void Draw(StillPicture still, DrawTarget target)
    {
        if (_lamps.Count == 0) return;
        target.Bind();
        _gl.Disable(EnableCap.DepthTest);
        _gl.Disable(EnableCap.CullFace);
        _gl.Disable(EnableCap.Blend);
        _program.Use();
        _program.Set("window", new Vector2(target.Width, target.Height));
        _program.Set("count", _lamps.Count);
        for (int i = 0; i < _lamps.Count; i++)
        {
            _program.Set(Names[i].Place, _lamps[i].Place);
            _program.Set(Names[i].Cone, _lamps[i].Cone);
            _program.Set(Names[i].Light, _lamps[i].Light);
            var (low, high) = Reach(still, _lamps[i].Place);
            PlainCorner.AddBox(_quads, low, high);
        }
        PixelPlaces.Use(_program, still, 1);
        still.Picture.Colour!.Bind();
        _quads.Draw();
    }

    public void Dispose()
    {
        _program.Dispose();
        _quads.Dispose();
    }

    /// <summary>The pixels that a lamp can reach.</summary>
    private static (Vector2 Low, Vector2 High) Reach(StillPicture still, Vector4 lamp)
    {
        var middle = still.Scenery.Key.Look.Flat(lamp.AsVector3()) * still.Scale - still.View.Low;
        var reach = new Vector2(lamp.W * still.Scale);
        return (middle - reach, middle + reach);
    }
}
