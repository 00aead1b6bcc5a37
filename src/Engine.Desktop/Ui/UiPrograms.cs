using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>What the interface needs besides its atlas; each costs every pixel, so it is switched on only where it is used.</summary>
[Flags]
internal enum UiNeeds
{
    None = 0,

    /// <summary>Pictures of groups that fade as a whole.</summary>
    Fades = 1,

    /// <summary>The world's depth, for what the world may cover.</summary>
    Depth = 2,

    /// <summary>Neighbouring pixels of the atlas, for pictures that are stretched, turned or stand between two pixels.</summary>
    Blending = 4,
}

/// <summary>The programs that draw the interface, each built when it is first needed.</summary>
internal sealed class UiPrograms(Gpu gpu, AtlasPages pages) : IDisposable
{
    /// <summary>Numbers of the samplers beside the atlas.</summary>
    public const int FadesUnit = 1, DepthUnit = 2;

    private readonly Dictionary<UiNeeds, ShaderProgram> _programs = [];
    private readonly ShaderProgram _even = new(gpu, UiShader.Vertex, UiShader.EvenFragment);

    public ShaderProgram For(DrawTarget target, UiNeeds needs)
    {
        if (!_programs.TryGetValue(needs, out var program)) _programs[needs] = program = Build(needs);
        program.Use();
        program.Set("window", new Vector2(target.Width, target.Height));
        program.Set("page", (float)pages.Size);
        return program;
    }

    /// <summary>The quick one for large even pieces.</summary>
    public ShaderProgram ForEven(DrawTarget target)
    {
        _even.Use();
        _even.Set("window", new Vector2(target.Width, target.Height));
        return _even;
    }

    public void Dispose()
    {
        foreach (var program in _programs.Values) program.Dispose();
        _even.Dispose();
    }

    private ShaderProgram Build(UiNeeds needs)
    {
        string defines = string.Concat(Enum.GetValues<UiNeeds>().Where(need => need != 0 && needs.HasFlag(need))
            .Select(need => $"#define {need.ToString().ToUpperInvariant()}\n"));
        var program = new ShaderProgram(gpu, UiShader.Vertex, defines + UiShader.Fragment);
        program.Use();
        program.Set("fades", FadesUnit);
        program.Set("depth", DepthUnit);
        return program;
    }
}
