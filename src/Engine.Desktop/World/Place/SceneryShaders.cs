using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>The programs that draw a lit place: solid things carry finished colours, the ground mixes two by the map of light.</summary>
internal sealed class SceneryShaders(Gpu gpu) : IDisposable
{
    private readonly ShaderProgram _solid = new(gpu, """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 colour;
        uniform mat4 view;
        uniform vec3 middle;
        out vec3 light;
        void main() { gl_Position = view * vec4(position + middle, 1); light = colour.rgb; }
        """, """
        in vec3 light;
        out vec4 screen;
        void main() { screen = vec4(light, 1); }
        """);

    private readonly ShaderProgram _ground = new(gpu, """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 mapPlace;
        layout(location = 2) in vec4 litColour;
        layout(location = 3) in vec4 shadeColour;
        uniform mat4 view;
        out vec3 lit, shade;
        out vec2 place;
        void main()
        {
            gl_Position = view * vec4(position, 1);
            lit = litColour.rgb;
            shade = shadeColour.rgb;
            place = mapPlace;
        }
        """, LightMap.Glsl + """
        in vec3 lit, shade;
        in vec2 place;
        out vec4 screen;
        void main() { screen = vec4(mix(shade, lit, lightOn(place)), 1); }
        """);

    /// <summary>Draws solid things from now on; each block sets its "middle".</summary>
    public ShaderProgram BeginSolid(in Matrix4x4 view) => Begin(_solid, view);

    /// <summary>Draws ground from now on, under the map of light that <see cref="LightMap"/> sets.</summary>
    public ShaderProgram BeginGround(in Matrix4x4 view) => Begin(_ground, view);

    public void Dispose()
    {
        _solid.Dispose();
        _ground.Dispose();
    }

    private ShaderProgram Begin(ShaderProgram program, in Matrix4x4 view)
    {
        gpu.Gl.DrawSolid();
        program.Use();
        program.Set("view", view);
        return program;
    }
}
