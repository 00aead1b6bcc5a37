/*
 * Furnishes the office in an actor's theme by overriding what OfficeSet asks for: colours, a
 * figure, and clay for garden, furniture, wall, car and logo. The members do not depend on one
 * another's results; they share the Velvet paint and the helpers and colours inherited from
 * OfficeSet. Mask is the one builder of its own, used twice by Logo.
 */
namespace Velmora.Art;

/// <summary>Red velvet and limelight.</summary>
internal sealed class ActorSet() : OfficeSet("Actor")
{
    private static readonly Paint Velvet = "DC2F52";

    public override Paint Wallpaper => "FFC9CF";

    public override (Paint Rim, Paint Middle) Rug => (Velvet, "FFD98A");

    /// <summary>
    /// Makes a new Figure with each read. The star is turned 90 degrees about y to face along x,
    /// the side on which the chest piece sits.
    /// </summary>
    public override Figure Character => new(Velvet)
    {
        Hair = "FFDD7A", Skirt = true,
        Holds = _ => new Clay().Cylinder(.05, .1, .3, Gold, (.05, 0, 0), 8).Add(Star(.18, Gold), (.05, .44, 0), (0, 90, 0)),
        Dress = (body, _) => body.Box(.1, .14, .46, Night, (.28, 1.15, 0), .04).Ring(.27, .12, White, (0, .92, 0), default, 12),
    };

    public override Clay Garden(Palette p)
    {
        var bed = Bed(White, p.Lawn).Box(1.3, .54, 2.06, Velvet, (0, .06, 0), .03)
            .Cylinder(.08, .3, .9, Gold, (0, .6, -.4), 8).Add(Star(.7, Gold), (0, 2, -.4));
        foreach (double side in Both)
        {
            bed.Ball(.62, p.Leaf, (side * 1.45, 1.05, 0));
            // Five steps of 1.26 radians make about one full turn, so the small balls ring the
            // bush evenly. At .44 out and .37 up they lie just under its surface and stick out.
            for (int i = 0; i < 5; i++) bed.Ball(.17, Velvet, (side * 1.45 + Math.Cos(i * 1.26) * .44, 1.42, Math.Sin(i * 1.26) * .44), 0);
        }
        return bed;
    }

    public override Clay Furniture(Palette p)
    {
        var table = Desk(White, Velvet).Add(Chair(Velvet, Gold, 1.4))
            .Disc(.8, .14, p.Glass, (-.9, 2.3, -.4), Upright, 20).Ring(.82, .08, Gold, (-.9, 2.3, -.4), Upright)
            .Box(.9, .6, .14, Night, (1.1, 1.37, .2), .02).Box(.9, .14, .16, White, (1.1, 2.1, .2), .02, (0, 0, 18));
        // Steps of .52 radians, about 30 degrees, take seven bulbs from 0 to 3.12, the upper half
        // of the mirror's rim.
        for (int i = 0; i < 7; i++) table.Ball(.13, p.Lamp, (-.9 + Math.Cos(i * .52) * .85, 2.3 + Math.Sin(i * .52) * .85, -.3));
        return table;
    }

    public override Clay Wall(Palette p)
    {
        var stage = Frame(Gold, Night).Add(Star(.55, p.Lamp), (0, .95, .14)).Box(3.1, .4, .5, Velvet, (0, 1.8, 0), .15);
        foreach (double side in Both)
            stage.Cylinder(.4, .2, 1.75, Velvet, (side * 1.12, .1, .1), 7).Ring(.28, .06, Gold, (side * 1.12, .7, .1), default, 10);
        return stage;
    }

    /// <summary>
    /// The star is tipped by -90 degrees to lie flat on the bonnet.
    /// </summary>
    public override Clay Car(Palette p) => Chassis(p, Velvet, 3.7)
        .Box(1.6, .1, 1.2, Night, (-.35, 1, 0), .04).Box(.3, .5, 1.2, White, (-.9, 1.05, 0), .12)
        .Box(.1, .55, 1.4, p.Glass, (.55, 1, 0), .03, (0, 0, 22)).Box(3.3, .1, 1.66, White, (0, .8, 0), .03)
        .Add(Star(.32, Gold), (1.2, 1.02, 0), (-90, 0, 0));

    /// <summary>
    /// The laughing mask lies .2 in front of the weeping one, so it covers the overlap.
    /// </summary>
    public override Clay Logo(Palette p) => Mask(Velvet, .45, -.22, 0, 0).Add(Mask(Gold, -.38, .15, .2, 180));

    /// <param name="mouth">0 weeps, 180 laughs.</param>
    private static Clay Mask(Paint paint, double x, double y, double z, double mouth)
    {
        // The mouth is half a ring, and 180 turns it over. Its centre moves with it: weeping, it
        // arches from y - .45 up to y - .19; laughing, it hangs from y - .15 down to y - .41, so
        // both fill nearly the same part of the face.
        var mask = new Clay().Ball(.7, paint, (x, y, z), 2, (.9, 1.1, .25))
            .Add(new Clay().Ring(.26, .06, Night, default, (0, 90, 0), 14, 180), (x, y - (mouth > 0 ? .15 : .45), z + .16), (90 + mouth, 0, 0));
        foreach (double side in Both) mask.Ball(.12, Night, (x + side * .24, y + .2, z + .12));
        return mask;
    }
}
