/*
 * Draws the ground of the space city by overriding pieces of CityGround. Site and Way take the
 * base's model and add lights to it, Platform does the same with Deck, and Island and Bend are
 * built anew from plates. Stars stands apart, as a public sheet that needs no instance.
 */
using static Velmora.Art.CityKit;

namespace Velmora.Art;

/// <summary>Floating rocks in four layers, and ways with lights along their edges.</summary>
internal sealed class SpaceGround() : CityGround("space")
{
    private static readonly Paint Cyan = new Paint("8FF3FF").Lit("20C8FF", .7), Pink = new Paint("FF8CC6").Lit("FF3A90", .7);

    /// <summary>A sheet of stars, so flat that it costs no more than ground.</summary>
    public static Clay Stars(double length, double width)
    {
        const double StepsForEach = 26;
        Paint[] colours = ["FFFFFF", "8FF3FF", "FFFFFF", "FFE27A", "FFB3DC"];
        // The fixed seed gives the same sky each time. The order of the draws matters too: size,
        // then x, then z for each star.
        var (stars, chance) = (new Clay(), new Random(3));
        for (int i = 0; i < length * width / StepsForEach; i++)
        {
            // The third power makes most stars small: a draw of .5 gives .09, in a range from .07
            // to just under .23.
            double size = .07 + Math.Pow(chance.NextDouble(), 3) * .16;
            var outline = Curve.Round((chance.NextDouble() - .5) * length, (chance.NextDouble() - .5) * width, size, 6);
            stars.Plate(outline, 0, 0, colours[i % colours.Length].Even.Shining(.8), 0);
        }
        return stars;
    }

    protected override Clay Island(double length, double width)
    {
        // Larger islands get thicker layers. With a shorter side of 10 a layer is 1.4, so the
        // three tops lie .9, 2.3 and 3.7 below Bare.
        double layer = .7 + Math.Min(length, width) * .07;
        (double Share, Paint Paint)[] below = [(.96, "7B63D6"), (.8, "6650BE"), (.56, "7B63D6")];
        var rock = new Clay().Plate(Oval(length, width, .03), Bare, 1, P.Grass.Shaded(.9), .26);
        // Each layer is .2 thicker than the distance to the next, so they overlap and no gap
        // opens.
        foreach (var (i, (share, paint)) in below.Index())
            rock.Plate(Oval(length * share, width * share, .05 + i * .03, i + 1, 36), Bare - .9 - i * layer, layer + .2, paint.Shaded(.78), .35);
        return rock;
    }

    /// <summary>With a ring of lights around the machines.</summary>
    protected override Clay Platform(double length, double width)
    {
        var platform = Deck(length, width);
        foreach (var (x, z, yaw) in new Curve(Oval(length - 1.5, width - 1.5), closed: true).Middles(1.6))
            platform.Box(.8, .02, .16, Cyan.Even, (x, -.02, z), 0, (0, yaw, 0));
        return platform;
    }

    protected override Clay Site(double length, double width) => base.Site(length, width)
        .Around(8, length * .41, (site, _, x, z) => site.Ball(.11, Cyan, (x, .2, z), 0));

    protected override Clay Way(double length, double width)
    {
        var way = base.Way(length, width);
        // Rounds down: a length of 6 gives four lights, at x -2.25, -.75, .75 and 2.25. Below 1.4
        // the count is 0 and the loop, with its division by count, does not run.
        int count = (int)(length / 1.4);
        for (int i = 0; i < count; i++)
        {
            double x = ((i + .5) / count - .5) * length;
            way.Box(.75, .02, .22, Cyan.Even, (x, Road, 0), 0);
            foreach (int side in Sides) way.Ball(.16, i % 2 == 0 ? Cyan : Pink, (x, Road - .08, side * (width / 2 + .04)), 0);
        }
        return way;
    }

    /// <summary>
    /// Half as large again as asked, and .04 and .06 above Road, so it covers the ways that run
    /// under it.
    /// </summary>
    protected override Clay Bend(double length, double width) => new Clay()
        .Plate(Oval(length * 1.5, width * 1.5), Road + .04, .4, P.Kerb.Even, .05)
        .Plate(Oval(length * 1.5 - .7, width * 1.5 - .7), Road + .06, .02, P.Road.Even, 0)
        .Cylinder(.3, .3, .02, Cyan.Even, (0, Road + .06, 0), 12);
}
