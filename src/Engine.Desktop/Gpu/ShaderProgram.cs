using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A vertex and a fragment shader, given as text without a version line, and their settings by name. They are translated at their first
/// use, so that the first picture waits for no others. Numbers in the text are written by the invariant culture.
/// </summary>
public sealed unsafe class ShaderProgram(Gpu gpu, string vertex, string fragment) : IDisposable
{
    private readonly GL _gl = gpu.Gl;
    private readonly Dictionary<string, int> _places = [];
    private uint _id;

    /// <summary>Draws with this program from now on; <c>Set</c> changes the program in use.</summary>
    public void Use()
    {
        if (_id == 0) Translate();
        _gl.UseProgram(_id);
    }

    public void Set(string name, int value) => _gl.Uniform1(Place(name), value);

    public void Set(string name, float value) => _gl.Uniform1(Place(name), value);

    public void Set(string name, Vector2 value) => _gl.Uniform2(Place(name), value);

    public void Set(string name, Vector3 value) => _gl.Uniform3(Place(name), value);

    public void Set(string name, Vector4 value) => _gl.Uniform4(Place(name), value);

    /// <summary>In the shader the matrix stands left of the vector.</summary>
    public void Set(string name, Matrix4x4 value) => _gl.UniformMatrix4(Place(name), 1, false, (float*)&value);

    public void Dispose() => _gl.DeleteProgram(_id);

    private void Translate()
    {
        _id = _gl.CreateProgram();
        uint[] shaders = [Compile(ShaderType.VertexShader, vertex), Compile(ShaderType.FragmentShader, fragment)];
        _gl.LinkProgram(_id);
        foreach (uint shader in shaders) _gl.DeleteShader(shader);
        if (_gl.GetProgram(_id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"A shader does not link: {_gl.GetProgramInfoLog(_id)}");
    }

    private uint Compile(ShaderType type, string text)
    {
        uint shader = _gl.CreateShader(type);
        _gl.ShaderSource(shader, "#version 330 core\n" + text);
        _gl.CompileShader(shader);
        if (_gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"A shader does not compile: {_gl.GetShaderInfoLog(shader)}");
        _gl.AttachShader(_id, shader);
        return shader;
    }

    private int Place(string name)
    {
        if (!_places.TryGetValue(name, out int place)) _places[name] = place = _gl.GetUniformLocation(_id, name);
        return place;
    }
}
