using System.Numerics;

namespace Velmora.Game;

/// <summary>What farmers make of a plot.</summary>
internal static class Farmland
{
    /// <summary>Fruit trees in rows, with boxes, a ladder's width apart, and bees for them.</summary>
    public static void Orchard(Gardener plot)
    {
        var (east, north) = Corner(plot, 4);
        plot.Line("place/fence.wood", new(-east, -north - 1), new(east, -north - 1), 10, 90)
            .Put("farm/hive", -east + 2, north - 2).Put("farm/hive", -east + 6, north - 3).Put("farm/hive", -east + 3, north - 7)
            .Put("produce/box", east - 4, -north + 5, 12).Put("produce/box", east - 4, -north + 9, -8).Put("place/sacks", east - 8, -north + 5, 30)
            .KeepFree(new(-east, north - 9, -east + 9, north + 3));
        for (float at = -east + 4; at <= east - 6; at += 11)
            for (float along = -north + 6; along <= north - 10; along += 10.5f)
                plot.Put(((int)(at + along) & 1) == 0 ? "farm/fruit_tree" : "farm/fruit_tree.gold", at, along, at * 37 + along * 11, 1.1f, 3.5f);
        Meadow(plot, 8);
    }

    public static void Sunflowers(Gardener plot) => Crops(plot, "farm/sunflowers");

    public static void Wheat(Gardener plot) => Crops(plot, "farm/wheat");

    public static void Lavender(Gardener plot) => Crops(plot, "farm/lavender");

    /// <summary>Two beds of vegetables, each half with its own.</summary>
    public static void Vegetables(Gardener plot)
    {
        Crops(plot, "farm/cabbages", "farm/pumpkins");
    }

    /// <summary>Cows or sheep behind a wooden fence, with hay and water.</summary>
    public static void Pasture(Gardener plot)
    {
        var (east, north) = Corner(plot, 3);
        Fence(plot, east, north);
        plot.Put("place/tree", -east + 7, -north + 7, 0, 1.3f, 4).Put("place/tree.light", east - 8, -north + 6, 40, 1.15f, 4)
            .Put("farm/hay", -2, north - 6, 20, 1, 3).Put("farm/hay", 3, north - 7, 80, 1, 3).Put("farm/well", east - 7, north - 8, 0, 1, 4)
            .Scatter("farm/sheep", 4, 4, 8).Scatter("farm/cow", 3, 5, 8);
        Meadow(plot, 10);
    }

    /// <summary>Farmhouse, barn and silo around a yard.</summary>
    public static void Farmyard(Gardener plot)
    {
        var (east, north) = Corner(plot, 3);
        plot.Pave("ground/path", 2, 2, 26, north * 2 + 2).Pave("ground/path", -10, -north / 3, 18, 6)
            .Put("farm/barn", -13, -13, 0, 1, 13).Put("farm/silo", -15, 3, 0, 1, 5).Put("home/farmhouse", 15, 13, 0, 1, 12)
            .Put("farm/tractor", 3, -8, 35, 1, 5).Put("farm/well", 4, 7, 0, 1, 4)
            .Put("farm/hay", -3, -20, 15, 1, 3).Put("farm/hay", 2, -20, -10, 1, 3).Put("farm/hay", -.5f, -20, 5, .9f, 3)
            .Put("produce/box", 9, -14, 8).Put("produce/box", 9, -18, -6).Put("produce/box.empty", 13, -17, 20).Put("place/sacks", 13, -12, 60)
            .Put("place/tree", -18, 20, 0, 1.3f, 4).Put("place/tree.light", 20, -6, 50, 1.2f, 4).Put("farm/fruit_tree", -8, 20, 0, 1, 3.5f).Put("farm/fruit_tree.gold", -1, 21, 80, 1, 3.5f)
            .Scatter("farm/hen", 6, 1.5f, new Patch(-6, -4, 10, 8)).Put("people/visitor.4", 7, 3, 120);
        Meadow(plot, 8);
    }

    /// <summary>The old mill on its meadow, with wheat around it.</summary>
    public static void Mill(Gardener plot)
    {
        var (east, north) = Corner(plot, 4);
        plot.Put("farm/mill", -4, -4, 0, 1.15f, 10).Put("place/sacks", 6, 3, 20).Put("place/sacks", 8, -2, 80).Put("place/fence.wood", 12, -8, 0).Put("place/fence.wood", 12, 2, 0);
        Bed(plot, "farm/wheat", east - 6, 0, 12, north * 2);
        Bed(plot, "farm/wheat", -2, north - 5, east * 2 - 22, 10);
        plot.Put("place/tree", -east + 4, -north + 4, 0, 1.2f, 4).Put("place/pine", -east + 5, north - 14, 0, 1.2f, 4);
        Meadow(plot, 9);
    }

    /// <summary>Greenhouses and flower beds.</summary>
    public static void Nursery(Gardener plot)
    {
        var (east, north) = Corner(plot, 4);
        for (float at = -east + 8; at < east - 4; at += 27)
        {
            plot.Put("farm/greenhouse", at, -north + 9, 0, 1, 11).Put("place/planter", at + 7, -north + 1, 0).Put("place/planter", at + 7, -north + 7, 0);
            Bed(plot, "farm/lavender", at + 1, north - 7, 13, 13);
            Bed(plot, "farm/cabbages", at + 14, north - 7, 10, 13);
        }
        Meadow(plot, 10);
    }

    /// <summary>A bed of plants that run in rows to the north.</summary>
    public static void Bed(Gardener plot, string plant, float east, float north, float width, float length)
    {
        const float Row = 4.5f, Clump = 7;
        plot.Pave("ground/soil", east, north, width, length)
            .Grid(plant, new(east, north), ((int)((width - 1) / Row), (int)((length - 1) / Clump)), new(Row, Clump), 2.5f);
    }

    /// <summary>Flowers and tufts wherever nothing stands.</summary>
    public static void Meadow(Gardener plot, int count) => plot.Scatter("place/flowers place/tuft place/tuft", count, 2.5f, 2);

    public static void Fence(Gardener plot, float east, float north) => plot
        .Line("place/fence.wood", new(-east + 5, -north), new(east - 5, -north), 10, 90).Line("place/fence.wood", new(-east + 5, north), new(east - 5, north), 10, 90)
        .Line("place/fence.wood", new(-east, -north + 5), new(-east, north - 5), 10).Line("place/fence.wood", new(east, -north + 5), new(east, north - 5), 10);

    private static void Crops(Gardener plot, params ReadOnlySpan<string> plants)
    {
        var (east, north) = Corner(plot, 4);
        float width = (east * 2 - 4) / 2, length = north * 2 - 2;
        Bed(plot, plants[0], -width / 2 - 2, 0, width, length);
        Bed(plot, plants[^1], width / 2 + 2, 0, width, length);
        plot.Put("farm/scarecrow", 0, 3, 100, 1.15f).Put("produce/box", .5f, -north + 4, 10).Scatter("place/flowers place/tuft", 8, 1, .5f);
    }

    private static Vector2 Corner(Gardener plot, float margin) => plot.Reach(margin);

    private static void Deconstruct(this Vector2 place, out float east, out float north) => (east, north) = (place.X, place.Y);
}
