/*
 * Opens the machine sheet and the bonus window with fixed figures. Both methods build one record
 * and derive further states from it by with expressions, which copy and so leave the shared
 * Manager and Legend cards unchanged. ShowSheet starts from an oven at work, ShowMods from a
 * report without any bonus.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The sheet of a machine, and the window that explains its bonus.</summary>
internal static class MachineEntries
{
    private static readonly HelperCard
        Manager = new("cook", "manager/furnace2.manager")
        {
            Name = "name.furnace2.managers", Level = 4, Cards = (12, 10), HasSticker = true, Mod = "×3",
        },
        Legend = new("legend", "manager/furnace.medal.manager", Rarity.Legendary)
        {
            Name = "name.furnace.medal.managers", Level = 1, Cards = (1, 5), Mod = Multiplier.Exact(1.2),
        };

    /// <summary>
    /// The first figure is the product of the other four: 3.6 × 1.25 × 1.6 × 1 = 7.2. The parts
    /// agree with what ShowMods lists: 3 from the manager times 1.2 from the legend makes 3.6, the
    /// first trade post gives 1.25 and the garden slot 1.6. Whoever changes one has to change the
    /// others, or the window contradicts itself.
    /// </summary>
    private static readonly ModsSummary Mods = new(7.2, 3.6, 1.25f, 1.6f, 1), NoMods = new(1, 1, 1, 1, 1);

    [Entry("building", "oven", "new tank", "for sale", "manager needed", "top", "city", "unordered")]
    private static void ShowSheet(Stage stage)
    {
        var window = stage.Open<ManufacturePanelView>();
        SoftMoneyButton.OnSoftCurrencyChanged(48_600_000);
        var figures = new MachineFigures(12_500, 3.2f, 0, new(18, 10, 25, 3_200_000), 2, new(8, 1, 25, 860_000), Mods);
        var oven = new MachineSheet(ManufacturingType.Oven, 1, 2500) { Figures = figures, Manager = Manager, VipManager = Legend };
        var demand = Phrase.Of("optimize.demand", Manager.Name, 5);
        // States made from oven keep its figures and managers unless they replace them, while "new
        // tank" and "for sale" start from a bare sheet, the latter with neither figures nor
        // managers. "oven" itself falls to the last arm. In "top" the first bonus is again the
        // product of the rest, about 8.35e9, written as 8.4e9.
        window.Show(stage.View.State switch
        {
            "new tank" => new(ManufacturingType.Recycling, 0, 1)
            {
                Figures = new(11.3, 16, 0, new(1, -1, 10, 3), 2, new(1, 1, 25, 30), NoMods)
                {
                    Holdup = new(SupplyStep.Of(TransportType.FieldToBoxesDepotTransport), HoldupKind.Asleep),
                },
                Manager = new("chemist", "manager/syrup1.manager") { IsLocked = true, Cards = (0, 2) },
                VipManager = Legend with { Level = 0, IsLocked = true, Cards = (0, 4) },
            },
            "for sale" => new(ManufacturingType.Slicing, 0, 267_000),
            "manager needed" => oven with
            {
                Type = ManufacturingType.Slicing,
                Figures = figures with
                {
                    Grade = 1, Optimization = new(49, 25, 50, 9e9) { Demand = demand },
                    Holdup = new(SupplyStep.Of(TransportType.BoxesDepotToTankTransport)),
                },
            },
            "unordered" => oven with
            {
                Figures = figures with { Holdup = new(SupplyStep.Warehouse, HoldupKind.Unordered, Ordered: ProductType.ProductType2) },
            },
            "top" => oven with
            {
                Type = ManufacturingType.Tempering,
                Figures = new(888.8e120, .9f, 2, new(4000, 3900, -1, 0, IsMax: true), -1,
                    new(40, 30, 40, 0, IsMax: true), new(8.4e9, 2.5e6, 14.25f, 3.75f, 62.5f)),
            },
            "city" => oven with
            {
                InEventCity = true, VipManager = null,
                Figures = figures with { Holdup = new(SupplyStep.Of(TransportType.PitToOvenTransport)) },
            },
            _ => oven,
        });
    }

    [Entry("bonus", "grown", "new")]
    private static void ShowMods(Stage stage)
    {
        // Serves as the "new" state and as the base of "grown", which keeps the title, the picture
        // and OfficeTier from here.
        var report = new ModsReport(MachineTexts.NameOf(ManufacturingType.Oven, 1), "production/oven", NoMods)
        {
            Manager = Manager with { Level = 0, IsLocked = true, HasSticker = false, Mod = Multiplier.None },
            OfficeTier = 4,
            VipManagers = [.. Enumerable.Repeat(Legend with { Level = 0, IsLocked = true, Mod = Multiplier.None }, 4)],
        };
        // Legend takes the place of the first of the four locked cards, so the list still has
        // four. ManagerMod and VipManagersMod repeat the ×3 and the 1.2 that the cards carry, and
        // must be changed along with them.
        stage.Open<ManufacturerModsWindow>().Show(stage.View.State == "new" ? report : report with
        {
            Summary = Mods,
            Manager = Manager,
            ManagerMod = 3,
            VipManagers = [Legend, .. report.VipManagers.Skip(1)],
            VipManagersMod = 1.2f,
            TradePosts =
            [
                new("first", "park/snack_bar") { Name = "BasePrint.name", Mod = Multiplier.Exact(1.25), HasSticker = true },
                new("second", "park/donut_shop") { Name = "Print4.name", IsLocked = true },
            ],
            Trees = [new("tree", "field/Rare_Tree_4.ripe") { Name = "name.Rare_Tree_4", IsLocked = true }],
            OfficeSlots = [new("garden", "slot/garden") { Mod = Multiplier.Exact(1.6) }, new("car", "slot/car", Rarity.Unknown) { IsLocked = true }],
        });
    }
}
