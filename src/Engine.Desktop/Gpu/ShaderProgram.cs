using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// A vertex and a fragment shader, given as text without a version line, and their settings by name. They are translated at their first
/// use, so that the first picture waits for no others. Numbers in the text are written by the invariant culture.
/// </summary>
public sealed unsafe class ShaderProgram(Gpu gpu, string vertex, string fragment) : IDisposable
{
    private readonly GL gl = gpu.Gl;
    private readonly Dictionary<string, int> places = [];
    private uint id;

    /// <summary>Draws with this program from now on; <c>Set</c> changes the program in use.</summary>
    public void Use()
    {
        if (id == 0) Translate();
        gl.UseProgram(id);
    }

    public void Set(string name, int value) => gl.Uniform1(Place(name), value);

    public void Set(string name, float value) => gl.Uniform1(Place(name), value);

    public void Set(string name, Vector2 value) => gl.Uniform2(Place(name), value);

    public void Set(string name, Vector3 value) => gl.Uniform3(Place(name), value);

    public void Set(string name, Vector4 value) => gl.Uniform4(Place(name), value);

    /// <summary>In the shader the matrix stands left of the vector.</summary>
    public void Set(string name, Matrix4x4 value) => gl.UniformMatrix4(Place(name), 1, false, (float*)&value);

    public void Dispose() => gl.DeleteProgram(id);

    private void Translate()
    {
        id = gl.CreateProgram();
        uint[] shaders = [Compile(ShaderType.VertexShader, vertex), Compile(ShaderType.FragmentShader, fragment)];
        gl.LinkProgram(id);
        foreach (uint shader in shaders) gl.DeleteShader(shader);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException($"A shader does not link: {gl.GetProgramInfoLog(id)}");
    }

    private uint Compile(ShaderType type, string text)
    {
        uint shader = gl.CreateShader(type);
        gl.ShaderSource(shader, "#version 330 core\n" + text);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"A shader does not compile: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(id, shader);
        return shader;
    }

    private int Place(string name)
    {
        if (!places.TryGetValue(name, out int place)) places[name] = place = gl.GetUniformLocation(id, name);
        return place;
    }
}
