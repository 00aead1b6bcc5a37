/*
 * Lays out the three plots that Yards.Syrup asks for in turn: Depot, Tanks and Pit. Each takes the
 * Gardener of its plot, places ground, props and parts by distances from the plot's middle, and
 * passes places through Home to the Build methods of the views. Depot and Pit go on building with
 * the Gardener that Shed and PitWithCrane return.
 */
namespace Velmora.Game;

/// <summary>Where berries become syrup: the depot at Main Road, the two tanks, and the pit for capsules.</summary>
internal static class SyrupWorks
{
    /// <summary>A crane at the road lifts boxes off the trucks; behind it stand a shed for empty ones and the pad of the helicopter.</summary>
    public static void Depot(Gardener plot)
    {
        // The road side is measured from the west edge and the helicopter's side from the east
        // one, so a wider plot only widens the gap between them. The shed reaches to road + 43 and
        // the helicopter's part begins at end - 21.5, so they would overlap on a plot narrower
        // than 64.5.
        float road = -plot.Size.X / 2, end = plot.Size.X / 2;
        plot.Pave("ground/bay", road + 4.6f, 0, 9, 33).Pave("ground/deck", road + 15, 0, 9, 21)
            .Part("depot bay", road + 10.5f, 0, new(20, 32)).Home(RecyclingBoxStorageView.Build);
        plot.Home(RecyclingBoxesStoragesViews.Build);
        Shed(plot, road + 35.5f, -8)
            .Part("berry helicopter", end - 11.5f, 1.5f, new(20, 20)).Put("place/helipad", 0, 0).Home(HelicopterAnimations.Build);
        plot.Part("control tower", end - 6.5f, -12.5f, new(7, 7)).Put("place/control_tower.body", 0, 0)
            .Moving("place/control_tower.radar", new(0, 15, 0), new RadarRotator { Speed = 45 });
        plot.Put("place/pallet", road + 24, -13.5f, 90).Put("place/bush", end - 18, -13);
    }

    public static void Tanks(Gardener plot)
    {
        const float Apart = 16.5f, Side = 16;
        float first = 9.5f - plot.Size.X / 2;
        // The loop variable is new in each round, so each Home callback keeps its own id.
        foreach (int id in (int[])[0, 1])
            plot.Landmark($"tank {id + 1}", first + id * Apart, -.5f, new(14.5f, 14.5f), TapLayer.Recycling, 20, static _ => { }, id == 0, TankSite)
                .Home(yard => RecyclingTankView.Build(yard.Find($"tank {id + 1}")!, id));
        var single = plot.Part("platform for one").Pave("ground/platform", first, 0, Side, Side + 1);
        // Shares its west edge with the single platform. On a plot 35 wide, first is -8: the
        // single one covers -16 to 0, this one -16 to 16.5.
        var both = plot.Part("platform for two", shown: false).Pave("ground/platform", first + Apart / 2, 0, Apart + Side, Side + 1);
        plot.Home(place => single.Home(one => both.Home(two => RecyclingTanksView.Build(place, one, two))));
    }

    /// <summary>The depot's house for empty boxes.</summary>
    public static Gardener Shed(Gardener plot, float east, float north) =>
        plot.Landmark("depot", east, north, new(15, 15), TapLayer.TransportingWindow, 12,
            static depot => depot.Put("production/depot.empty", 0, 0, scale: .75f)
                .Grid("produce/box.empty", new(0, 0), (2, 2), new(3.9f)), stands: true);

    public static Gardener PitWithCrane(Gardener plot)
    {
        plot.Landmark("pit", 2, -5, new(17, 17), TapLayer.TransportingWindow, 4,
                static pit => pit.Put("production/pit.empty", 0, 0), stands: true)
            .Part("pit bay", 2, 2.5f, new(22, 28)).Home(CapsuleStorageView.Build);
        // Same middle and size as the pit landmark, so move or resize both together.
        return plot.Home(CapsuleStoragesViews.Build).Pave("ground/platform", 2, -5, 17, 17);
    }

    public static void Pit(Gardener plot)
    {
        // The bay is turned by 90, so its 25.25 runs east to west and ends at 18.2, beyond the
        // plot's edge at 17.5. With the plot at -14.5 in the yard that is 3.7, where the through
        // track begins.
        PitWithCrane(plot).Arrange("""
            ground/bay 8x25.25     5.6   7.6    90
            ground/grass 5x15    -12.5  -4
            place/blossom        -13    -7     40   .9   4
            place/bush           -12.5   0
            ground/deck 5.5x20     3   -22.5   90
            place/keg             -4.5 -23
            place/keg.gold        -1.5 -22
            place/keg.blue         1.5 -23
            place/keg              4.5 -22.5
            place/sacks            9   -22.5   20
            place/bench           -5    21      0
            place/planter          2    21     90
            place/planter          9    21     90
            people/visitor.1      -1.5  17.5   40
            """);
    }

    private static void TankSite(Gardener site) => site.Arrange("""
        place/pallet.bricks    -2  2  20
        place/pallet.planks     3 -2  80
        """);
}
