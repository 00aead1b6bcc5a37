using System.Numerics;
using System.Reflection;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Triangles on the graphics card. The fields of <typeparamref name="T"/>, in their order, are the inputs 0, 1, 2 and so on of the
/// vertex shader; colours and whole numbers arrive as four values from 0 to 1.
/// </summary>
public sealed unsafe class TriangleBuffer<T> : IDisposable where T : unmanaged
{
    private static readonly Dictionary<Type, int> Floats = new()
    {
        [typeof(float)] = 1, [typeof(Vector2)] = 2, [typeof(Vector3)] = 3, [typeof(Vector4)] = 4,
    };

    private readonly GL _gl;
    private readonly uint _array, _vertexBuffer, _indexBuffer;

    public TriangleBuffer(Gpu gpu)
    {
        _gl = gpu.Gl;
        _array = _gl.GenVertexArray();
        _vertexBuffer = _gl.GenBuffer();
        _indexBuffer = _gl.GenBuffer();
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertexBuffer);
        _gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indexBuffer);

        nint offset = 0;
        uint place = 0;
        foreach (var field in typeof(T).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).OrderBy(f => f.MetadataToken))
        {
            bool floats = Floats.TryGetValue(field.FieldType, out int count);
            if (floats) _gl.VertexAttribPointer(place, count, VertexAttribPointerType.Float, false, (uint)sizeof(T), (void*)offset);
            else _gl.VertexAttribPointer(place, 4, VertexAttribPointerType.UnsignedByte, true, (uint)sizeof(T), (void*)offset);
            _gl.EnableVertexAttribArray(place++);
            offset += floats ? count * sizeof(float) : 4;
        }
    }

    /// <summary>How many indices there are to draw.</summary>
    public int Count { get; private set; }

    /// <summary>Replaces all corners and indices.</summary>
    public void Fill(ReadOnlySpan<T> corners, ReadOnlySpan<int> indices, bool oftenChanged = false)
    {
        FillCorners(corners, oftenChanged);
        _gl.BufferData(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
        Count = indices.Length;
    }

    /// <summary>Replaces the corners and keeps the indices.</summary>
    public void FillCorners(ReadOnlySpan<T> corners, bool oftenChanged = true)
    {
        _gl.BindVertexArray(_array);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertexBuffer);
        _gl.BufferData(BufferTargetARB.ArrayBuffer, corners, oftenChanged ? BufferUsageARB.StreamDraw : BufferUsageARB.StaticDraw);
    }

    public void Draw() => Draw(0, Count);

    /// <summary>Draws the triangles of a range of indices.</summary>
    public void Draw(int first, int count)
    {
        _gl.BindVertexArray(_array);
        _gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)));
    }

    public void Dispose()
    {
        _gl.DeleteVertexArray(_array);
        _gl.DeleteBuffer(_vertexBuffer);
        _gl.DeleteBuffer(_indexBuffer);
    }
}
