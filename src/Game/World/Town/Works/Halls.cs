/*
 * Furnishes the warehouse yard, the workshop yard, the office garden and the park gate; TownPlan
 * hands these methods to its plots, and each gets the Gardener of its plot. Places count from the
 * middle of the plot, east first and then north. Scenery comes from tables and scattering, while
 * whatever the game taps, shows or hides is a part with a name, often with a view built on it.
 * Where plants are scattered, that comes last, after the fixed things are placed and the ways are
 * kept free.
 */
using System.Numerics;

namespace Velmora.Game;

/// <summary>The large houses of the factory with their yards.</summary>
internal static class Halls
{
    /// <summary>
    /// Flowers fill two of the four entries, so they have twice the share of bushes or tufts.
    /// </summary>
    private const string Green = "place/flowers place/bush place/tuft place/flowers";

    /// <summary>
    /// The hall stands back, so that its piles lie in the open: goods come to them from the track in the south, and go on in the north to
    /// the truck that backs in from Order Road.
    /// </summary>
    public static void Warehouse(Gardener plot)
    {
        // Rows read model, size for grounds, east, north, turn, scale and room; what is left out
        // at the end takes its default. A ground turned by 90 has its second size from west to
        // east: the first paving, 9.8x57 at -8.9, covers -13.8 to -4 north, and Walls starts its
        // west side at that same -4.
        WarehouseWithPiles(plot, hallAt: new(-18.1f, 6.5f))
            .Arrange("""
                ground/paving  9.8x57     -5     -8.9   90
                ground/paving  9x1.4      18.4   20.1
                ground/paving  14x20.5     4.2    3     90
                ground/paving  9x24       18.9    8
                ground/grass 7x18          4     14.6   90
                place/bush                -2     14.5    0   .8
                place/flowers              2     15
                place/bench                6     14.5   90
                place/flowers             10.5   14.5   50
                ground/paving  7x22.5    -21.4  -17.3   90
                ground/paving  7x21.5     21.6  -17.3   90
                ground/loading 7.5x15     18.4    9.5
                ground/parking 4.6x10      2.6   -1     90
                ground/parking 4.6x10      2.6    7.5   90
                ground/parking 4.6x10    -22.4  -17.7   90
                ground/parking 4.6x10     19.6  -17.7   90
                ground/grass 8x32         28      3
                place/flowers             28     -9
                place/bush                29     -3
                place/flowers             27      2     70
                place/lamp                30     17
                """);
        plot.Part(PrestigeController.MarketingExpert, 26, 8, new(3, 3)).Home(static place => HiredManager.Build(place, "people/manager.1"));
        plot.Giver("card.sales.manager", 26, 14);
        Walls(plot);
    }

    /// <summary>
    /// Places the hall wherever the caller wants it within the plot, while the piles keep their
    /// place at the southern edge. The plot is returned so that the caller can go on furnishing it.
    /// </summary>
    public static Gardener WarehouseWithPiles(Gardener plot, Vector2 hallAt)
    {
        // Because it stands from the start, Landmark shows the built part and hides the building
        // site.
        plot.Landmark("warehouse", hallAt.X, hallAt.Y, new(23, 23), TapLayer.Warehouse, 15,
            static hall => hall.Put("warehouse/hall.empty", 0, 0, scale: .8f), stands: true);
        // The view needs the hall's place in the world, but hallAt counts from the plot and not
        // from the piles. It is therefore turned into a world place by the parent, which must
        // remain the plot: with the piles inside another part, the point would be wrong. North
        // becomes Z.
        plot.Part("piles", -.6f, -17, new(21, 6)).Tappable(TapLayer.Warehouse, 3)
            .Home(piles => WarehouseView.Build(piles, piles.Parent!.Pose.ToWorld(new(hallAt.X, 0, hallAt.Y))));
        // The deck covers just the room of the piles: turned by 90, it is 21 from west to east and
        // 6 from south to north.
        return plot.Pave("ground/deck", -.6f, -17, 6, 21, 90);
    }

    /// <summary>The workshop's first stones are laid; materials wait around it.</summary>
    public static void Workshop(Gardener plot)
    {
        // The blueprint lies in the middle of the 17x17 bay below, and the four cones stand 6.8
        // from it each way, as 31.5 - 6.8 = 24.7 and -14 + 6.8 = -7.2. Move all of them together.
        WorkshopView.Build(plot, houseAt: new(-6.8f, 0), blueprintAt: new(31.5f, -14));
        // The first two free strips follow the long hedges, and the third holds the track, 9 to 19
        // east, with 2 to spare on either side. They are set before the scattering at the end,
        // which would otherwise have no word of them.
        plot.Giver("card.workshop.manager", 22.5f, 6)
            .KeepFree(new(-27, -23, -3, -21)).KeepFree(new(-27, 22, -3, 23)).KeepFree(new(7, -24, 21, 24)).Arrange("""
                ground/track 10x51        14     0
                ground/grass 18x22        31.5   9
                ground/bay 17x17          31.5 -14
                place/cone                24.7  -7.2
                place/cone                38.3  -7.2
                place/cone                38.3 -20.8
                place/cone                24.7 -20.8
                place/pallet.planks      -25   -14      5  1.2  4
                place/pallet.bricks      -25    -5.5   -3  1.2  4
                place/pallet.planks      -25     3      4  1.2  4
                place/sand               -25    13      0  1.1  5
                place/pallet             -33   -11     90  1    4
                place/sacks              -33    -4     20  1.2  3
                place/sacks              -33     1     80  1.2  3
                farm/tractor             -34     9    200  1    5
                place/hut                -37    19      0  1.2  4
                place/billboard           30    14      0  1    7
                place/birch               37     4      0  1.2  4
                place/hedge.long         -15   -22     90  1    6
                place/hedge.long         -15    22.5   90  1    6
                """).Scatter("place/flowers place/bush place/tuft place/planter", 18, 2);
    }

