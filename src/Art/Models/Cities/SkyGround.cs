/*
 * Draws the ground of the sky city by overriding the pieces that CityGround defines, using its
 * outlines, heights and palette. Islands are a flat plate hidden in balls, and a bend is simply a
 * larger island. Way and Bridge share Rainbow and differ only in rise and number of steps.
 */
namespace Velmora.Art;

/// <summary>Clouds with terraces on them, and rainbows for ways.</summary>
internal sealed class SkyGround() : CityGround("sky")
{
    private static readonly Paint[] Colours = ["FF6F8E", "FFA94D", "FFE066", "7BDC7A", "5AB8FF", "B08CFF"];

    /// <summary>Puffs all round, and larger ones below them where they can be seen.</summary>
    protected override Clay Island(double length, double width)
    {
        var cloud = new Clay().Plate(Oval(length, width), Bare, 1.2, SkyMachines.White, .3);
        double least = .8 + Math.Min(length, width) * .015;
        foreach (var (i, (x, z, _)) in new Curve(Oval(length, width), closed: true).Middles(least * 1.9).Index())
        {
            // Sizes run through the factors 1, 1.14, 1.28 and 1.42 by index, so the edge looks
            // uneven yet is the same on each build.
            double size = least * (1 + i * 5 % 4 * .14);
            // Taking the size off the height keeps the tops .04 below Road, however large the
            // ball.
            cloud.Ball(size, SkyMachines.White, (x, Road - .04 - size, z), 2);
            if (x + z > least && i % 2 == 0) cloud.Ball(size * 1.4, SkyMachines.White, (x * .9, Bare - size * 1.9, z * .9), 2);
        }
        return cloud;
    }

    protected override Clay Deck(double length, double width) => new Clay()
        .Plate(Oval(length + .6, width + .6), -.04, .14, P.RoofC.Even, .05)
        .Plate(Oval(length, width), -.02, .02, P.Floor.Even, 0)
        .Plate(Oval(length * .66, width * .66), 0, .02, P.Tile.Even, 0);

    protected override Clay Way(double length, double width) => Rainbow(length, width, 0, 1);

    protected override Clay Bend(double length, double width) => Island(length * 1.4, width * 1.4);

    /// <summary>
    /// The rise grows with the length up to 2.4, reached at a length of about 10.9.
    /// </summary>
    protected override Clay Bridge(double length, double width) => Rainbow(length, width, Math.Min(length * .22, 2.4), 16);

    private static Clay Rainbow(double length, double width, double rise, int steps)
    {
        var rainbow = new Clay();
        double band = width / Colours.Length;
        // The extra .01 lets neighbouring bands overlap and hides the seams.
        foreach (var (i, colour) in Colours.Index())
            for (int step = 0; step < steps; step++)
                rainbow.Plank(At(step, i), At(step + 1, i), band + .01, colour.Even.Shining(.12));
        return rainbow;

        // With one step and no rise this gives just the two ends, a flat plank. Step is a double,
        // so the division keeps its fraction.
        Point At(double step, int i) => ((step / steps - .5) * length, Road + Math.Sin(step / steps * Math.PI) * rise, (i + .5) * band - width / 2);
    }
}
