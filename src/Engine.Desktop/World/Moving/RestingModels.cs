using System.Numerics;
using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Most of what can move rests most of the time. To spare a software renderer its pictures and shadows, a copy of the still picture
/// takes them in, square by square, and only the squares that differ from that copy are drawn in a frame.
/// </summary>
internal sealed class RestingModels : IDisposable
{
    private const int Across = 40;

    /// <summary>Frames without a change after which a square is worth keeping; as many lie between two frames that keep some.</summary>
    private const int Rest = 8;

    /// <summary>The look of a square in which nothing moves.</summary>
    private const ulong Bare = 0;

    private readonly GL _gl;
    private readonly SquareGrid _grid;
    private readonly DrawTarget _picture;
    private readonly QuadBuffer<PlainCorner> _quads;
    private readonly ShaderProgram _restore;
    private readonly (ulong Look, ulong Before, int Unchanged, ulong Kept)[] _squares;

    /// <summary>The changing squares in which the copy shows something that is not there now.</summary>
    private readonly SquareChoice _outdated;

    private (StillPicture? Still, int Edition) _under;
    private int _age;

    public RestingModels(Gpu gpu, int width, int height)
    {
        _gl = gpu.Gl;
        _grid = new SquareGrid(width, height, Across);
        _picture = new DrawTarget(gpu, width, height);
        _quads = new QuadBuffer<PlainCorner>(gpu);
        _squares = new (ulong, ulong, int, ulong)[_grid.Columns * _grid.Rows];
        _outdated = new SquareChoice(_grid);
        Changing = new SquareChoice(_grid);
        Settling = new SquareChoice(_grid);
        _restore = new ShaderProgram(gpu, """
            layout(location = 0) in vec2 place;
            uniform vec2 window;
            void main() { gl_Position = vec4(place / window * 2 - 1, 1, 1); }
            """, """
            uniform sampler2D still;
            out vec4 screen;
            void main() { screen = texelFetch(still, ivec2(gl_FragCoord.xy), 0); }
            """);
    }

    /// <summary>The squares that must be drawn in this frame.</summary>
    public SquareChoice Changing { get; }

    /// <summary>Those of them that are to be kept from now on.</summary>
    public SquareChoice Settling { get; }

    public bool Suits(DrawTarget target) => _grid.Suits(target);

    /// <summary>Begins a frame; false while the still picture itself keeps changing, as it does under a moving camera.</summary>
    public bool Begin(StillPicture still)
    {
        _age = _under == (still, still.Edition) ? _age + 1 : 0;
        _under = (still, still.Edition);
        if (_age != Rest) return _age > Rest;
        Array.Clear(_squares);
        still.Picture.CopyTo(_picture, _picture.Whole, _picture.Whole);
        return true;
    }

    public void ShowOn(DrawTarget target) => _picture.CopyTo(target, target.Whole, target.Whole);

    /// <summary>Takes note of a quad that would be drawn; <paramref name="content"/> tells apart what its corners do not.</summary>
    public void Note<T>(ReadOnlySpan<T> quad, ulong content = 0) where T : unmanaged, IFlatCorner<T> =>
        Note(_grid.Under(quad), Fingerprints.Of(quad, content));

    /// <summary>Takes note of a rectangle that is never kept.</summary>
    public void NoteRestless(Vector2 low, Vector2 high) => Note(_grid.Under(low, high), (ulong)_age);

    /// <summary>After all quads were noted: finds the <see cref="Changing"/> squares, and leaves only the still picture in them.</summary>
    public void BareChanging(StillPicture still, DrawTarget target)
    {
        Sort();
        Restore(_outdated, still, target);
    }

    /// <summary>Bares the <see cref="Settling"/> squares of the copy, and answers it to be drawn into.</summary>
    public DrawTarget BeginKeeping(StillPicture still)
    {
        Restore(Settling, still, _picture);
        return _picture;
    }

    public void Dispose()
    {
        _picture.Dispose();
        _quads.Dispose();
        _restore.Dispose();
    }

    private void Note((int, int, int, int)? touched, ulong look)
    {
        if (touched is not var (left, first, right, last)) return;
        for (int row = first; row <= last; row++)
            foreach (ref var square in _squares.AsSpan(row * _grid.Columns + left, right - left + 1))
                square.Look = Fingerprints.Mix(square.Look, look);
    }

    private void Sort()
    {
        Changing.Clear();
        Settling.Clear();
        _outdated.Clear();
        for (int i = 0; i < _squares.Length; i++)
        {
            ref var square = ref _squares[i];
            ulong look = square.Look;
            square.Unchanged = look == square.Before ? Math.Min(square.Unchanged + 1, Rest) : 0;
            (square.Before, square.Look) = (look, Bare);
            if (look == square.Kept) continue;

            var (row, column) = Math.DivRem(i, _grid.Columns);
            Changing.Add(column, row);
            if (square.Kept != Bare) _outdated.Add(column, row);
            if (square.Unchanged < Rest || _age % Rest != 0) continue;
            Settling.Add(column, row);
            square.Kept = look;
        }
    }

    /// <summary>Lays the still picture over some squares, as far back as can be.</summary>
    private void Restore(SquareChoice where, StillPicture still, DrawTarget into)
    {
        into.Bind();
        _gl.DrawInstead();
        _restore.Use();
        _restore.Set("window", _grid.Window);
        still.Picture.Colour!.Bind();
        where.Cover(_quads);
        _quads.Draw();
    }
}
