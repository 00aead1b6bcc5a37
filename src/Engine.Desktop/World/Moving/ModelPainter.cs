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

    private readonly FineBrush brush = new(gpu, Largest);
    private readonly Shelves shelves = new(Largest, Largest);
    private readonly ModelShader shader = new(gpu);
    private readonly TriangleBuffer<ModelCorner> triangles = new(gpu);
    private readonly List<(ModelOrder Order, PixelBox Part)> batch = [];
    private ModelCorner[] corners = [];

    public void Draw(List<ModelOrder> orders, Lighting lighting, Look look)
    {
        for (int done = 0; done < orders.Count; done += batch.Count)
        {
            Lay(orders, done);
            brush.Begin(Largest, shelves.Filled);
            var gl = gpu.Gl;
            gl.Enable(EnableCap.DepthTest);
            gl.DepthFunc(DepthFunction.Less);
            gl.Enable(EnableCap.CullFace);
            gl.FrontFace(FrontFaceDirection.CW);
            gl.Disable(EnableCap.Blend);
            foreach (var (order, part) in batch)
            {
                brush.DrawInto(part);
                Draw(order, lighting, look);
            }
            brush.End();
            foreach (var (order, part) in batch) brush.Put(part, pages[order.Cell.Page], order.Cell.Box.X, order.Cell.Box.Y);
        }
        orders.Clear();
    }

    public void Dispose()
    {
        brush.Dispose();
        shader.Dispose();
        triangles.Dispose();
    }

    /// <summary>Takes as many orders as fit beside each other.</summary>
    private void Lay(List<ModelOrder> orders, int first)
    {
        shelves.Clear();
        batch.Clear();
        for (int i = first; i < orders.Count; i++)
        {
            var box = orders[i].Cell.Box;
            if (shelves.Place(box.Width, box.Height) is not var (x, y)) return;
            batch.Add((orders[i], new PixelBox(x, y, box.Width, box.Height)));
        }
    }

    private void Draw(in ModelOrder order, Lighting lighting, Look look)
    {
        var (cell, shape, light) = (order.Cell, order.Shape, order.Light);
        if (corners.Length < shape.Painted.Length) corners = new ModelCorner[shape.Painted.Length];
        for (int i = 0; i < shape.Painted.Length; i++)
            corners[i] = order.IsFinished ? shape.Painted[i].With(light.Finished[i]) : shape.Painted[i].With(light.Sun[i], light.Sky[i]);
        triangles.Fill(corners.AsSpan(0, shape.Painted.Length), shape.Triangles, oftenChanged: true);

        var low = cell.Low / cell.Density;
        var view = look.Show(low, low + new Vector2(cell.Box.Width, cell.Box.Height) / cell.Density);
        if (order.IsFinished) shader.UseFinished(order.Turn, view);
        else shader.UseLit(lighting, shape, order.Look, order.Turn, view);
        triangles.Draw();
    }
}
