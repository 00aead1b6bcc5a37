namespace Velmora.Game;

/// <summary>The berry fields: beds of bushes, and beside them the bay where a crane loads trucks. Until one is bought, its plot is for sale.</summary>
internal static class BerryFields
{
    private const int Beds = 3, Columns = 7, TapLayer = 6;
    private const float Step = 4.5f, BedEvery = 10.6f, BedWidth = Columns * Step + 1.6f, BedLength = 2 * Step + .6f;

    /// <summary>Bushes stand in the furrows, a little above the plot.</summary>
    private const float InBed = .7f;

    /// <summary>A field north of Berry Lane, with its bay at the lane.</summary>
    public static Action<Gardener> NorthOfLane(int number) => plot => Field(plot, number, 1);

    public static Action<Gardener> SouthOfLane(int number) => plot => Field(plot, number, -1);

    private static void Field(Gardener plot, int number, int side)
    {
        bool bought = number == 1;
        var field = plot.Part($"field {number}", 0, 0, plot.Size, bought).Tappable(TapLayer, 5);
        float lane = -plot.Size.Y / 2 * side;
        Bay(field, lane, side);
        for (int bed = 0; bed < Beds; bed++)
        {
            float north = lane + side * (26.3f + bed * BedEvery);
            field.Pave("ground/soil", 0, north, BedLength, BedWidth, 90);
            for (int row = 0; row < 2; row++)
                for (int column = 0; column < Columns; column++)
                    field.Put("field/Base_Tree.ripe", (column - (Columns - 1) / 2f) * Step, north + (row - .5f) * Step * side, (column * 53 + row * 29 + bed * 17) % 60 - 30,
                        .97f + (column * 5 + bed * 3 + row) % 4 * .03f, 2, InBed);
        }
        Edges(field, lane, side);
        if (!bought) ForSale(plot.Part($"for sale {number}", 0, 0, plot.Size));
    }

    /// <summary>Asphalt for the truck, room for ten boxes, and the crane over both.</summary>
    private static void Bay(Gardener field, float lane, int side)
    {
        const float Bridge = 15.6f;
        float middle = lane + side * 10.5f;
        field.Pave("ground/lane", 0, lane + side * 4.6f, 9, 32, 90).Pave("ground/tiles", 0, lane + side * 14.5f, 9, 30, 90)
            .Put("field/crane.rails", 0, middle, 90, 1, 0).Put("field/crane.bridge", -9, middle, 90, 1, up: Bridge).Put("field/crane.trolley", -9, middle + side * 4, 90, 1, 0, Bridge - .8f)
            .Put("field/crane.grabber", -9, middle + side * 4, 90, 1, 0, Bridge - 5);
        for (int i = 0; i < 5; i++) field.Put(i < 3 ? "produce/box" : "produce/box.empty", 4.5f - i * 3.9f + 3, lane + side * 13, i * 3 - 4);
        field.Put("produce/box", 7.5f, lane + side * 16.8f, 4).Put("produce/box", 3.6f, lane + side * 16.8f, -3);
    }

    /// <summary>What pickers and gardeners leave around a field.</summary>
    private static void Edges(Gardener field, float lane, int side)
    {
        float far = lane + side * (field.Size.Y - 3);
        field.Put("place/lamp", 22.5f, lane + side * 3).Put("place/lamp", -22.5f, lane + side * 3).Put("place/lamp", 22.5f, far)
            .Put("place/sign", 20, lane + side * 8, 90).Put("farm/scarecrow", -20.5f, lane + side * 38, 60, 1.2f).Put("farm/well", 21, lane + side * 30, 0, .9f, 4)
            .Put("place/keg.blue", 20, lane + side * 36).Put("place/keg.blue", 21.5f, lane + side * 39).Put("place/sacks", -20.5f, lane + side * 24, 80)
            .Put("place/tree", -20.5f, lane + side * 12, 0, 1.05f, 3.5f).Put("place/bush", -21, lane + side * 18, 0, 1, 2).Put("place/bush", 21, lane + side * 23, 70, 1, 2)
            .Put("place/hedge", -22, lane + side * 31, 0, 1, 3).Put("place/bench", 21, lane + side * 46, 90)
            .Scatter("place/flowers place/tuft place/flowers", 14, 1.8f, 2);
    }

    private static void ForSale(Gardener meadow)
    {
        var reach = meadow.Reach(3);
        Farmland.Fence(meadow, reach.X, reach.Y);
        meadow.Put("place/sign", 6, 6, 45, 1.7f, 3).Put("place/tree", -14, -12, 0, 1.35f, 4).Put("place/birch", -19, 6, 0, 1.3f, 4).Put("place/tree.light", 16, -16, 60, 1.2f, 4)
            .Put("place/rock", 12, 17, 0, 1.2f).Scatter("farm/sheep farm/cow", 5, 4, 8).Scatter("place/bush place/flowers place/tuft place/flowers", 26, 2, 4);
    }
}
