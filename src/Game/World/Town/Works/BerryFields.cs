namespace Velmora.Game;

/// <summary>
/// The berry fields: beds of bushes, and beside them the bay where a crane loads trucks. Until one is bought, its plot is for sale.
/// </summary>
internal static class BerryFields
{
    private const int Beds = 3, Columns = 7, Rows = 2;

    /// <summary>From bush to bush within a bed, and from bed to bed, with a lane between them.</summary>
    private const float Column = 4.7f, Row = 4.2f, BedEvery = 12;

    private const float BedWidth = Columns * Column + .6f, BedLength = Rows * Row + .6f, FirstBed = 24.6f, InBed = .7f;

    /// <summary>The bay lies at the lane; everything else follows from there, away from it.</summary>
    public static Action<Gardener> NorthOfLane(int number) => plot => Plant(plot, number, -plot.Size.Y / 2, 1);

    public static Action<Gardener> SouthOfLane(int number) => plot => Plant(plot, number, plot.Size.Y / 2, -1);

    /// <param name="lane">How far north its bay begins.</param>
    /// <param name="side">1 where the beds lie north of the bay, -1 where they lie south.</param>
    /// <param name="edges">Furnishes the bought field.</param>
    /// <param name="forSale">Furnishes the plot until then.</param>
    public static void Plant(Gardener plot, int number, float lane, int side, Action<Gardener> edges, Action<Gardener> forSale)
    {
        var field = plot.Part($"field {number}", 0, 0, plot.Size, shown: false).Tappable(TapLayer.Field, 5);
        Bay(field, lane, side);
        var sounds = default(CityAudioSource)!;
        field.Home(place => sounds = place.Add(new CityAudioSource()));
        // Workers begin with the first bushes. In the north these hide none of them.
        foreach (float north in Enumerable.Range(0, Beds).Select(bed => lane + side * (FirstBed + bed * BedEvery)).OrderDescending())
            Bushes(field, north, sounds);
        edges(field);
        var meadow = plot.Part($"for sale {number}", 0, 0, plot.Size).Tappable(TapLayer.Field, 5);
        forSale(meadow);
        field.Home(place => meadow.Home(sold => FieldView.Build(place, sold)));
    }

    private static void Plant(Gardener plot, int number, float lane, int side) =>
        Plant(plot, number, lane, side, field => Edges(field, lane, side), meadow => ForSale(meadow, number));

    /// <summary>A way through for the truck, room for ten boxes, and the crane over both.</summary>
    private static void Bay(Gardener field, float lane, int side) => field
        .Pave("ground/bay", 0, lane + side * 4.6f, 9, 34, 90).Pave("ground/deck", 0, lane + side * 14.5f, 9, 21, 90)
        .KeepFree(new(-field.Size.X / 2, MathF.Min(lane, lane + side * 9), field.Size.X / 2, MathF.Max(lane, lane + side * 9)))
        .KeepFree(new(-17, MathF.Min(lane, lane + side * 19), 17, MathF.Max(lane, lane + side * 19)))
        .Part("bay", 0, lane + side * 10.5f).Home(bay =>
        {
            bay.Pose.LocalAngles = new(0, side * 90, 0);
            FieldStorageView.Build(bay);
        });

    /// <summary>Both rows look outwards, to a lane.</summary>
    private static void Bushes(Gardener field, float north, CityAudioSource sounds) => field
        .Pave("ground/soil", 0, north, BedLength, BedWidth, 90)
        .KeepFree(new(-BedWidth / 2, north - Row, BedWidth / 2, north + Row))
        .Part("bed", 0, north).Home(bed =>
        {
            for (int row = 0; row < Rows; row++)
                for (int column = 0; column < Columns; column++)
                {
                    int outwards = 1 - row * 2;
                    BushView.Build(bed, new((column - (Columns - 1) / 2f) * Column, InBed, outwards * Row / 2), outwards > 0 ? 0 : 180,
                        1 + (column * 5 + row) % 4 * .03f, sounds);
                }
        });

    /// <summary>What pickers and gardeners leave around a field.</summary>
    private static void Edges(Gardener field, float lane, int side) => field
        .Pave("ground/paving", 0, lane + side * 4.2f, 9.8f, field.Size.X + 1.4f, 90)
        .Put("place/sign", 22.5f, lane + side * 21, 90).Put("farm/scarecrow", -21, lane + side * 44, 60, 1.2f)
        .Put("place/hut.blue", -20.5f, lane + side * 14.5f, 90, 1.1f, 4.5f).Put("farm/water_tower", -21.7f, lane + side * 27, room: 4)
        .Put("farm/well", 21, lane + side * 31, 0, .9f, 4)
        .Put("place/keg.blue", 20.5f, lane + side * 37).Put("place/keg.blue", 22, lane + side * 40).Put("place/sacks", -21, lane + side * 21.5f, 80)
        .Put("place/bush", -21.5f, lane + side * 36, 40)
        .Put("place/bench", 21.5f, lane + side * 47).Put("produce/box.empty", 15, lane + side * 13, 8)
        .Put("produce/box.empty", 19, lane + side * 14, -10)
        .Put("produce/box.empty", 15, lane + side * 13, -12, up: 2.1f)
        .Scatter("place/flowers place/tuft place/flowers", 10, 1.6f, 2.5f);

    /// <summary>Until it is sold, each plot is a favourite place of townspeople.</summary>
    private static void ForSale(Gardener meadow, int number)
    {
        Farmland.Fence(meadow);
        meadow.Put("place/sign", 6, 6, 45, 1.7f, 3).KeepFree(new(8, 8, 16, 16));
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
