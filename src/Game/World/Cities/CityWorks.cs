using System.Numerics;

namespace Velmora.Game;

/// <summary>The chain of an event city from its fields to its warehouse, at the places of the plan where <see cref="CityRoads"/> serve it.</summary>
internal static class CityWorks
{
    /// <summary>From the middle of a field's island to the outer edge of its bay.</summary>
    private const float ToBay = 29.8f;

    /// <summary>From one row of machines to the next.</summary>
    private const float Row = 22;

    /// <summary>A city is seen from farther away than the factory.</summary>
    private const float MachineSize = 1.1f;

    private static readonly float[] Lines = [-16.5f, 0, 16.5f];

    private static readonly Vector2 FieldSize = new(44, 56);

    public static void Build(Gardener land, CityScenery scenery)
    {
        foreach (var (i, island) in CityPlan.Fields.Index())
            Field(land.Part(island.Name, island.Middle.X, island.Middle.Y, FieldSize), i + 1, scenery);
        for (int place = 0; place < CommonData.BerryTruckParkingIndex.Count; place++) land.Pave("ground/parking", -102 - place * 8, -159, 5.4f, 15);
        Depot(land.Part("depot yard", -70.5f, -144.7f));
        land.Part("berry helicopter", CityPlan.Helipad.Middle.X, CityPlan.Helipad.Middle.Y, new(20, 20))
            .Put("place/helipad", 0, 0).Home(HelicopterAnimations.Build);
        SyrupWorks.Tanks(land.Part("tank yard", -38.9f, -111.1f, new(35, 17)));
        SyrupWorks.PitWithCrane(land.Part("pit yard", -28, -75));
        Production.Rows(land.Part("machines"), Lines, -Row, Row, Sites(scenery), MachineSize);
        Halls.WarehouseWithPiles(land.Part("warehouse yard", 25.6f, 97).Pave("ground/loading", 18.4f, 9.5f, 7.5f, 15), hallAt: new(35, -3));
        Supplies(land);
        land.Part("investor", 72, 26, new(6, 6)).Tappable(TapLayer.Investor, 6);
    }

    private static void Field(Gardener plot, int number, CityScenery scenery)
    {
        int side = number <= 2 ? 1 : -1;
        BerryFields.Plant(plot, number, -side * ToBay, side, static _ => { },
            meadow => meadow.Put("place/sign", 6, 6, 45, 1.7f, 4).Scatter(scenery.Wilderness, 22, 3, new Patch(-17, -19, 17, 19), 1.3f));
    }

    /// <summary>Until a machine is built, its foot carries one of the city's ornaments.</summary>
    private static Action<Gardener>[] Sites(CityScenery scenery) =>
    [
        .. scenery.Ornaments.Split(' ').Take(4).Select(ornament => (Action<Gardener>)(site => site
            .Put(scenery.Ground("site", new(Production.Side)), 0, 0).Put(ornament, 0, 0, scale: .85f, up: .6f))),
    ];

    /// <summary>Counted from the middle of its crane's bay.</summary>
    private static void Depot(Gardener plot)
    {
        plot.Pave("ground/bay", -5.9f, 0, 9, 26).Pave("ground/deck", 4.5f, 0, 9, 21)
            .Part("depot bay", 0, 0, new(20, 32)).Home(RecyclingBoxStorageView.Build);
        SyrupWorks.Shed(plot.Home(RecyclingBoxesStoragesViews.Build), 18, -6);
    }

    /// <summary>What lies about in the yards, beside the lanes.</summary>
    private static void Supplies(Gardener land) => land.Arrange("""
        place/keg          -18  -108
        place/keg.gold     -15  -111
        place/keg.blue     -19  -113
        place/sacks        -58  -106   20
        place/keg.gold     -44   -78
        place/keg          -47   -81
        place/sacks        -43   -83   70
        place/keg.blue    -133  -156
        place/keg         -133  -160
        place/sacks       -133  -164   40
        place/pallet        24   108
        place/keg           18   108
        place/keg.blue      21   112
        place/sacks         29   110   60
        place/pallet        52    77   90
        place/sacks         57    77   20
        place/keg.gold      61    78
        """);
}
