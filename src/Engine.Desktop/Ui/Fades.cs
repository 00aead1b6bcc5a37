using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Puts groups together on a sheet of their own before they are shown half transparent: else what lies below would shine through each
/// of their parts. Groups in groups take turns with a second sheet, the innermost first.
/// </summary>
internal sealed class Fades(Gpu gpu) : IDisposable
{
    /// <summary>A sheet holds as much as this many windows.</summary>
    private const int Windows = 2;

    private readonly List<Level> _levels = [];
    private readonly DrawTarget?[] _sheets = new DrawTarget?[2];
    private (int Width, int Height) _window;

    /// <summary>The fingerprint of what the sheets hold.</summary>
    private int? _drawn;

    /// <summary>The groups that lie in so many others, and their places on the sheet.</summary>
    private sealed record Level(UiBatch Pieces, Shelves Places);

    /// <summary>Rows of a sheet.</summary>
    private int Height => (_window.Height + Shelves.Gap) * Windows;

    public bool Any => _levels.Count > 0 && _levels[0].Pieces.Count > 0;

    public void BeginFrame(int width, int height)
    {
        if (_window == (width, height)) return;
        _window = (width, height);
        Dispose();
        _levels.Clear();
        Array.Clear(_sheets);
        Forget();
    }

    /// <summary>Pieces may look different from now on, also those that have not changed.</summary>
    public void Forget() => _drawn = null;

    /// <summary>Shows the pieces from a corner on with this opacity: several together as one picture, where the sheet has room.</summary>
    public void Fade(UiBatch batch, int first, float alpha, int depth)
    {
        var group = batch.From(first);
        while (_levels.Count <= depth) _levels.Add(new Level(new UiBatch(gpu), new Shelves(_window.Width, Height)));
        // The picture of an inner group can only be read from the next sheet.
        bool canStay = group.Length <= 4 && group is not [{ Shape.X: UiShader.Faded }, ..];
        if (canStay || Reserve(group, _levels[depth].Places) is not var (from, to))
        {
            foreach (ref var corner in group) corner.Colour = corner.Colour.WithAlpha(corner.Colour.Alpha * alpha);
            return;
        }

        var move = new Vector3(to.X - from.X, to.Y - from.Y, 0);
        float depthInWorld = group[0].Position.Z;
        foreach (ref var corner in group) corner.Position = corner.Position with { Z = 0 } + move;
        for (int i = 0; i < group.Length; i += 4) _levels[depth].Pieces.Add(group[i], group[i + 1], group[i + 2], group[i + 3]);
        batch.Remove(first);

        // Textures count their rows from below.
        var shape = new Vector4(UiShader.Faded, 0, 0, 0);
        var colour = Colour.White.WithAlpha(alpha);
        UiCorner At(int x, int y) => new(
            new Vector3(from.X + x, from.Y + y, depthInWorld), new Vector2(to.X + x, Height - to.Y - y), colour, shape, 0);
        batch.Add(At(0, 0), At(0, from.Height), At(from.Width, from.Height), At(from.Width, 0));
    }

    /// <summary>Draws the pictures of all groups and lets shaders read those of the outermost. Answers their fingerprint.</summary>
    public int Draw(UiPrograms programs, UiNeeds needs)
    {
        int wanted = Fingerprint();
        if (wanted == _drawn) Discard();
        else DrawLevels(programs, needs);
        _drawn = wanted;
        _sheets[0]!.Colour!.Bind(UiPrograms.FadesUnit);
        return wanted;
    }

    /// <summary>Equal for equal groups.</summary>
    public int Fingerprint()
    {
        var hash = new HashCode();
        foreach (var level in _levels) hash.Add(level.Pieces.Fingerprint());
        return hash.ToHashCode();
    }

    /// <summary>Forgets the groups without drawing them.</summary>
    public void Discard()
    {
        foreach (var (pieces, places) in _levels)
        {
            pieces.Remove(0);
            places.Clear();
        }
    }

    public void Dispose()
    {
        foreach (var level in _levels) level.Pieces.Dispose();
        foreach (var sheet in _sheets) sheet?.Dispose();
    }

    private void DrawLevels(UiPrograms programs, UiNeeds needs)
    {
        bool inner = false;
        for (int depth = _levels.Count - 1; depth >= 0; depth--)
        {
            var (pieces, places) = _levels[depth];
            if (pieces.Count == 0) continue;
            var sheet = _sheets[depth % 2] ??= new DrawTarget(gpu, _window.Width, Height, depth: null);
            Clear(sheet, places.Filled);
            var program = programs.For(sheet, inner ? needs | UiNeeds.Fades : needs);
            pieces.Draw(program, program);
            places.Clear();
            sheet.Colour!.Bind(UiPrograms.FadesUnit);
            inner = true;
        }
    }

    private (PixelBox From, (int X, int Y) To)? Reserve(ReadOnlySpan<UiCorner> group, Shelves places)
    {
        Vector3 low = group[0].Position, high = low;
        foreach (ref readonly var corner in group) (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        int x = Math.Max(0, (int)MathF.Floor(low.X)), right = Math.Min((int)MathF.Ceiling(high.X), _window.Width);
        int y = Math.Max(0, (int)MathF.Floor(low.Y)), bottom = Math.Min((int)MathF.Ceiling(high.Y), _window.Height);
        var box = new PixelBox(x, y, right - x, bottom - y);
        return places.Place(box.Width, box.Height) is { } place ? (box, place) : null;
    }

    private void Clear(DrawTarget sheet, int rows)
    {
        var gl = gpu.Gl;
        sheet.Bind();
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(0, sheet.Height - rows, (uint)sheet.Width, (uint)rows);
        gl.ClearColor(0, 0, 0, 0);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        gl.Disable(EnableCap.ScissorTest);
    }
}
