/*
 * Builds two stages of the workshop's construction, Foundation and Shell, and sets up the burst of
 * coins. Both stages stand on the same Slab and share the Posts spacing, so one can take the
 * other's place without a shift. Register puts the models in the Catalogue and the effect in
 * ParticleEffects, which refers to the coin by its key.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The workshop on its way up, and the coins that fly when it is paid.</summary>
internal static class WorkshopSite
{
    private const string Brick = "D9684A";

    /// <summary>
    /// Serves for x and for z in the foundation, and for the scaffolding poles of the shell.
    /// </summary>
    private static readonly double[] Posts = [-2.6, 0, 2.6];

    public static void Register()
    {
        Catalogue.Add("workshop/foundation", Foundation);
        Catalogue.Add("workshop/shell", Shell);
        // The effect below names this key, so rename both together. Its coins burst once, swell
        // from .5 to 1.2, hold that size, and shrink to 0 at the end instead of vanishing at full
        // size.
        Catalogue.Add("effect/coin", _ => new Clay().Cylinder(.3, .3, .09, new Paint("FFC62E").Lit("B36A00", .4), default, 10));
        ParticleEffects.Add("coins", new ParticleEffect("effect/coin")
        {
            Burst = 28, Loops = false, Life = 1.7f, Speed = 26, Spread = 28, Radius = 3, Pull = new(0, -30, 0), Spin = 300,
            Size = Engine.Curve.Through(Ease.Linear, (0, .5), (.15, 1.2), (.85, 1.2), (1, 0)),
        });
    }

    private static Clay Slab(Palette p) => new Clay().Box(6.8, .4, 6.8, p.Cream, default, .12);

    /// <summary>The posts stand, and the first rows of bricks are laid between them.</summary>
    private static Clay Foundation(Palette p)
    {
        var site = Slab(p)
            .Box(5.4, 1.1, .36, Brick, (0, .4, -2.6), .05).Box(.36, .8, 5.4, Brick, (-2.6, .4, 0), .05)
            .Box(.36, .4, 2.6, Brick, (2.6, .4, -1.3), .05).Box(1.3, .4, .36, Brick, (-2, .4, 2.6), .05)
            .Box(5.5, .22, .22, p.Wood, (0, 2.7, -2.6), .04).Box(.22, .22, 5.5, p.Wood, (-2.6, 2.7, 0), .04)
            .Box(2, .4, 1.1, p.Wood, (.4, .4, .2), .05).Box(1, .5, .8, Brick, (-1.2, .4, -1.2), .05);
        // The grid of nine leaves out its middle. Posts at the back or the left are 2.4 high, so
        // that from the slab at .4 they reach 2.8 and hold the beams at 2.7; the other three stop
        // at 1.8.
        foreach (double x in Posts)
            foreach (double z in Posts)
                if (x != 0 || z != 0) site.Box(.28, x < 0 || z < 0 ? 2.4 : 1.4, .28, p.Wood, (x, .4, z), .04);
        return site;
    }

    /// <summary>The walls are up in their scaffolding, under bare beams.</summary>
    private static Clay Shell(Palette p)
    {
        var wall = p.RoofC.Shaded(.88);
        // Walls run from .4 to 3.1, where the beams lie. At the front two pieces of 1.6 around -2
        // and 2 leave a doorway 2.4 wide, closed from 2.5 up by the lintel.
        var site = Slab(p)
            .Box(5.6, 2.7, .4, wall, (0, .4, -2.6), .1).Box(.4, 2.7, 5.6, wall, (-2.6, .4, 0), .1).Box(.4, 2.7, 5.6, wall, (2.6, .4, 0), .1)
            .Box(1.6, 2.7, .4, wall, (-2, .4, 2.6), .1).Box(1.6, 2.7, .4, wall, (2, .4, 2.6), .1).Box(5.6, .6, .4, wall, (0, 2.5, 2.6), .1)
            .Extrude([(-.9, 0), (.9, 0), (-.9, 1.25)], 5.5, .05, p.RoofA.Shaded(.88), (0, 3.3, -1.75), (0, -90, 0))
            .Box(.6, .1, 5.6, p.Wood, (3.15, 1.9, 0), .02);
        foreach (double z in new[] { -1.75, 0, .9, 1.75 }) site.Box(5.7, .22, .24, p.Wood, (0, 3.1, z), .04);
        foreach (double z in new[] { -1.3, 0, 1.3 }) site.Box(.1, .8, .8, p.Dark, (2.8, .9, z), .03);
        foreach (double z in Posts) site.Cylinder(.07, .07, 3, p.RoofB, (3.35, .3, z), 6);
        return site.Pipe((3.35, 2.8, -2.6), (3.35, 2.8, 2.6), .05, p.RoofB, 4).Pipe((3.35, .5, -2.6), (3.35, 1.9, 0), .05, p.RoofB, 4);
    }
}
