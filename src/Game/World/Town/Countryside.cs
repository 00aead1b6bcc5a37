/*
 * Scatters plants and rocks over the visible land, trying one spot in each square of a grid and
 * skipping those on or near plots, streets, river or railway.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>The land around the town, as far as the widest window sees it: woods with clearings, cut by roads and the river.</summary>
internal static class Countryside
{
    private const float Every = 12, Roadside = 4;

    private static readonly string[] Trees = ["place/pine", "place/tree", "place/pine", "place/birch", "place/tree.light", "place/pine", "place/bush",
        "place/rock"];
    private static readonly string[] Clearing =
        ["place/flowers", "place/tuft", "place/bush", "place/birch", "place/flowers", "place/rock", "place/tree"];

    public static void Plant(Gardener land)
    {
        Patch[] taken = [.. TownPlan.Plots.Select(plot => plot.Patch), .. TownPlan.Streets.Select(street => street.Patch), TownPlan.River,
            TownPlan.Railway];
        // The fixed seed gives the same countryside on each run.
        var chance = new Random(7);
        int number = 0;
        var seen = TownPlan.Seen;
        for (float east = seen.West; east < seen.East; east += Every)
            for (float north = seen.South; north < seen.North; north += Every)
            {
                // Drawn before the check below, so a skipped spot does not shift the later ones.
                var at = new Vector2(east + chance.NextSingle() * Every, north + chance.NextSingle() * Every);
                // Slow waves make broad woods and clearings instead of a mix at each step.
                float wood = MathF.Sin(east * .021f + 1) + MathF.Sin(north * .027f) + MathF.Sin((east + north) * .013f);
                if (Array.Exists(taken, patch => patch.Grown(Roadside).Holds(at))) continue;
                number++;
                string[] kinds = wood < -.7f ? Clearing : Trees;
                // Steps of 5 reach all kinds in lists of 8 or 7. Number 1 takes entry 5, with 47
                // and 1.31 as the last arguments.
                land.Put(kinds[number * 5 % kinds.Length], at.X, at.Y, number * 47 % 360, 1.15f + number * 7 % 5 * .08f);
            }
    }
}
