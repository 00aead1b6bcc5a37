using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The light of a place's ground in one texture, block by block. Ground outside lies in full light.</summary>
internal sealed class LightMap(Gpu gpu, float side) : IDisposable
{
    private const int BlockSize = BakedBlock.GroundSize;

    /// <summary>Blocks along one side; what lies farther out, such as things put away, must do without.</summary>
    private const int Most = 24;

    private Texture? texture;
    private (int X, int Z) first, count;

    /// <summary>Makes room for blocks; true when all of them have to be written again.</summary>
    public bool Reserve(IReadOnlyCollection<(int X, int Z)> blocks)
    {
        var (x, z) = (Range(blocks.Select(block => block.X)), Range(blocks.Select(block => block.Z)));
        var (low, wanted) = ((x.First, z.First), (x.Count, z.Count));
        if (texture is not null && first == low && count == wanted) return false;
        (first, count) = (low, wanted);
        texture?.Dispose();
        texture = new Texture(gpu, count.X * BlockSize, count.Z * BlockSize, PixelKind.One);
        var lit = new byte[texture.Width * BlockSize];
        Array.Fill(lit, byte.MaxValue);
        for (int row = 0; row < count.Z; row++) texture.Write(0, row * BlockSize, texture.Width, BlockSize, lit);
        return true;
    }

    public void Write((int X, int Z) block, byte[] light)
    {
        var (x, z) = (block.X - first.X, block.Z - first.Z);
        if ((uint)x < count.X && (uint)z < count.Z) texture!.Write(x * BlockSize, z * BlockSize, BlockSize, BlockSize, light);
    }

    /// <summary>Gives a program the texture and where it lies in the world.</summary>
    public void Use(ShaderProgram program, int unit = 0)
    {
        texture?.Bind(unit);
        program.Set("mapLow", new Vector2(first.X - .5f, first.Z - .5f) * side);
        program.Set("mapSize", new Vector2(count.X, count.Z) * side);
    }

    public void Dispose() => texture?.Dispose();

    /// <summary>All numbers, or those around the middle one.</summary>
    private static (int First, int Count) Range(IEnumerable<int> numbers)
    {
        int[] sorted = [.. numbers.Order()];
        int middle = sorted[sorted.Length / 2], low = Math.Max(sorted[0], middle - Most / 2), high = Math.Min(sorted[^1], middle + Most / 2);
        return (low, high - low + 1);
    }
}
