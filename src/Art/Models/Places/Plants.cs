using Velmora.Engine;

namespace Velmora.Art;

/// <summary>Trees, flowers and hedges.</summary>
internal static class Plants
{
    public static void Register()
    {
        Catalogue.Add("place/tree", p => Tree(p, p.Leaf));
        Catalogue.Add("place/tree.light", p => Tree(p, p.LightLeaf));
        Catalogue.Add("place/pine", Pine);
        Catalogue.Add("place/flowers", Flowers);
        Catalogue.Add("place/tuft", p => new Clay().Cone(.12, .34, p.LightLeaf, default, 4).Cone(.1, .26, p.LightLeaf, (.2, 0, .08), 4));
        Catalogue.Add("place/hedge", p => Hedge(p, 4.5));
        Catalogue.Add("place/hedge.long", p => Hedge(p, 7.5));
    }

    private static Clay Tree(Palette p, Paint crown) => new Clay()
        .Cylinder(.16, .24, 1.1, p.Trunk, default, 7)
        .Ball(.95, crown, (0, 1.75, 0))
        .Ball(.68, crown, (.5, 1.5, .35))
        .Ball(.62, p.LightLeaf, (-.45, 1.55, .3))
        .Ball(.66, p.LightLeaf, (.02, 2.42, 0));

    private static Clay Pine(Palette p) => new Clay()
        .Cylinder(.15, .2, .6, p.Trunk, default, 7)
        .Cone(1, 1.3, p.Leaf, (0, .45, 0), 8)
        .Cone(.78, 1.2, p.Leaf, (0, 1.25, 0), 8)
        .Cone(.52, 1.1, p.LightLeaf, (0, 2, 0), 8);

    private static Clay Flowers(Palette p)
    {
        Colour[] colours = ["FF6FA5", "FFD23F", "FFFFFF", "FF8A4C"];
        var places = new[] { (-.6, .3), (.5, .55), (.1, -.5), (-.2, .65), (.65, -.15), (-.5, -.4), (.05, .1) };
        var bed = new Clay();
        foreach (var (i, (x, z)) in places.Index()) bed.Ball(.15, colours[i % 4], (x, .12, z), 0);
        return bed;
    }

    private static Clay Hedge(Palette p, double length) => new Clay().Box(length, .55, .7, p.LightLeaf, default, .16);
}
