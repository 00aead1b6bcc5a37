namespace Velmora.Art;

/// <summary>Registers the machines of an event city in their three grades: the finer ones stand on gold, between the city's ornaments.</summary>
/// <param name="ornament">Some two steps high, and slim.</param>
internal sealed class CityLine(string theme, Func<Palette, Clay> ornament)
{
    private const double Corner = 1.45;

    /// <param name="mover">Has the name of the factory's part, and a seat of its own.</param>
    /// <param name="others">Keep the seats that they have in the factory.</param>
    public CityLine Add(string name, Func<Palette, Clay> body, Part mover, params (string Name, Func<Palette, Clay> Build)[] others)
    {
        Catalogue.Replace(theme, name, body, mover, others);
        foreach (int grade in (int[])[2, 3]) Catalogue.Replace(theme, $"{name}.{grade}", p => Adorn(body(p), p, grade), mover, others);
        return this;
    }

    /// <summary>Marks the place of the machine that can be bought next.</summary>
    public CityLine AddSite()
    {
        Catalogue.Replace(theme, "place/builders_site", p => new Clay()
            .Cylinder(1.75, 1.9, .2, p.Cream, default, 20).Cylinder(1.5, 1.5, .04, p.RoofC.Even, (0, .2, 0), 20)
            .Cylinder(1.25, 1.25, .04, p.Floor.Even, (0, .22, 0), 20)
            .Around(2, 1.7, (site, _, x, z) => site.Add(ornament(p), x, .1, z, -45, .8), 135));
        return this;
    }

    /// <summary>The corner towards the viewer stays free.</summary>
    private Clay Adorn(Clay machine, Palette p, int grade)
    {
        var gold = new Paint("FFC93C").Lit("AA5500", .15);
        machine.Cylinder(2.02, 2.1, .14, gold, default, 24);
        foreach (int side in CityKit.Sides) machine.Add(ornament(p), side * Corner, 0, -side * Corner, -45, grade > 2 ? 1.35 : .95);
        if (grade == 2) return machine;
        return machine.Ring(1.95, .12, gold, (0, .3, 0), steps: 20).Add(ornament(p), -Corner, 0, -Corner, -45, 2.1)
            .Around(12, 1.95, (c, _, x, z) => c.Ball(.17, p.RoofA.Shining(.3), (x, .42, z), 0));
    }
}
