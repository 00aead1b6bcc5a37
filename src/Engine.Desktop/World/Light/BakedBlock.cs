using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A corner with its finished screen colour, relative to the middle of its block.</summary>
internal readonly record struct LitCorner(Vector3 Position, uint Colour);

/// <summary>How well something is lit: what is missing in view comes plain at first, then with rough shadows.</summary>
internal enum Finish
{
    Plain,
    Rough,
    Fine,
}

/// <summary>A lit block, ready to draw.</summary>
/// <param name="Ground">Row by row along x, from the lowest x and z: 0 is the darkest shade, 255 full light.</param>
internal sealed record BakedBlock(LitCorner[] Corners, int[] Triangles, Chunk[] Chunks, byte[] Ground)
{
    /// <summary>Texels of the ground along one side.</summary>
    public const int GroundSize = 256;

    /// <summary>The ground where nothing throws a shadow.</summary>
    public static readonly byte[] OpenGround = [.. Enumerable.Repeat(byte.MaxValue, GroundSize * GroundSize)];

    /// <summary>Below the finest, the proper light is still to come.</summary>
    public Finish Finish { get; init; } = Finish.Fine;

    public static BakedBlock Read(Stream from) =>
        new(KeptFiles.ReadArray<LitCorner>(from), KeptFiles.ReadArray<int>(from), KeptFiles.ReadArray<Chunk>(from), KeptFiles.ReadArray<byte>(from));

    public void Write(Stream to)
    {
        KeptFiles.WriteArray<LitCorner>(to, Corners);
        KeptFiles.WriteArray<int>(to, Triangles);
        KeptFiles.WriteArray<Chunk>(to, Chunks);
        KeptFiles.WriteArray<byte>(to, Ground);
    }

    /// <summary>Keeps only the corners that triangles use.</summary>
    public static BakedBlock Pack(List<Vertex> corners, uint[] colours, List<int> triangles, byte[] ground, float chunkSide)
    {
        var (sorted, chunks) = Chunk.Sort(triangles, corner => corners[corner].Position, chunkSide);
        var (kept, moved) = (new List<LitCorner>(), new int[corners.Count]);
        foreach (ref int corner in sorted.AsSpan())
        {
            if (moved[corner] == 0)
            {
                kept.Add(new LitCorner(corners[corner].Position, colours[corner]));
                moved[corner] = kept.Count;
            }
            corner = moved[corner] - 1;
        }
        return new BakedBlock([.. kept], sorted, chunks, ground);
    }
}
