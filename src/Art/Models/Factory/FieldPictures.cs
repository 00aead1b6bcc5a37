namespace Velmora.Art;

/// <summary>Little scenes for the window of the fields: beds of each tree, a meadow for sale, and people at their work.</summary>
internal static class FieldPictures
{
    private const double Side = 4.2, Top = .3;

    private static readonly Paint Picker = "FF8A2E", Waterer = "45A8F2";

    public static void Register()
    {
        foreach (string tree in Bushes.Ids) Catalogue.Add($"field/{tree}.patch", p => Patch(p, tree));
        Catalogue.Add("field/meadow", p => Lawn(p).Add(p.Make("place/sign"), .6, Top, .6, -45, 1.1).Add(p.Make("place/tree"), -1.1, Top, -1, 0, .8)
            .Add(p.Make("place/bush"), 1.3, Top, -1.2).Add(p.Make("place/flowers"), -1.1, Top, 1.3));
        Catalogue.Add("field/pickers",
            p => Worker(p, "people/worker.orange", Picker, cheers: false).Add(p.Make("field/Base_Tree.ripe"), .65, 0, -.95, 0, .95));
        Catalogue.Add("field/pickers.trained", p => Worker(p, "people/worker.orange", Picker, cheers: true)
            .Add(p.Make("produce/box.fine"), .75, 0, -.7, 8, .9).Add(p.Make("produce/box.fine"), .75, .62, -.7, -8, .85));
        Catalogue.Add("field/waterers",
            p => Worker(p, "people/worker", Waterer, cheers: false).Add(p.Make("field/Base_Tree.green"), .65, 0, -.95, 0, .95));
        Catalogue.Add("field/waterers.trained", p => Worker(p, "people/worker", Waterer, cheers: true).Add(Bushes.Can(p), .65, .4, -.55, 45, 2.1));
    }

    private static Clay Lawn(Palette p) => new Clay().Box(Side, Top, Side, p.Grass, default, .12);

    private static Clay Patch(Palette p, string tree)
    {
        var patch = Lawn(p).Box(Side - .5, .14, Side - .5, p.Soil, (0, Top, 0), .06);
        foreach (int x in CityKit.Sides)
            foreach (int z in CityKit.Sides) patch.Add(p.Make($"field/{tree}.ripe"), x * .88, Top + .1, z * .88, x * 30 + z * 50, 1.02);
        return patch;
    }

    /// <summary>Leans back, so that the viewer above sees the face under the hat.</summary>
    /// <param name="native">Who does this work in the event cities.</param>
    private static Clay Worker(Palette p, string native, Paint shirt, bool cheers)
    {
        var worker = p == Palettes.Factory
            ? Welcome.Cheerer(p, shirt, p.RoofC, leftUp: cheers, rightUp: true)
            : new Clay().Add(p.Make(native), default, scale: 1.25);
        return new Clay().Add(worker, (.3, 0, .35), (0, -45, 16));
    }
}
