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

    private readonly GL _gl;
    private readonly SquareGrid _grid;
    private readonly UiTiles _tiles;
    private readonly DrawTarget _picture;
    private readonly UiBatch _parts;
    private readonly ShaderProgram _show;
    private readonly (ulong Look, int Unchanged, ulong? Kept)[] _squares;

    /// <summary>Row by row: the squares that are drawn as they come, those that are kept from now on, and all that the picture shows.</summary>
    private readonly ulong[] _changing, _settling, _resting;

    public RestingLayer(Gpu gpu, int width, int height)
    {
        _gl = gpu.Gl;
        _grid = new SquareGrid(width, height, Across);
        _tiles = new UiTiles(_grid);
        _picture = new DrawTarget(gpu, width, height, depth: null);
        _parts = new UiBatch(gpu);
        _squares = new (ulong, int, ulong?)[_grid.Columns * _grid.Rows];
        _changing = new ulong[_grid.Rows];
        _settling = new ulong[_grid.Rows];
        _resting = new ulong[_grid.Rows];
        _show = new ShaderProgram(gpu, UiShader.Vertex, """
            uniform sampler2D layer;
            out vec4 screen;
            void main() { screen = texelFetch(layer, ivec2(gl_FragCoord.xy), 0); }
            """);
    }

    public bool Suits(DrawTarget target) => _grid.Suits(target);

    /// <summary>Pieces may look different from now on, also those that have not changed.</summary>
    public void Forget() => Array.Clear(_squares);

    /// <summary>Draws the pieces of a batch, with blending switched on, and empties it.</summary>
    /// <param name="fades">Tells the pictures of fading groups from others.</param>
    public void Draw(UiBatch batch, int fades, UiPrograms programs, UiNeeds needs, DrawTarget target)
    {
        _tiles.Survey(batch, fades);
        Sort();
        if (_settling.AsSpan().ContainsAnyExcept(0ul))
        {
            Wipe(programs.ForEven(_picture));
            DrawParts(_settling, _picture);
        }
        DrawParts(_changing, target);
        ShowResting();
        batch.Clear();

        void DrawParts(ulong[] where, DrawTarget into)
        {
            _tiles.Cut(batch, where, _parts);
            into.Bind();
            _parts.Draw(programs.For(into, _parts.NeedsBlending ? needs | UiNeeds.Blending : needs), programs.ForEven(into));
        }
    }

    public void Dispose()
    {
        _picture.Dispose();
        _parts.Dispose();
        _show.Dispose();
    }

    /// <summary>A few rows settle in a frame, so that it is not longer than those before.</summary>
    private void Sort()
    {
        int room = _squares.Length / 4;
        for (int row = 0; row < _grid.Rows; row++)
        {
            _changing[row] = _settling[row] = _resting[row] = 0;
            for (int column = 0; column < _grid.Columns; column++)
            {
                var tile = _tiles[column, row];
                ref var square = ref _squares[row * _grid.Columns + column];
                square.Unchanged = square.Look == tile.Look ? Math.Min(square.Unchanged + 1, Rest) : 0;
                square.Look = tile.Look;
                if (square.Kept != tile.Look && square.Unchanged == Rest && tile.Pieces > 0 && room-- > 0)
                {
                    square.Kept = tile.Look;
                    _settling[row] |= 1ul << column;
                }
                (square.Kept == tile.Look ? _resting : _changing)[row] |= 1ul << column;
            }
        }
    }

    private void Wipe(ShaderProgram even)
    {
        _tiles.Cover(_settling, _parts);
        _picture.Bind();
        _gl.Disable(EnableCap.Blend);
        _parts.Draw(even, even);
        _gl.Enable(EnableCap.Blend);
    }

    private void ShowResting()
    {
        _tiles.Cover(_resting, _parts);
        _show.Use();
        _show.Set("window", _grid.Window);
        _show.Set("layer", Unit);
        _picture.Colour!.Bind(Unit);
        _parts.Draw(_show, _show);
    }
}
