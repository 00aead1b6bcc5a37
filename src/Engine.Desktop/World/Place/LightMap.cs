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

    /// <summary>Maps in a row of the texture, and as many rows: as every graphics card can hold them.</summary>
    private const int LongestRow = 16;

    private const int BlockSize = BakedBlock.GroundSize;

    private readonly Gpu _gpu;
    private readonly float _side;
    private readonly Texture _table;
    private readonly Dictionary<(int X, int Z), (int Slot, byte[] Light)> _blocks = [];
    private readonly Stack<int> _free = [];
    private Texture? _maps;
    private int _row;

    public LightMap(Gpu gpu, float side)
    {
        _gpu = gpu;
        _side = side;
        _table = new Texture(gpu, TableSize, TableSize, PixelKind.Two, smooth: false);
        _table.Write(0, 0, TableSize, TableSize, new byte[TableSize * TableSize * 2]);
    }

    /// <summary>Makes room for the maps of so many blocks, before the first is seen: in the middle of the game a larger texture takes long.</summary>
    public void Reserve(int blocks)
    {
        int before = _row;
        _row = Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(blocks)), before, LongestRow);
        if (_row == before) return;

        for (int slot = _row * _row - 1; slot >= before * before; slot--) _free.Push(slot);
        _maps?.Dispose();
        _maps = new Texture(_gpu, _row * BlockSize, _row * BlockSize, PixelKind.One);
        foreach (var block in _blocks.Keys) Upload(block);
    }

    /// <summary>Sets the light of a block, or takes it away.</summary>
    public void Write((int X, int Z) block, byte[]? light)
    {
        if (_blocks.Remove(block, out var old)) _free.Push(old.Slot);
        if (light is not null && _free.Count > 0)
        {
            _blocks[block] = (_free.Pop(), light);
            Upload(block);
        }
        else Point(block, 0, 0);
    }

    /// <summary>Gives a program that uses <see cref="Glsl"/> its textures, in two units from a first one on.</summary>
    public void Use(ShaderProgram program, int unit = 0)
    {
        _table.Bind(unit + 1);
        (_maps ?? _table).Bind(unit);
        program.Set("lightMaps", unit);
        program.Set("lightTable", unit + 1);
        program.Set("lightSide", _side);
    }

    public void Dispose()
    {
        _table.Dispose();
        _maps?.Dispose();
    }

    private void Upload((int X, int Z) block)
    {
        var (slot, light) = _blocks[block];
        _maps!.Write(slot % _row * BlockSize, slot / _row * BlockSize, BlockSize, BlockSize, light);
        Point(block, (byte)(slot % _row + 1), (byte)(slot / _row + 1));
    }

    private void Point((int X, int Z) block, byte column, byte line) =>
        _table.Write(block.X & (TableSize - 1), block.Z & (TableSize - 1), 1, 1, [column, line]);
}
