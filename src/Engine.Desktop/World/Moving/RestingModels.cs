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

    private readonly GL gl;
    private readonly SquareGrid grid;
    private readonly DrawTarget picture;
    private readonly QuadBuffer<PlainCorner> quads;
    private readonly ShaderProgram restore;
    private readonly (ulong Look, ulong Before, int Unchanged, ulong Kept)[] squares;

    /// <summary>The changing squares in which the copy shows something that is not there now.</summary>
    private readonly SquareChoice outdated;

    private (StillPicture? Still, int Edition) under;
    private int age;

    public RestingModels(Gpu gpu, int width, int height)
    {
        gl = gpu.Gl;
        grid = new SquareGrid(width, height, Across);
        picture = new DrawTarget(gpu, width, height);
        quads = new QuadBuffer<PlainCorner>(gpu);
        squares = new (ulong, ulong, int, ulong)[grid.Columns * grid.Rows];
        outdated = new SquareChoice(grid);
        Changing = new SquareChoice(grid);
        Settling = new SquareChoice(grid);
        restore = new ShaderProgram(gpu, """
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

    public bool Suits(DrawTarget target) => grid.Suits(target);

    /// <summary>Begins a frame; false while the still picture itself keeps changing, as it does under a moving camera.</summary>
    public bool Begin(StillPicture still)
    {
        age = under == (still, still.Edition) ? age + 1 : 0;
        under = (still, still.Edition);
        if (age != Rest) return age > Rest;
        Array.Clear(squares);
        still.Picture.CopyTo(picture, picture.Whole, picture.Whole);
        return true;
    }

    public void ShowOn(DrawTarget target) => picture.CopyTo(target, target.Whole, target.Whole);

    /// <summary>Takes note of a quad that would be drawn; <paramref name="content"/> tells apart what its corners do not.</summary>
    public void Note<T>(ReadOnlySpan<T> quad, ulong content = 0) where T : unmanaged, IFlatCorner<T> => Note(grid.Under(quad), Fingerprints.Of(quad, content));

    /// <summary>Takes note of a rectangle that is never kept.</summary>
    public void NoteRestless(Vector2 low, Vector2 high) => Note(grid.Under(low, high), (ulong)age);

    /// <summary>After all quads were noted: finds the <see cref="Changing"/> squares, and leaves only the still picture in them.</summary>
    public void BareChanging(StillPicture still, DrawTarget target)
    {
        Sort();
        Restore(outdated, still, target);
    }

    /// <summary>Bares the <see cref="Settling"/> squares of the copy, and answers it to be drawn into.</summary>
    public DrawTarget BeginKeeping(StillPicture still)
    {
        Restore(Settling, still, picture);
        return picture;
    }

    public void Dispose()
    {
        picture.Dispose();
        quads.Dispose();
        restore.Dispose();
    }

    private void Note((int, int, int, int)? touched, ulong look)
    {
        if (touched is not var (left, first, right, last)) return;
        for (int row = first; row <= last; row++)
            foreach (ref var square in squares.AsSpan(row * grid.Columns + left, right - left + 1)) square.Look = Fingerprints.Mix(square.Look, look);
    }

    private void Sort()
    {
        Changing.Clear();
        Settling.Clear();
        outdated.Clear();
        for (int i = 0; i < squares.Length; i++)
        {
            ref var square = ref squares[i];
            ulong look = square.Look;
            square.Unchanged = look == square.Before ? Math.Min(square.Unchanged + 1, Rest) : 0;
            (square.Before, square.Look) = (look, Bare);
            if (look == square.Kept) continue;

            var (row, column) = Math.DivRem(i, grid.Columns);
            Changing.Add(column, row);
            if (square.Kept != Bare) outdated.Add(column, row);
            if (square.Unchanged < Rest || age % Rest != 0) continue;
            Settling.Add(column, row);
            square.Kept = look;
        }
    }

    /// <summary>Lays the still picture over some squares, as far back as can be.</summary>
    private void Restore(SquareChoice where, StillPicture still, DrawTarget into)
    {
        into.Bind();
        gl.DrawInstead();
        restore.Use();
        restore.Set("window", grid.Window);
        still.Picture.Colour!.Bind();
        where.Cover(quads);
        quads.Draw();
    }
}
