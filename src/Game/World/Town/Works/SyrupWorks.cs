namespace Velmora.Game;

/// <summary>Where berries become syrup: the depot at Main Road, the two tanks, and the pit for capsules.</summary>
internal static class SyrupWorks
{
    private const int TankLayer = 11, TransportLayer = 10;

    /// <summary>A crane at the road lifts boxes off the trucks; loaders fetch them at the other end, where the helicopter lands too.</summary>
    public static void Depot(Gardener plot)
    {
        const float Bridge = 15.6f;
        float road = -plot.Size.X / 2, end = plot.Size.X / 2;
        plot.Pave("ground/track", road + 4.8f, 0, 9, 33).Pave("ground/tiles", road + 15, 0, 10, 31)
            .Put("field/crane.rails", road + 10.5f, 0).Put("field/crane.bridge", road + 10.5f, 7, up: Bridge)
            .Put("field/crane.trolley", road + 13, 7, up: Bridge - .8f).Put("field/crane.grabber", road + 13, 7, up: Bridge - 1.9f)
            .KeepFree(new(road, -16, road + 20, 16));
        for (int i = 0; i < 4; i++)
            plot.Put(i == 2 ? "produce/box.empty" : "produce/box", road + 13, i * 3.9f - 10, i * 4 - 6)
                .Put("produce/box", road + 16.9f, i * 3.9f - 10, 5 - i * 3);

        plot.Landmark("depot", road + 32, 0, new(21, 22), TransportLayer, 16, static depot => depot.Put("production/depot", 0, 0), stands: true)
            .Part("berry helicopter", end - 10.5f, 1, new(20, 20)).Put("place/helipad", 0, 0).Home(HelicopterAnimations.Build);
        plot.Part("control tower", end - 4.5f, -12.5f, new(7, 7)).Put("place/control_tower.body", 0, 0)
            .Moving("place/control_tower.radar", new(0, 15, 0), new RadarRotator { Speed = 45 });
        plot.Put("place/lamp", road + 22, 14).Put("place/keg.gold", road + 24, 13).Put("place/pallet", road + 30, -13, 10)
            .Put("place/sacks", road + 37, -13.5f, 80)
            .Put("place/planter", end - 17, 14).Put("place/planter", end - 5, 14).Put("place/bush", end - 18, -13)
            .Scatter("place/flowers place/planter", 7, 1.5f, 1.5f);
    }

    public static void Tanks(Gardener plot)
    {
        float first = 9.5f - plot.Size.X / 2;
        for (int i = 0; i < 2; i++)
            plot.Landmark($"tank {i + 1}", first + i * 16, -1.5f, new(14.5f, 14.5f), TankLayer, 22,
                static tank => tank.Home(static place => Machines.Tank(place)), i == 0, TankSite);
        plot.Put("place/keg", first + 8, 7.2f).Put("place/keg.blue", first + 8, 5).Put("place/keg", first + 8.2f, 2.8f);
    }

    public static void Pit(Gardener plot) => plot
        .Landmark("pit", 1, -5, new(17, 17), TransportLayer, 4, static pit => pit.Put("production/pit.empty", 0, 0), stands: true)
        .Put("field/crane.bridge", 3, 10, 0, .85f, up: 13.2f).Put("field/crane.trolley", 3, 10, 0, .85f, up: 12.4f).KeepFree(new(-7, -14, 16, 16))
        .Arrange("""
            ground/tiles 26x32     3    -3
            field/crane.rails      3     1     0   .85
            place/keg            -13   -18
            place/keg            -13   -15
            place/keg.gold       -10.5 -17
            place/pallet          -3   -20    90
            place/sacks            2   -20.5  20
            place/hedge.long     -15.5   3     0  1     6
            place/bench           -8    19
            place/planter          0    20
            place/planter          6    20
            people/visitor.1      -5    18    200
            """).Scatter("place/flowers place/bush place/tree", 8, 2.5f, 2);

    private static void TankSite(Gardener site) => site.Arrange("""
        place/builders_site     0  0   0  1.15
        place/pallet.bricks    -2  2  20
        place/cone              5  5
        """);
}
