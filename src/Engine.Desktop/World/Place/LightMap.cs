using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The light of a place's ground in one texture, block by block. Ground outside lies in full light.</summary>
internal sealed class LightMap(Gpu gpu, float side) : IDisposable
{
    private const int BlockSize = BakedBlock.GroundSize;

    private Texture? texture;
    private (int X, int Z) first, count;

    /// <summary>Makes room for blocks between two corners; true when all of them have to be written again.</summary>
    public bool Reserve((int X, int Z) low, (int X, int Z) high)
    {
        var wanted = (high.X - low.X + 1, high.Z - low.Z + 1);
        if (texture is not null && first == low && count == wanted) return false;
        (first, count) = (low, wanted);
        texture?.Dispose();
        texture = new Texture(gpu, count.X * BlockSize, count.Z * BlockSize, PixelKind.One);
        var lit = new byte[texture.Width * texture.Height];
        Array.Fill(lit, byte.MaxValue);
        texture.Write(0, 0, texture.Width, texture.Height, lit);
        return true;
    }

    public void Write((int X, int Z) block, byte[] light) =>
        texture!.Write((block.X - first.X) * BlockSize, (block.Z - first.Z) * BlockSize, BlockSize, BlockSize, light);

    /// <summary>Gives a program the texture and where it lies in the world.</summary>
    public void Use(ShaderProgram program, int unit = 0)
    {
        texture?.Bind(unit);
        program.Set("mapLow", new Vector2(first.X - .5f, first.Z - .5f) * side);
        program.Set("mapSize", new Vector2(count.X, count.Z) * side);
    }

    public void Dispose() => texture?.Dispose();
}
