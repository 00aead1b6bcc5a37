namespace Velmora.Engine.Desktop;

/// <summary>
/// The light on the ground of a place: the maps of its blocks lie in one texture, in the order in which they came, and a table knows
/// where. Ground without a map lies in full light.
/// </summary>
internal sealed class LightMap : IDisposable
{
    /// <summary>For shaders: how much light falls on a place of the ground, x and z in world units, from 0 to 1.</summary>
    public static readonly string Glsl = FormattableString.Invariant($$"""
        uniform sampler2D lightMaps, lightTable;
        uniform float lightSide;
        vec2 lightTexel(vec2 place)
        {
            vec2 block = place / lightSide + .5;
            vec2 slot = texelFetch(lightTable, ivec2(floor(block)) & {{TableSize - 1}}, 0).rg * 255;
            return (slot - 1) * {{BlockSize}} + clamp(fract(block) * {{BlockSize}}, .5, {{BlockSize}} - .5);
        }
        float lightOn(vec2 place)
        {
            vec2 texel = lightTexel(place);
            return texel.x < 0 ? 1. : texture(lightMaps, texel / vec2(textureSize(lightMaps, 0))).r;
        }
        float roughLightOn(vec2 place)
        {
            vec2 texel = lightTexel(place);
            return texel.x < 0 ? 1. : texelFetch(lightMaps, ivec2(texel), 0).r;
        }
        """);

    /// <summary>Blocks along one side after which the table begins anew.</summary>
    private const int TableSize = 256;

    /// <summary>Maps in a row of the texture, and as many rows: few at first, then so many more, and no more than every graphics card can hold.</summary>
    private const int FirstRow = 8, Growth = 2, LongestRow = 16;

    private const int BlockSize = BakedBlock.GroundSize;

    private readonly Gpu gpu;
    private readonly float side;
    private readonly Texture table;
    private readonly Dictionary<(int X, int Z), (int Slot, byte[] Light)> blocks = [];
    private readonly Stack<int> free = [];
    private Texture? maps;
    private int row;

    public LightMap(Gpu gpu, float side)
    {
        this.gpu = gpu;
        this.side = side;
        table = new Texture(gpu, TableSize, TableSize, PixelKind.Two, smooth: false);
        table.Write(0, 0, TableSize, TableSize, new byte[TableSize * TableSize * 2]);
    }

    /// <summary>Sets the light of a block, or takes it away.</summary>
    public void Write((int X, int Z) block, byte[]? light)
    {
        if (blocks.Remove(block, out var old)) free.Push(old.Slot);
        if (light is not null && (free.Count > 0 || Grow()))
        {
            blocks[block] = (free.Pop(), light);
            Upload(block);
        }
        else Point(block, 0, 0);
    }

    /// <summary>Gives a program that uses <see cref="Glsl"/> its textures, in two units from a first one on.</summary>
    public void Use(ShaderProgram program, int unit = 0)
    {
        table.Bind(unit + 1);
        (maps ?? table).Bind(unit);
        program.Set("lightMaps", unit);
        program.Set("lightTable", unit + 1);
        program.Set("lightSide", side);
    }

    public void Dispose()
    {
        table.Dispose();
        maps?.Dispose();
    }

    private bool Grow()
    {
        if (row == LongestRow) return false;
        int before = row * row;
        row = row == 0 ? FirstRow : row + Growth;
        for (int slot = row * row - 1; slot >= before; slot--) free.Push(slot);
        maps?.Dispose();
        maps = new Texture(gpu, row * BlockSize, row * BlockSize, PixelKind.One);
        foreach (var block in blocks.Keys) Upload(block);
        return true;
    }

    private void Upload((int X, int Z) block)
    {
        var (slot, light) = blocks[block];
        maps!.Write(slot % row * BlockSize, slot / row * BlockSize, BlockSize, BlockSize, light);
        Point(block, (byte)(slot % row + 1), (byte)(slot / row + 1));
    }

    private void Point((int X, int Z) block, byte column, byte line) =>
        table.Write(block.X & (TableSize - 1), block.Z & (TableSize - 1), 1, 1, [column, line]);
}
