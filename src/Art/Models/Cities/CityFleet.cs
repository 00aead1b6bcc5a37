namespace Velmora.Art;

/// <summary>The vehicles of an event city. They have the measures and the moving parts of the factory's, so the same cargo fits them.</summary>
/// <param name="Truck">Brings the berries.</param>
/// <param name="Berries">Loads the truck for its picture.</param>
/// <param name="Porter">Pushes the fork of a loader, or the barrel; it ends 0.7 steps before its middle.</param>
/// <param name="Fork">Its tray lies 0.36 steps high, from 0.85 to 2.1 steps ahead.</param>
/// <param name="Van">All that surrounds the hold of the order's van.</param>
internal sealed record CityFleet(
    Func<Palette, Paint, Clay> Truck, Func<Clay, Palette, Clay> Berries, Func<Palette, Paint, Clay> Porter, Func<Palette, Clay> Fork,
    Func<Palette, Paint, Clay> Van)
{
    public void Register(string theme)
    {
        foreach (var (name, colour) in Vehicles.TruckColours)
        {
            Catalogue.Replace(theme, "transport/truck" + name, p => Truck(p, colour(p)));
            Catalogue.Replace(theme, $"transport/truck{name}.full", p => Berries(Truck(p, colour(p)), p));
            Catalogue.Replace(theme, "transport/van" + name, p => Van(p, colour(p)).Add(Specials.Hold(p, colour(p))),
                ("left_door", p => Specials.Door(p, colour(p), -1)), ("right_door", p => Specials.Door(p, colour(p), 1)));
        }
        foreach (var (name, colour, load) in Vehicles.Loaders)
        {
            Catalogue.Replace(theme, "transport/loader" + name, p => Porter(p, colour(p)), ("fork", Fork));
            Catalogue.Replace(theme, $"transport/loader{name}.full", p => Porter(p, colour(p)).Add(Fork(p)).Add(load(p), 1.45, .36, 0, scale: .85));
        }
        Catalogue.Replace(theme, "transport/barrel_loader", BarrelLoader, ("barrel", Specials.Barrel));
    }

    /// <summary>One of the city's people, small enough for a seat.</summary>
    public static Clay Driver(Palette p) => new Clay().Add(p.Make("people/worker"), 0, 0, 0, scale: .72);

    private Clay BarrelLoader(Palette p)
    {
        var loader = new Clay().Add(Porter(p, p.RoofA), -.35, 0, 0).Add(Fork(p), -.45, .2, 0);
        foreach (int side in CityKit.Sides) loader.Cylinder(.07, .07, .5, p.RoofC, (.95, .5, side * .6), 6);
        return loader;
    }
}
