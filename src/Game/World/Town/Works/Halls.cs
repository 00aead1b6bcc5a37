namespace Velmora.Game;

/// <summary>The large houses of the factory with their yards.</summary>
internal static class Halls
{
    private const int WorkshopLayer = 12, InvestorLayer = 13, WarehouseLayer = 14, OfficeLayer = 18;

    /// <summary>Goods come in from the lane in the south; order trucks back up to the yard in the north-east.</summary>
    public static void Warehouse(Gardener plot)
    {
        plot.Landmark("warehouse", -2, -4.5f, new(29, 29), WarehouseLayer, 18, static hall => hall.Put("warehouse/hall.empty", 0, 0), stands: true)
            .Pave("ground/lane", 17.5f, 3, 10, 30).Pave("ground/tiles", -2, 14.5f, 28, 8).KeepFree(new(12, -12, 23, 18))
            .Put("place/pallet", -10, 15, 10).Put("place/pallet", -4, 15.5f, -5).Put("place/sacks", 3, 14.5f, 30).Put("place/lamp", 11, 16.5f).Put("place/lamp", -29, 17).Put("place/lamp", 29, -16)
            .Line("place/hedge", new(-29, -12), new(-29, 8), 16, 0, 1, 3).Put("place/tree", -23, -13, 0, 1.2f, 4).Put("place/tree.light", -23, 11, 30, 1.1f, 4).Put("place/pine", 28, 14, 0, 1, 3.5f)
            .Put("place/billboard", 28, 2, 0, .9f, 6).Scatter("place/flowers place/bush place/tuft", 10, 2, 2);
    }

    /// <summary>The workshop's first stones are laid; materials wait around it.</summary>
    public static void Workshop(Gardener plot)
    {
        plot.Landmark("workshop", -6.8f, 0, new(24, 24), WorkshopLayer, 17, static hall => hall.Put("workshop/hall", 0, 0), stands: false, WorkshopSite)
            .Pave("ground/lane", 14, 0, 10, plot.Size.Y - 4).KeepFree(new(9, -24, 19, 24))
            .Put("place/pallet.planks", -25, -12, 10, 1.2f, 4).Put("place/pallet.bricks", -25, -5, -5, 1.2f, 4).Put("place/pallet.planks", -25, 2, 4, 1.2f, 4).Put("place/sand", -26, 11, 0, 1.2f, 5)
            .Put("place/pallet", -33, -11, 90, 1, 4).Put("place/sacks", -33, -4, 20, 1.2f, 3).Put("place/sacks", -33, 1, 80, 1.2f, 3).Put("farm/tractor", -33, 12, 200, 1, 5)
            .Put("place/lamp", 21, -22).Put("place/lamp", 21, 22).Put("place/lamp", -38, 22).Put("place/billboard", 30, 14, 0, 1, 7).Put("place/tree", 28, -18, 0, 1.3f, 4).Put("place/tree.light", 35, -12, 60, 1.2f, 4)
            .Put("place/birch", 37, 4, 0, 1.2f, 4).Put("place/bench", 26, -8, 90).Put("place/hedge.long", -15, -22, 90, 1, 6).Put("place/hedge.long", -15, 22.5f, 90, 1, 6)
            .Scatter("place/flowers place/bush place/tuft place/planter", 16, 2, 3);
    }

    /// <summary>The office in its garden, where investors are received.</summary>
    public static void Office(Gardener plot)
    {
        plot.Landmark("office", -14, -3, new(18, 18), OfficeLayer, 28, static house => house.Put("office/house", 0, 0), stands: true)
            .Pave("ground/path", 4, -3, 18, 7).Pave("ground/path", 14, 0, 7, plot.Size.Y - 3).KeepFree(new(-4, -6, 17, 1))
            .Put("place/fountain", 25, 2, 0, .8f, 8);
        plot.Part("investor", 5, -3, new(6, 6)).Tappable(InvestorLayer, 6);
        plot.Put("place/hedge", 0, 6, 90, 1, 4).Put("place/hedge", 0, -12, 90, 1, 4).Put("place/lamp", 9, 3).Put("place/lamp", 9, -9).Put("place/banner", -4, 2).Put("place/banner", -4, -8).Put("place/bench", 19, 12, 45).Put("place/bench", 19, -9, 135)
            .Put("place/tree", -25, 12, 0, 1.3f, 4).Put("place/blossom", -8, 13, 0, 1.25f, 4).Put("place/tree.light", -26, -12, 40, 1.2f, 4).Put("place/blossom", 8, -15, 0, 1.2f, 4).Put("place/tree", 30, 14, 0, 1.1f, 4).Put("people/visitor.5", 15, 8, 40)
            .Scatter("place/flowers place/bush place/flowers place/tuft", 20, 2, 2);
    }

    /// <summary>The gate to the park, with its wheel behind the trees.</summary>
    public static void ParkGate(Gardener plot)
    {
        plot.Pave("ground/path", 6, 0, 12, plot.Size.Y - 3).KeepFree(new(0, -26, 12, 26)).Part("park gate", 6, 18, new(6, 18)).Put("park/gate", 0, 0, 0, 1.15f);
        plot.Put("park/wheel", -14, -8, 90, 1, 14).Put("park/carousel", 24, -10, 0, .9f, 10).Put("place/balloons", 14, 20).Put("place/balloons", -2, 21, 90).Put("place/stall", -16, 16, 0, 1, 6).Put("place/table", 22, 10, 0, 1, 4)
            .Put("people/visitor.0", 9, 11, 180).Put("people/visitor.6", 5, 8, 190).Put("people/visitor.3", 8, -4, 20).Put("people/visitor.7", 18, 4, 100, .8f).Put("people/visitor.1", 3, -15, 180)
            .Put("place/lamp", 13, 12).Put("place/lamp", -1, 12).Put("place/lamp", 13, -14).Put("place/lamp", -1, -18)
            .Scatter("place/tree place/blossom place/tree.light", 7, 3.5f, 4, 1.2f).Scatter("place/flowers place/bush place/flowers", 16, 2, 2);
    }

    private static void WorkshopSite(Gardener site)
    {
        site.Pave("ground/path", 0, 0, 25, 25).Pave("ground/soil", 0, 0, 19, 19).Put("place/barrier", 0, 12, 0).Put("place/barrier", 12, 0, 90).Put("place/cone", 10, 10).Put("place/cone", 11, -9)
            .Put("place/sign", 9, 9, 45, 1.6f).Put("place/pallet.bricks", -3, -3, 15).Put("place/pallet.planks", 4, -4, 80).Put("place/sand", -4, 5, 0, .9f).Put("people/builder", 5, 5, 60).Put("people/builder", -6, 0, 130);
    }
}
