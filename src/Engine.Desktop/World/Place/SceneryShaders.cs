namespace Velmora.Engine.Desktop;

/// <summary>The programs that draw a lit place: solid things carry finished colours, the ground mixes two by the map of light.</summary>
internal sealed class SceneryShaders(Gpu gpu) : IDisposable
{
    public ShaderProgram Solid { get; } = new(gpu, """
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

    public ShaderProgram Ground { get; } = new(gpu, """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec2 mapPlace;
        layout(location = 2) in vec4 litColour;
        layout(location = 3) in vec4 shadeColour;
        uniform mat4 view;
        uniform vec2 mapLow, mapSize;
        out vec3 lit, shade;
        out vec2 place;
        void main()
        {
            gl_Position = view * vec4(position, 1);
            lit = litColour.rgb;
            shade = shadeColour.rgb;
            place = (mapPlace - mapLow) / mapSize;
        }
        """, """
        in vec3 lit, shade;
        in vec2 place;
        uniform sampler2D map;
        out vec4 screen;
        void main()
        {
            float light = place == clamp(place, 0, 1) ? texture(map, place).r : 1.;
            screen = vec4(mix(shade, lit, light), 1);
        }
        """);

    public void Dispose()
    {
        Solid.Dispose();
        Ground.Dispose();
    }
}
