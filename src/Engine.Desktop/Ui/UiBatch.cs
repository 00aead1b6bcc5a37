using System.Numerics;
using System.Runtime.InteropServices;

namespace Velmora.Engine.Desktop;

/// <summary>A rectangle in pixels along the axes of its frame, with what its corners carry.</summary>
internal readonly record struct Face(Vector2 Low, Vector2 High, Vector2 PlaceLow, Vector2 PlaceHigh, Colour Top, Colour Bottom, Vector4 Shape)
{
    public float Cut { get; init; }

    /// <summary>It has neither edges nor a picture, and is large.</summary>
    public bool IsEven { get; init; }
}

/// <summary>Collects pieces of the interface in their order and draws all of them in one call, save large even ones.</summary>
internal sealed class UiBatch : IDisposable
{
    private readonly List<(int First, bool Even)> _runs = [];
    private readonly TriangleBuffer<UiCorner> _buffer;
    private UiCorner[] _corners = new UiCorner[4096];
    private int _indexed;

    public UiBatch(Gpu gpu) => _buffer = new TriangleBuffer<UiCorner>(gpu);

    /// <summary>Corners collected so far, four to a piece.</summary>
    public int Count { get; private set; }

    /// <summary>Some picture does not lie pixel on pixel.</summary>
    public bool NeedsBlending { get; private set; }

    public Span<UiCorner> From(int first) => _corners.AsSpan(first, Count - first);

    /// <summary>Whether the piece that begins at a corner is a large even one.</summary>
    public bool IsEven(int first)
    {
        int run = _runs.Count - 1;
        while (_runs[run].First > first) run--;
        return _runs[run].Even;
    }

    /// <summary>Equal for equal pieces.</summary>
    public int Fingerprint()
    {
        var hash = new HashCode();
        hash.AddBytes(MemoryMarshal.AsBytes(From(0)));
        return hash.ToHashCode();
    }

    public void Add(in PixelFrame frame, in Face face)
    {
        Span<UiCorner> piece = stackalloc UiCorner[Clipping.MostCorners];
        piece[0] = Corner(frame, face, face.Low, face.PlaceLow, face.Top);
        piece[1] = Corner(frame, face, new(face.Low.X, face.High.Y), new(face.PlaceLow.X, face.PlaceHigh.Y), face.Bottom);
        piece[2] = Corner(frame, face, face.High, face.PlaceHigh, face.Bottom);
        piece[3] = Corner(frame, face, new(face.High.X, face.Low.Y), new(face.PlaceHigh.X, face.PlaceLow.Y), face.Top);

        NeedsBlending |= face.Shape.X < 0 && !LiesOnPixels(piece[0], piece[2]);
        BeginRun(face.IsEven);
        int count = Clipping.ToBox(piece, 4, frame.ClipLow, frame.ClipHigh);
        if (frame.Filling == Filling.Whole) Add(piece[..count]);
        else AddShare(piece[..count], frame.Filling);
    }

    /// <summary>Adds a finished piece with edges or a picture.</summary>
    public void Add(in UiCorner a, in UiCorner b, in UiCorner c, in UiCorner d)
    {
        BeginRun(false);
        Append(a, b, c, d);
    }

    /// <summary>Adds what lies in a box of a finished piece.</summary>
    public void AddPart(ReadOnlySpan<UiCorner> whole, Vector2 low, Vector2 high, bool even)
    {
        Span<UiCorner> piece = stackalloc UiCorner[Clipping.MostCorners];
        whole.CopyTo(piece);
        NeedsBlending |= whole[0].Shape.X is < 0 and not UiShader.Faded && !LiesOnPixels(whole[0], whole[2]);
        BeginRun(even);
        Add(piece[..Clipping.ToBox(piece, whole.Length, low, high)]);
    }

    public void Clear()
    {
        Remove(0);
        NeedsBlending = false;
    }

    /// <summary>Takes the pieces from a corner on out again.</summary>
    public void Remove(int first)
    {
        Count = first;
        while (_runs.Count > 0 && _runs[^1].First >= first) _runs.RemoveAt(_runs.Count - 1);
    }

    /// <summary>Draws everything collected and starts anew.</summary>
    public void Draw(ShaderProgram program, ShaderProgram evenProgram)
    {
        if (Count == 0) return;
        if (Count > _indexed) Index();
        _buffer.FillCorners(_corners.AsSpan(0, Count));
        for (int i = 0; i < _runs.Count; i++)
        {
            int first = _runs[i].First, end = i + 1 < _runs.Count ? _runs[i + 1].First : Count;
            (_runs[i].Even ? evenProgram : program).Use();
            _buffer.Draw(first / 4 * 6, (end - first) / 4 * 6);
        }
        Clear();
    }

    public void Dispose() => _buffer.Dispose();

    /// <summary>Whole pixels of the atlas on whole ones of the window.</summary>
    private static bool LiesOnPixels(in UiCorner low, in UiCorner high)
    {
        const float Nearly = .01f;
        Vector2 from = new(low.Position.X, low.Position.Y), to = new(high.Position.X, high.Position.Y);
        var off = Vector2.Abs(from - new Vector2(MathF.Round(from.X), MathF.Round(from.Y)))
            + Vector2.Abs(Vector2.Abs(to - from) - Vector2.Abs(high.Place - low.Place));
        return off.X < Nearly && off.Y < Nearly;
    }

    private void BeginRun(bool even)
    {
        if (_runs.Count == 0 || _runs[^1].Even != even) _runs.Add((Count, even));
    }

    private void Append(in UiCorner a, in UiCorner b, in UiCorner c, in UiCorner d)
    {
        if (Count + 4 > _corners.Length) Array.Resize(ref _corners, _corners.Length * 2);
        (_corners[Count], _corners[Count + 1], _corners[Count + 2], _corners[Count + 3]) = (a, b, c, d);
        Count += 4;
    }

    private static UiCorner Corner(in PixelFrame frame, in Face face, Vector2 along, Vector2 place, Colour colour) =>
        new(new Vector3(frame.OnWindow(along), frame.Depth), place, colour, face.Shape, face.Cut);

    /// <summary>Divides a piece along both lines and the pixels on them; within each part the shown share changes evenly.</summary>
    private void AddShare(ReadOnlySpan<UiCorner> piece, in Filling filling)
    {
        Span<UiCorner> strip = stackalloc UiCorner[Clipping.MostCorners], part = stackalloc UiCorner[Clipping.MostCorners];
        for (int i = -1; i <= 1; i++)
        {
            int across = Clipping.ToStrip(piece, strip, filling.First, i);
            for (int k = -1; k <= 1; k++)
            {
                int count = Clipping.ToStrip(strip[..across], part, filling.Second, k);
                float most = 0;
                foreach (ref var corner in part[..count])
                {
                    float share = filling.Share(new Vector2(corner.Position.X, corner.Position.Y));
                    corner.Colour = corner.Colour.WithAlpha(corner.Colour.Alpha * share);
                    most = MathF.Max(most, share);
                }
                if (most > 0) Add(part[..count]);
            }
        }
    }

    private void Add(ReadOnlySpan<UiCorner> piece)
    {
        for (int i = 1; i + 1 < piece.Length; i += 2) Append(piece[0], piece[i], piece[i + 1], piece[Math.Min(i + 2, piece.Length - 1)]);
    }

    private void Index()
    {
        _indexed = _corners.Length;
        int[] indices = new int[_indexed / 4 * 6];
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++) indices[i] = i / 6 * 4 + order[i % 6];
        _buffer.Fill(_corners, indices, oftenChanged: true);
    }
}
