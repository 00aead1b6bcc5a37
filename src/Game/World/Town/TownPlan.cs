using static Velmora.Game.Runs;
using static Velmora.Game.Street;

namespace Velmora.Game;

/// <summary>
/// The plan of the factory's town. East runs down to the left on the screen, north down to the right; the factory lies between Main Road
/// and Factory Lane, its goods wander from the fields in the south to the warehouse in the north.
/// </summary>
public static class TownPlan
{
    public static readonly Street[] Streets =
    [
        new("Hill Road", North, -252, -300, 57, Lane),
        new("Farm Road", North, -179, -300, 57, Lane),
        new("Main Road", North, -113, -300, 460, Avenue),
        new("Factory Lane", North, -34, -216, 252, Lane),
        new("Market Road", North, 48, -300, 460, Avenue),
        new("School Lane", North, 119, -149, 460, Lane),
        new("Lake Road", North, 187, -79, 386, Lane),
        new("Workshop Road", North, -213, 57, 386, Lane),
        new("Forest Road", North, -285, 57, 322, Lane),

        new("South Lane", East, -216, -252, 48, Lane),
        new("Orchard Lane", East, -149, -320, 119, Lane),
        new("Berry Lane", East, -79, -360, 260, Avenue),
        new("Field Street", East, -10.5f, -360, 260, Lane),
        new("Farm Street", East, 57, -360, -113, Lane),
        new("Garden Street", East, 57, -34, 300, Lane),
        new("Nursery Street", East, 108, -285, -113, Lane),
        new("Office Street", East, 108, -34, 187, Lane),
        new("Workshop Street", East, 171, -360, -113, Lane),
        new("Market Street", East, 171, -34, 300, Lane),
        new("Order Road", East, 252, -360, 300, Avenue),
        new("North Street", East, 322, -285, 187, Lane),
        new("Pine Street", East, 386, -213, 187, Lane),
    ];

    public static readonly Plot[] Plots =
    [
        new("first field", "ground/lawn", new(-173, -70, -122, -16.5f), BerryFields.NorthOfLane(1)),
        new("second field", "ground/lawn", new(-104, -70, -40, -16.5f), BerryFields.NorthOfLane(2)),
        new("third field", "ground/lawn", new(-173, -143, -122, -88), BerryFields.SouthOfLane(3)),
        new("fourth field", "ground/lawn", new(-104, -143, -40, -88), BerryFields.SouthOfLane(4)),
        new("farmyard", "ground/lawn", new(-173, -4.5f, -122, 51), Farmland.Farmyard),

        new("syrup yard", "ground/yard", new(-105, -4.7f, -40, 118), Yards.Syrup),
        new("works", "ground/yard", new(-105, 118, -40, 204), Yards.Works),
        new("warehouse yard", "ground/yard", new(-105, 204, -40, 244), Halls.Warehouse),
        new("workshop yard", "ground/plaza", new(-207, 114, -122, 165), Halls.Workshop),
        new("office garden", "ground/lawn", new(-28, 63, 39, 102), Halls.Office),
        new("park gate", "ground/lawn", new(-28, -4.5f, 39, 51), Halls.ParkGate),

        new("mill", "ground/lawn", new(-246, -70, -185, -16.5f), Farmland.Mill),
        new("old orchard", "ground/lawn", new(-246, -143, -185, -88), Farmland.Orchard),
        new("pasture", "ground/lawn", new(-246, -4.5f, -185, 51), Farmland.Pasture),
        new("sunflowers", "ground/lawn", new(-28, -70, 39, -16.5f), Farmland.Sunflowers),
        new("lavender", "ground/lawn", new(-28, -143, 39, -88), Farmland.Lavender),
        new("nursery", "ground/lawn", new(-207, 63, -122, 102), Farmland.Nursery),

        new("pond", "ground/lawn", new(-173, -210, -122, -155), Nature.Pond),
        new("south wood", "ground/lawn", new(-104, -210, -40, -155), Nature.Wood),
        new("cottages", "ground/lawn", new(57, -4.5f, 113, 51), Neighbourhood.Cottages),
        new("terraces", "ground/plaza", new(-28, 114, 39, 165), Neighbourhood.Terraces),
        new("shops", "ground/plaza", new(-28, 177, 39, 243), Neighbourhood.Shops),
        new("market", "ground/plaza", new(57, 177, 113, 243), Neighbourhood.Market),
        new("school", "ground/lawn", new(57, 114, 113, 165), Neighbourhood.School),
        new("playground", "ground/lawn", new(57, 63, 113, 102), Neighbourhood.Playground),
    ];
}
