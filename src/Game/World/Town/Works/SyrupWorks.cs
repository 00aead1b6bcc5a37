namespace Velmora.Game;

/// <summary>Where berries become syrup: the depot at Main Road, the two tanks, and the pit for capsules.</summary>
internal static class SyrupWorks
{
    /// <summary>A crane at the road lifts boxes off the trucks; loaders fetch them at the other end, where the helicopter lands too.</summary>
    public static void Depot(Gardener plot)
    {
        float road = -plot.Size.X / 2, end = plot.Size.X / 2;
        plot.Pave("ground/bay", road + 4.6f, 0, 9, 33).Pave("ground/deck", road + 15, 0, 9, 21)
            .Part("depot bay", road + 10.5f, 0, new(20, 32)).Home(static bay => CraneBase.BuildStill(bay.Add<RecyclingBoxStorageView>().Object, 7, 2.5f));
        plot.Home(RecyclingBoxesStoragesViews.Build);
        for (int i = 0; i < 4; i++)
            plot.Put(i == 2 ? "produce/box.empty" : "produce/box", road + 13, i * 3.9f - 7.8f, i * 4 - 6)
                .Put("produce/box", road + 16.9f, i * 3.9f - 7.8f, 5 - i * 3);

        plot.Landmark("depot", road + 32, 0, new(21, 22), TapLayer.TransportingWindow, 16,
                static depot => depot.Put("production/depot", 0, 0), stands: true)
            .Part("berry helicopter", end - 11.5f, 1.5f, new(20, 20)).Put("place/helipad", 0, 0).Home(HelicopterAnimations.Build);
        plot.Part("control tower", end - 6.5f, -12.5f, new(7, 7)).Put("place/control_tower.body", 0, 0)
            .Moving("place/control_tower.radar", new(0, 15, 0), new RadarRotator { Speed = 45 });
        plot.Put("place/keg.gold", road + 25, 13.5f).Put("place/keg", road + 28, 14).Put("place/pallet", road + 30, -13.5f, 90)
            .Put("place/sacks", road + 37, -13.5f, 80)
            .Put("place/planter", end - 17, 14, 90).Put("place/planter", end - 5, 14, 90).Put("place/bush", end - 18, -13);
    }

    public static void Tanks(Gardener plot)
    {
        const float Apart = 16.5f, Side = 16;
        float first = 9.5f - plot.Size.X / 2;
        for (int i = 0; i < 2; i++)
            plot.Landmark($"tank {i + 1}", first + i * Apart, -.5f, new(14.5f, 14.5f), TapLayer.Recycling, 22,
                static tank => tank.Home(static place => Machines.Tank(place)), i == 0, TankSite, new RecyclingTankView { Id = i });
        var single = plot.Part("platform for one").Pave("ground/platform", first, 0, Side, Side + 1);
        var both = plot.Part("platform for two", shown: false).Pave("ground/platform", first + Apart / 2, 0, Apart + Side, Side + 1);
        plot.Home(place => single.Home(one => both.Home(two => RecyclingTanksView.Build(place, one, two))));
    }

    public static void Pit(Gardener plot)
    {
        plot.Landmark("pit", 2, -5, new(17, 17), TapLayer.TransportingWindow, 4,
                static pit => pit.Put("production/pit.empty", 0, 0), stands: true)
            .Part("pit bay", 2, 2.5f, new(22, 28)).Home(static bay => CraneBase.BuildStill(bay.Add<CapsuleStorageView>().Object, 5, 0));
        plot.Home(CapsuleStoragesViews.Build).Arrange("""
            ground/platform 17x17  2    -5
            ground/bay 8x25.25     5.6   7.6    90
            ground/grass 6x40    -13     0
            place/tree           -13   -16      0  1.1   4
            place/blossom        -13    -3     40  1     4
            place/tree.light     -13    10     70  1.1   4
            place/bush           -13    17
            ground/deck 7x20       3   -20     90
            place/keg             -4.5 -21.5
            place/keg             -4   -18.5
            place/keg.gold        -1.5 -20.5
            place/keg.blue         1.5 -19
            place/keg              4   -21
            place/sacks            9   -20     20
            place/bench           -5    21      0
            place/planter          2    21     90
            place/planter          9    21     90
            people/visitor.1      -1.5  17.5   40
            """);
    }

    private static void TankSite(Gardener site) => site.Arrange("""
        place/builders_site     0  0   0  1.15
        place/pallet.bricks    -2  2  20
        place/pallet.planks     3 -2  80
        """);
}
