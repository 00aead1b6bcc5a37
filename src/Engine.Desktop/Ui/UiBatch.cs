using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A rectangle in pixels along the axes of its frame, with what its corners carry.</summary>
internal readonly record struct Face(Vector2 Low, Vector2 High, Vector2 PlaceLow, Vector2 PlaceHigh, Colour Top, Colour Bottom, Vector4 Shape)
{
    public float Cut { get; init; }
}

/// <summary>Collects pieces of the interface in their order and draws all of them in one call.</summary>
internal sealed class UiBatch : IDisposable
{
    private readonly TriangleBuffer<UiCorner> buffer;
    private UiCorner[] corners = new UiCorner[4096];
    private int indexed;

    public UiBatch(Gpu gpu) => buffer = new TriangleBuffer<UiCorner>(gpu);

    /// <summary>Corners collected so far, four to a piece.</summary>
    public int Count { get; private set; }

    public Span<UiCorner> From(int first) => corners.AsSpan(first, Count - first);

    public void Add(in PixelFrame frame, in Face face)
    {
        Span<UiCorner> piece = stackalloc UiCorner[Clipping.MostCorners];
        piece[0] = Corner(frame, face, face.Low, face.PlaceLow, face.Top);
        piece[1] = Corner(frame, face, new(face.Low.X, face.High.Y), new(face.PlaceLow.X, face.PlaceHigh.Y), face.Bottom);
        piece[2] = Corner(frame, face, face.High, face.PlaceHigh, face.Bottom);
        piece[3] = Corner(frame, face, new(face.High.X, face.Low.Y), new(face.PlaceHigh.X, face.PlaceLow.Y), face.Top);

        int count = Clipping.ToBox(piece, 4, frame.ClipLow, frame.ClipHigh);
        if (frame.Filling == Filling.Whole) Add(piece[..count]);
        else AddShare(piece[..count], frame.Filling);
    }

    public void Add(in UiCorner a, in UiCorner b, in UiCorner c, in UiCorner d)
    {
        if (Count + 4 > corners.Length) Array.Resize(ref corners, corners.Length * 2);
        (corners[Count], corners[Count + 1], corners[Count + 2], corners[Count + 3]) = (a, b, c, d);
        Count += 4;
    }

    /// <summary>Takes the pieces from a corner on out again.</summary>
    public void Remove(int first) => Count = first;

    /// <summary>Draws everything collected with the program in use and starts anew.</summary>
    public void Draw()
    {
        if (Count > indexed) Index();
        buffer.FillCorners(corners.AsSpan(0, Count));
        buffer.Draw(0, Count / 4 * 6);
        Count = 0;
    }

    public void Dispose() => buffer.Dispose();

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
        for (int i = 1; i + 1 < piece.Length; i += 2) Add(piece[0], piece[i], piece[i + 1], piece[Math.Min(i + 2, piece.Length - 1)]);
    }

    private void Index()
    {
        indexed = corners.Length;
        int[] indices = new int[indexed / 4 * 6];
        ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++) indices[i] = i / 6 * 4 + order[i % 6];
        buffer.Fill(corners, indices, oftenChanged: true);
    }
}
