using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Puts groups together on a sheet of their own before they are shown half transparent: else what lies below would shine through each
/// of their parts.
/// </summary>
internal sealed class Fades(Gpu gpu) : IDisposable
{
    /// <summary>The sheet holds as much as this many windows.</summary>
    private const int Windows = 2;

    private readonly UiBatch pieces = new(gpu);
    private DrawTarget? sheet;
    private Shelves places = new(0, 0);

    public bool Any => pieces.Count > 0;

    /// <summary>Makes room for a window of this size.</summary>
    public void Resize(int width, int height)
    {
        if (sheet is not null && (sheet.Width, sheet.Height) == (width, height * Windows)) return;
        sheet?.Dispose();
        sheet = new DrawTarget(gpu, width, height * Windows);
        places = new Shelves(width, height * Windows);
    }

    /// <summary>Shows the pieces from a corner on with this opacity: several together as one picture, where the sheet has room.</summary>
    public void Fade(UiBatch batch, int first, float alpha, bool together)
    {
        var group = batch.From(first);
        if (!together || group.Length <= 4 || Reserve(group) is not var (from, to))
        {
            foreach (ref var corner in group) corner.Colour = corner.Colour.WithAlpha(corner.Colour.Alpha * alpha);
            return;
        }

        var move = new Vector3(to.X - from.X, to.Y - from.Y, 0);
        float depth = group[0].Position.Z;
        foreach (ref var corner in group) corner.Position = corner.Position with { Z = 0 } + move;
        for (int i = 0; i < group.Length; i += 4) pieces.Add(group[i], group[i + 1], group[i + 2], group[i + 3]);
        batch.Remove(first);

        // Textures count their rows from below.
        var shape = new Vector4(UiShader.Faded, 0, 0, 0);
        UiCorner At(int x, int y) => new(
            new Vector3(from.X + x, from.Y + y, depth), new Vector2(to.X + x, sheet!.Height - to.Y - y), Colour.White.WithAlpha(alpha), shape, 0);
        batch.Add(At(0, 0), At(0, from.Height), At(from.Width, from.Height), At(from.Width, 0));
    }

    /// <summary>Draws the pieces of all groups with the program in use, which is told the size of the sheet, and lets shaders read it.</summary>
    public void Draw(ShaderProgram program)
    {
        var gl = gpu.Gl;
        sheet!.Bind();
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(0, sheet.Height - places.Filled, (uint)sheet.Width, (uint)places.Filled);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Disable(EnableCap.ScissorTest);
        program.Set("window", new Vector2(sheet.Width, sheet.Height));
        pieces.Draw();
        places.Clear();
        sheet.Colour!.Bind(1);
    }

    public void Dispose()
    {
        pieces.Dispose();
        sheet?.Dispose();
    }

    private (PixelBox From, (int X, int Y) To)? Reserve(ReadOnlySpan<UiCorner> group)
    {
        Vector3 low = group[0].Position, high = low;
        foreach (ref readonly var corner in group) (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        int x = Math.Max(0, (int)MathF.Floor(low.X)), right = Math.Min((int)MathF.Ceiling(high.X), sheet!.Width);
        int y = Math.Max(0, (int)MathF.Floor(low.Y)), bottom = Math.Min((int)MathF.Ceiling(high.Y), sheet.Height / Windows);
        var box = new PixelBox(x, y, right - x, bottom - y);
        return places.Place(box.Width, box.Height) is { } place ? (box, place) : null;
    }
}