    /// <summary>The office in its garden, where investors are received.</summary>
    public static void Office(Gardener plot)
    {
        plot.Part("office", -19, -4, new(27, 27)).Tappable(TapLayer.PlayerOffice, 15).Home(PlayerOfficeView.Build);
        // The free places are the paving north of the office and the gap between the office and
        // the investor. The investor's part gets a place and a tap here, but no model.
        plot.KeepFree(new(-28, 10, -6, 18)).KeepFree(new(-5, -16, 0, 0)).Part("investor", 5, -3, new(6, 6)).Tappable(TapLayer.Investor, 6);
        plot.Giver("hard.manager", 9.5f, 9).Giver("module.manager", 19, 17).Giver("card.trees.manager", -2, 17);
        // Comes before the scattering, so that the seasonal corner has its place first.
        Seasons.Decorate(plot);
        // The water and its basin, "place/fountain" in the table, are two things at the same
        // place, 25 east and 2 north, and must move together.
        plot.KeepFree(new(-4, -6, 17, 1)).Emit("fountain", 25, 2, 6.8f)
            .Busy(15, 8, 40, "people/visitor.5", "people/visitor.1").Busy(20, 7, 230, "people/visitor.2", "people/visitor.8").Arrange("""
            ground/path 16x7        5     1.5
            ground/paving  24x8   -17    14.2
            place/pine            -32.5  14     0  1.1  3
            ground/path 7x36       14     0
            place/fountain         25     2     0   .8  8
            place/lamp              9     3
            place/lamp              9    -9
            place/bench            19    12    90
            place/bench            19    -9     0
            place/blossom           8   -15     0  1.2  4
            place/tree             30    14     0  1.1  4
            """).Scatter(Green, 22, 2, 2);
    }

    /// <summary>The gate to the park, with its wheel behind the trees. Whatever belongs to the park leads there.</summary>
    public static void ParkGate(Gardener plot)
    {
        // The free strip is the path of 12x52 around 6 east. The glints differ in speed, and one
        // turns against the other two, so that they do not move in step.
        plot.KeepFree(new(0, -26, 12, 26)).Part("park gate", 6, 18, new(6, 18)).Tappable(TapLayer.ParkGate, 16).Put("park/gate", 0, 0, 0, 1.15f)
            .Moving("effect/glint", new(2, 22.5f, 2.5f), new RotateScale { Z = 40, Speed = 1.9f })
            .Moving("effect/glint", new(2, 19, -4), new RotateScale { Z = -30, Speed = 1.3f, Magniute = .8f })
            .Moving("effect/glint", new(2, 17.5f, 6), new RotateScale { Z = 30, Speed = 1.6f, Magniute = .7f });
        // The wheel takes up 24x24, but only the narrower part within it, 6x18, takes taps, up to
        // a height of 26.
        plot.Part("wheel", -14, -8, new(24, 24)).Home(BigWheel.Build).Part("ride", 0, 0, new(6, 18)).Tappable(TapLayer.ParkGate, 26);
        plot.Part("booth", -16, 16, new(6, 6)).Tappable(TapLayer.ParkGate, 6).Put("place/stall", 0, 0);
        // The horses are a model of their own, 1.7 above the ground, so that they turn while the
        // body stands still.
        plot.Part("carousel", 24, -10, new(18, 18)).Tappable(TapLayer.ParkGate, 12).Put("park/carousel.body", 0, 0)
            .Moving("park/carousel.horses", new(0, 1.7f, 0), new Rotate { Y = 16 });
        // The lamps stand 7 from the middle of the path, at -1 and 13, and so 1 outside its edges.
        plot.Arrange("""
            ground/path 12x52       6     0
            place/balloons         14    20
            place/balloons         -2    21    90
            place/table            22    10     0  1    5
            people/visitor.0        9    11   180
            people/visitor.6        5     8   190
            people/visitor.3        8    -4    20
            people/visitor.7       18     4   100   .8
            people/visitor.1        3   -15   180
            place/lamp             13    12
            place/lamp             -1    12
            place/lamp             13   -14
            place/lamp             -1   -18
            """).Scatter("place/tree place/blossom place/tree.light", 8, 3.5f, 4, 1.2f).Scatter(Green, 20, 2, 2);
    }

    /// <summary>A richer factory shows a finer wall around its warehouse.</summary>
    private static void Walls(Gardener plot)
    {
        // Only the north and west sides get a wall. Half is half the length of one piece: the
        // first middle lies that far inside the corner and the next follows after a whole piece,
        // so that ends meet. With 5, the middles in the north start at -31.2 + 5 = -26.2.
        const float West = -31.2f, North = 19.2f, East = 13, South = -4;
        (string Model, float Half)[] walls = [("place/fence.wood", 5), ("place/fence", 5), ("place/hedge", 7.5f)];
        // All three walls are built in the same place, and only the first is shown at the start.
        // The names count from 1, the index from 0.
        foreach (var (i, (wall, half)) in walls.Index())
            plot.Part($"warehouse wall {i + 1}", shown: i == 0).Line(wall, new(West + half, North), new(East - half, North), 2 * half, 90)
                .Line(wall, new(West, South + half), new(West, North - half), 2 * half);
    }
}
