namespace Velmora.Game;

/// <summary>
/// The berry fields: beds of bushes, and beside them the bay where a crane loads trucks. Until one is bought, its plot is for sale.
/// </summary>
internal static class BerryFields
{
    private const int Beds = 3, Columns = 7, TapLayer = 6;
    private const float Step = 4.9f, BedEvery = 11.1f, BedWidth = Columns * Step + 1.4f, BedLength = 2 * Step + .5f, FirstBed = 25.6f;

    /// <summary>Bushes stand in the furrows, a little above the plot; the crane's bridge rides high above it.</summary>
    private const float InBed = .7f, Bridge = 15.6f;

    /// <summary>The bay lies at the lane; everything else follows from there, away from it.</summary>
    public static Action<Gardener> NorthOfLane(int number) => plot => Plant(plot, number, -plot.Size.Y / 2, 1);

    public static Action<Gardener> SouthOfLane(int number) => plot => Plant(plot, number, plot.Size.Y / 2, -1);

    private static void Plant(Gardener plot, int number, float lane, int side)
    {
        bool bought = number == 1;
        var field = plot.Part($"field {number}", 0, 0, plot.Size, bought).Tappable(TapLayer, 5);
        Bay(field, lane, side);
        for (int bed = 0; bed < Beds; bed++) Bushes(field, lane + side * (FirstBed + bed * BedEvery), bed);
        Edges(field, lane, side);
        if (!bought) ForSale(plot.Part($"for sale {number}", 0, 0, plot.Size), number);
    }

    /// <summary>Room for the truck and for ten boxes, and the crane over both.</summary>
    private static void Bay(Gardener field, float lane, int side)
    {
        float middle = lane + side * 10.5f, boxes = lane + side * 13;
        field.Pave("ground/track", 0, lane + side * 4.8f, 9, 32, 90).Pave("ground/tiles", 0, lane + side * 14.5f, 9, 30, 90)
            .Put("field/crane.rails", 0, middle, 90).Put("field/crane.bridge", -9, middle, 90, up: Bridge)
            .Put("field/crane.trolley", -9, middle + side * 4, 90, up: Bridge - .8f)
            .Put("field/crane.grabber", -9, middle + side * 4, 90, up: Bridge - 1.9f)
            .KeepFree(new(-17, MathF.Min(lane, lane + side * 19), 17, MathF.Max(lane, lane + side * 19)));
        for (int i = 0; i < 5; i++) field.Put(i < 3 ? "produce/box" : "produce/box.empty", 7.5f - i * 3.9f, boxes, i * 3 - 4);
        for (int i = 0; i < 2; i++) field.Put("produce/box", 7.5f - i * 3.9f, boxes + side * 3.8f, 4 - i * 7);
    }

    private static void Bushes(Gardener field, float north, int bed)
    {
        field.Pave("ground/soil", 0, north, BedLength, BedWidth, 90);
        for (int row = 0; row < 2; row++)
            for (int column = 0; column < Columns; column++)
                field.Put("field/Base_Tree.ripe", (column - (Columns - 1) / 2f) * Step, north + (row - .5f) * Step,
                    (column * 53 + row * 29 + bed * 17) % 60 - 30, 1.07f + (column * 5 + bed * 3 + row) % 4 * .03f, up: InBed);
    }

    /// <summary>What pickers and gardeners leave around a field.</summary>
    private static void Edges(Gardener field, float lane, int side) => field
        .Put("place/sign", 20.5f, lane + side * 14.5f, 90).Put("farm/scarecrow", -21, lane + side * 40, 60, 1.2f)
        .Put("farm/well", 21, lane + side * 31, 0, .9f, 4)
        .Put("place/keg.blue", 20.5f, lane + side * 37).Put("place/keg.blue", 22, lane + side * 40).Put("place/sacks", -21, lane + side * 24, 80)
        .Put("place/tree", -21, lane + side * 12, 0, 1.05f, 3.5f).Put("place/bush", -21, lane + side * 18)
        .Put("place/bush", 21.5f, lane + side * 23, 70)
        .Put("place/hedge", -22.3f, lane + side * 32, room: 3).Put("place/bench", 21.5f, lane + side * 47, 90)
        .Put("place/planter", 19, lane + side * 18, 90)
        .KeepFree(new(-30, MathF.Min(lane, lane + side * 10), 30, MathF.Max(lane, lane + side * 10)))
        .Scatter("place/flowers place/tuft place/flowers", 16, 1.6f, 2);

    /// <summary>Each of the plots for sale is somebody's favourite place until then.</summary>
    private static void ForSale(Gardener meadow, int number)
    {
        Farmland.Fence(meadow);
        meadow.Put("place/sign", 6, 6, 45, 1.7f, 3);
        if (number == 2)
            meadow.Put("place/picnic", -8, -6, 20, 1.2f, 4).Put("people/visitor.6", -4, -9, 300).Scatter("farm/sheep", 6, 4, 8);
        if (number == 3)
            meadow.Pave("ground/water", -8, -6, 18, 14).KeepFree(new(-19, -15, 3, 3)).Put("place/duck", -8, -6, 40).Put("place/duck", -5, -8, 70)
                .Put("place/reeds", 2, 1, 30).Scatter("farm/cow", 4, 5, 8);
        if (number == 4)
            meadow.Put("farm/hay", -12, 8, 20, room: 3).Put("farm/hay", -8, 11, 80, room: 3).Put("farm/hive", 18, -16).Put("farm/hive", 14, -17)
                .Scatter("farm/fruit_tree place/blossom", 8, 4, 8);
        meadow.Scatter("place/tree place/birch place/tree.light", 7, 4, 6, 1.25f)
            .Scatter("place/bush place/flowers place/tuft place/flowers", 26, 2, 4);
    }
}
