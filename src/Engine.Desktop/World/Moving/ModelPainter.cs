using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>A picture that has to be drawn: the model as it is turned and scaled, around its own place.</summary>
internal readonly record struct ModelOrder(ModelCell Cell, Shape Shape, LitModel Light, MaterialLook Look, Matrix4x4 Turn)
{
    /// <summary>An upright model as it was painted looks just as its light was made.</summary>
    public bool IsFinished => Look == MaterialLook.Plain && MathF.Abs(Turn.M21) + MathF.Abs(Turn.M23) < .01f;
}

/// <summary>Draws the pictures of models into the atlas, many at a time.</summary>
internal sealed class ModelPainter(Gpu gpu, ModelPages pages) : IDisposable
{
    /// <summary>No model's picture is larger.</summary>
    public const int Largest = 1024;

    /// <summary>A picture to draw into; a software renderer pays for its whole size, so the smallest that holds all orders is taken.</summary>
    private sealed class Scratch(Gpu gpu, int size)
    {
        public Lazy<FineBrush> Brush { get; } = new(() => new FineBrush(gpu, size));
        public Shelves Shelves { get; } = new(size, size);
    }

    private readonly Scratch[] _scratches = [new(gpu, Largest / 4), new(gpu, Largest / 2), new(gpu, Largest)];
    private readonly ModelShader _shader = new(gpu);
    private readonly TriangleBuffer<ModelCorner> _triangles = new(gpu);
    private readonly List<(ModelOrder Order, PixelBox Part)> _batch = [];
    private ModelCorner[] _corners = [];

    public void Draw(List<ModelOrder> orders, Lighting lighting, Look look)
    {
        orders.Sort(static (a, b) => b.Cell.Box.Height.CompareTo(a.Cell.Box.Height));
        for (int done = 0; done < orders.Count; done += _batch.Count)
        {
            var brush = Lay(orders, done);
            gpu.Gl.DrawSolid();
            foreach (var (order, part) in _batch)
            {
                brush.DrawInto(part);
                Draw(order, lighting, look);
                brush.Choose(part, order.Cell.Box.X, order.Cell.Box.Y);
            }
            brush.End();
            brush.PutChosen(pages.Picture, ModelPages.Steepness);
        }
        orders.Clear();
    }

    public void Dispose()
    {
        foreach (var scratch in _scratches)
            if (scratch.Brush.IsValueCreated) scratch.Brush.Value.Dispose();
        _shader.Dispose();
        _triangles.Dispose();
    }

    /// <summary>Takes as many orders as fit beside each other, and clears their room.</summary>
    private FineBrush Lay(List<ModelOrder> orders, int first)
    {
        // The largest takes much memory, so it is made only for a picture that fits on no other.
        int size = LayOn(_scratches[0].Shelves, orders, first) ? 0 : 1;
        if (size == 1 && !LayOn(_scratches[size].Shelves, orders, first) && _batch.Count == 0) LayOn(_scratches[++size].Shelves, orders, first);
        int width = 0;
        foreach (var (_, part) in _batch) width = Math.Max(width, part.X + part.Width);
        var brush = _scratches[size].Brush.Value;
        brush.Begin(width, _scratches[size].Shelves.Filled);
        return brush;
    }

    /// <summary>False when some are left over.</summary>
    private bool LayOn(Shelves shelves, List<ModelOrder> orders, int first)
    {
        shelves.Clear();
        _batch.Clear();
        for (int i = first; i < orders.Count; i++)
        {
            var box = orders[i].Cell.Box;
            if (shelves.Place(box.Width, box.Height) is not var (x, y)) return false;
            _batch.Add((orders[i], new PixelBox(x, y, box.Width, box.Height)));
        }
        return true;
    }

    private void Draw(in ModelOrder order, Lighting lighting, Look look)
    {
        var (cell, shape, light) = (order.Cell, order.Shape, order.Light);
        var (painted, isFinished) = (shape.Painted, order.IsFinished);
        if (_corners.Length < painted.Length) _corners = new ModelCorner[painted.Length];
        for (int i = 0; i < painted.Length; i++)
            _corners[i] = isFinished ? painted[i].With(light.Finished[i]) : painted[i].With(light.Sun[i], light.Sky[i]);
        _triangles.Fill(_corners.AsSpan(0, painted.Length), shape.Triangles, oftenChanged: true);

        var low = cell.Low / cell.Density;
        var view = look.Show(low, low + new Vector2(cell.Box.Width, cell.Box.Height) / cell.Density);
        if (isFinished) _shader.UseFinished(order.Turn, view);
        else _shader.UseLit(lighting, shape, order.Look, order.Turn, view);
        _triangles.Draw();
    }
}
