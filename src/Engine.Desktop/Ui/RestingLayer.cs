using Silk.NET.OpenGL;

namespace Velmora.Engine.Desktop;

/// <summary>
/// Spares a software renderer the many layers of the interface, square by square: what is hidden is left out, and what rests is put
/// together once and shown as one picture from then on.
/// </summary>
internal sealed class RestingLayer : IDisposable
{
    private const int Across = 20;

    /// <summary>Frames without a change after which a square is worth keeping.</summary>
    private const int Rest = 3;

    /// <summary>The number of the sampler; those below it belong to the interface's own programs.</summary>
    private const int Unit = UiPrograms.DepthUnit + 1;

    private readonly GL gl;
    private readonly SquareGrid grid;
    private readonly UiTiles tiles;
    private readonly DrawTarget picture;
    private readonly UiBatch parts;
    private readonly ShaderProgram show;
    private readonly (ulong Look, int Unchanged, ulong? Kept)[] squares;

    /// <summary>Row by row: the squares that are drawn as they come, those that are kept from now on, and all that the picture shows.</summary>
    private readonly ulong[] changing, settling, resting;

    public RestingLayer(Gpu gpu, int width, int height)
    {
        gl = gpu.Gl;
        grid = new SquareGrid(width, height, Across);
        tiles = new UiTiles(grid);
        picture = new DrawTarget(gpu, width, height, depth: null);
        parts = new UiBatch(gpu);
        squares = new (ulong, int, ulong?)[grid.Columns * grid.Rows];
        changing = new ulong[grid.Rows];
        settling = new ulong[grid.Rows];
        resting = new ulong[grid.Rows];
        show = new ShaderProgram(gpu, UiShader.Vertex, """
            uniform sampler2D layer;
            out vec4 screen;
            void main() { screen = texelFetch(layer, ivec2(gl_FragCoord.xy), 0); }
            """);
    }

    public bool Suits(DrawTarget target) => grid.Suits(target);

    /// <summary>Pieces may look different from now on, also those that have not changed.</summary>
    public void Forget() => Array.Clear(squares);

    /// <summary>Draws the pieces of a batch, with blending switched on, and empties it.</summary>
    /// <param name="fades">Tells the pictures of fading groups from others.</param>
    public void Draw(UiBatch batch, int fades, UiPrograms programs, UiNeeds needs, DrawTarget target)
    {
        tiles.Survey(batch, fades);
        Sort();
        if (settling.AsSpan().ContainsAnyExcept(0ul))
        {
            Wipe(programs.ForEven(picture));
            DrawParts(settling, picture);
        }
        DrawParts(changing, target);
        ShowResting();
        batch.Clear();

        void DrawParts(ulong[] where, DrawTarget into)
        {
            tiles.Cut(batch, where, parts);
            into.Bind();
            parts.Draw(programs.For(into, parts.NeedsBlending ? needs | UiNeeds.Blending : needs), programs.ForEven(into));
        }
    }

    public void Dispose()
    {
        picture.Dispose();
        parts.Dispose();
        show.Dispose();
    }

    /// <summary>A few rows settle in a frame, so that it is not longer than those before.</summary>
    private void Sort()
    {
        int room = squares.Length / 4;
        for (int row = 0; row < grid.Rows; row++)
        {
            changing[row] = settling[row] = resting[row] = 0;
            for (int column = 0; column < grid.Columns; column++)
            {
                var tile = tiles[column, row];
                ref var square = ref squares[row * grid.Columns + column];
                square.Unchanged = square.Look == tile.Look ? Math.Min(square.Unchanged + 1, Rest) : 0;
                square.Look = tile.Look;
                if (square.Kept != tile.Look && square.Unchanged == Rest && tile.Pieces > 0 && room-- > 0)
                {
                    square.Kept = tile.Look;
                    settling[row] |= 1ul << column;
                }
                (square.Kept == tile.Look ? resting : changing)[row] |= 1ul << column;
            }
        }
    }

    private void Wipe(ShaderProgram even)
    {
        tiles.Cover(settling, parts);
        picture.Bind();
        gl.Disable(EnableCap.Blend);
        parts.Draw(even, even);
        gl.Enable(EnableCap.Blend);
    }

    private void ShowResting()
    {
        tiles.Cover(resting, parts);
        show.Use();
        show.Set("window", grid.Window);
        show.Set("layer", Unit);
        picture.Colour!.Bind(Unit);
        parts.Draw(show, show);
    }
}
