using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The berry bushes of the fields. Every kind of tree that a player can win has its own colours; each grows in four stages.</summary>
internal static class Bushes
{
    private sealed record Kind(string Id, Paint? Leaf = null, Paint? Light = null, Colour? Berry = null, Paint? Blossom = null);

    private static readonly Kind[] Kinds =
    [
        new("Base_Tree"),
        new("Common_Tree", "3FA86B", "63C77B", "FF6A3D"),
        new("Common_Tree_1", "7DB93A", "A2D44B", "C6257F"),
        new("Rare_Tree_1", "2F9E8F", "52C4A8", "3D8BFF"),
        new("Rare_Tree_2", "5AA33C", "86C94A", "FFC22E", "FFFFFF"),
        new("Rare_Tree_3", "B2558F", "D477A8", "FFE36B"),
        new("Rare_Tree_4", "4C8FD1", "74B6EC", "FFFFFF"),
        new("Epic_Tree_1", "8A5BD6", "AE84F0", "FF9D2E", "FFD6F2"),
        new("Epic_Tree_2", "E0812E", "F7A545", "D81E4C", "FFF0B0"),
        new("Epic_Tree_3", "D9A91E", "F5CE47", "F23B8E", "FFFFFF"),
    ];

    public static void Register()
    {
        foreach (var kind in Kinds)
        {
            Clay Grown(Palette p, Colour berry, double size)
            {
                var bush = Leaves(kind.Leaf ?? p.Leaf, kind.Light ?? p.LightLeaf);
                if (kind.Blossom is { } blossom) Sprinkle(bush, Blossoms, blossom, .1);
                return size > 0 ? Sprinkle(bush, Berries, new Paint(berry) { Shade = (.85, 1.15), Glow = p.Berry.Glow }, size) : bush;
            }
            Colour Ripe(Palette p) => kind.Berry ?? p.Berry.Colour;
            Catalogue.Add($"field/{kind.Id}.bare", p => Grown(p, default, 0));
            Catalogue.Add($"field/{kind.Id}.green", p => Grown(p, "D3E86A", .09));
            Catalogue.Add($"field/{kind.Id}.yellow", p => Grown(p, Colour.Mix("FFD35A", Ripe(p), .25f), .125));
            Catalogue.Add($"field/{kind.Id}.ripe", p => Grown(p, Ripe(p), .16));
        }
    }

    private static readonly Point[] Berries =
    [
        (.3, .82, .42), (-.28, .78, .46), (.66, .56, .42), (.02, .5, .82), (-.62, .58, .42),
        (.3, 1.12, .2), (-.2, 1.16, .24), (.62, .78, -.02), (.32, .36, .7), (-.4, .3, .62),
    ];

    private static readonly Point[] Blossoms = [(.02, 1.28, .05), (.5, .72, .3), (-.5, .78, .2), (0, .72, .56)];

    private static Clay Leaves(Paint dark, Paint light) => new Clay()
        .Ball(.62, dark, (0, .5, 0))
        .Ball(.46, light, (.38, .42, .22))
        .Ball(.44, dark, (-.38, .4, .16))
        .Ball(.42, light, (.02, .86, .05))
        .Ball(.36, light, (-.12, .42, .48));

    private static Clay Sprinkle(Clay bush, Point[] places, Paint paint, double size)
    {
        foreach (var place in places) bush.Ball(size, paint, place, 0, smooth: true);
        return bush;
    }
}
