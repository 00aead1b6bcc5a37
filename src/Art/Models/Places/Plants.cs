/*
 * Grows trees, flowers, hedges and rocks from a few balls, cones and cylinders, and enters them in
 * the Catalogue. Variants of one plant share a builder and differ by a crown colour or a length.
 * Nothing is random: uneven shapes come from fixed lists of places, so a plant looks the same each
 * time it is built.
 */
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
        Catalogue.Add("place/reeds", p => Reeds(p));
        Catalogue.Add("place/rock", p => new Clay().Ball(.5, "C9C3D6", (0, .2, 0), 0, (1.2, .8, 1)).Ball(.3, "B9B2CA", (.55, .1, .25), 0));
        Catalogue.Add("place/bush", p => new Clay().Ball(.5, p.Leaf, (0, .3, 0)).Ball(.38, p.LightLeaf, (.42, .26, .22))
            .Ball(.34, p.LightLeaf, (-.3, .3, .3)));
        Catalogue.Add("place/birch", Birch);
        Catalogue.Add("place/blossom", p => new Clay().Cylinder(.14, .2, 1, p.Trunk, default, 7).Ball(.9, "FFB3CF", (0, 1.7, 0))
            .Ball(.62, "FFC9DC", (.5, 1.5, .35))
            .Ball(.56, "FFC9DC", (-.4, 1.6, .35)).Ball(.6, "FFA3C4", (.02, 2.3, 0)));
    }

    /// <summary>
    /// Only the two lower balls take the crown's colour; the others stay light. With LightLeaf as
    /// the crown, as in "place/tree.light", the whole tree has one green.
    /// </summary>
    private static Clay Tree(Palette p, Paint crown) => new Clay()
        .Cylinder(.16, .24, 1.1, p.Trunk, default, 7)
        .Ball(.95, crown, (0, 1.75, 0))
        .Ball(.68, crown, (.5, 1.5, .35))
        .Ball(.62, p.LightLeaf, (-.45, 1.55, .3))
        .Ball(.66, p.LightLeaf, (.02, 2.42, 0));

    /// <summary>
    /// Each cone starts inside the one below, at 1.25 under a tip at 1.75 and at 2 under a tip at
    /// 2.45, so no bare trunk shows between them.
    /// </summary>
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
        // The colours repeat after four, so the fifth flower is pink again. The 4 must not exceed
        // the number of colours, or the index would run past the array.
        foreach (var (i, (x, z)) in places.Index()) bed.Ball(.15, colours[i % 4], (x, .12, z), 0);
        return bed;
    }

    private static Clay Hedge(Palette p, double length) => new Clay().Box(length, .55, .7, p.LightLeaf, default, .16);

    private static Clay Reeds(Palette p)
    {
        var reeds = new Clay();
        // Heights go round in threes and colours in twos, so neighbours differ: the five reeds are
        // .9, 1.1, 1.3, .9 and 1.1 high.
        foreach (var (i, (x, z)) in new[] { (0.0, 0.0), (.3, .2), (-.25, .25), (.1, -.3), (-.3, -.15) }.Index())
            reeds.Cone(.09, .9 + i % 3 * .2, i % 2 > 0 ? p.Leaf : p.LightLeaf, (x, 0, z), 4);
        return reeds.Capsule(.07, .2, "9A6240", (.1, 1.15, .1), sides: 5);
    }

    private static Clay Birch(Palette p) => new Clay()
        .Cylinder(.1, .14, 2, "FFF6EC", default, 7).Cylinder(.125, .13, .1, p.Dark, (0, .6, 0), 7).Cylinder(.12, .125, .08, p.Dark, (0, 1.1, 0), 7)
        .Ball(.62, "A6DB55", (0, 2.2, 0), 1, (1, 1.3, 1)).Ball(.48, "C2E66B", (.28, 1.8, .25), 1, (1, 1.2, 1))
        .Ball(.42, "B4E05E", (-.25, 2.9, 0), 1, (1, 1.2, 1));
}
