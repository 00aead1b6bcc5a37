/*
 * Lays out the town in fixed tables, measured on the ground with X to the east and Y to the north.
 * Streets gives the middle line, the ends and the width of each road, and Plots fills the blocks
 * between them. A plot names its ground, its patch and the method that furnishes it once it is
 * handed a Gardener, so filling the tables builds nothing yet. HeightAt searches the same plots to
 * find the top of the ground and falls back on the height of the road. No edge is worked out from
 * another: streets, plots and the ways in Rounds repeat each other's numbers and must be changed
 * together.
 */
using System.Numerics;
using static Velmora.Game.Runs;
using static Velmora.Game.Street;

namespace Velmora.Game;

/// <summary>
/// The plan of the factory's town. East runs down to the left on the screen, north down to the right; the factory lies between Main Road
/// and Factory Lane, its goods wander from the fields in the south to the warehouse in the north.
/// </summary>
public static class TownPlan
{
    /// <summary>
    /// Seasons looks for things to cover with snow by model name: "ground/lawn" is on its list and
    /// "ground/plaza" is not. A new name for the lawn must therefore be changed there too.
    /// </summary>
    private const string Lawn = "ground/lawn", Plaza = "ground/plaza";

    /// <summary>
    /// For a street that runs North, the first number is its place to the east; for one that runs
    /// East, its place to the north. Main Road, at -113 and 16 wide, thus covers -121 to -105 from
    /// west to east. Several streets end on the middle line of the one they meet, as Farm Road does
    /// at 57 on Farm Street. Farm Street and Garden Street both lie at 57 but leave out -113 to
    /// -34, so that no street cuts through the factory; the pairs at 108 and 171 do the same.
    /// </summary>
    public static readonly Street[] Streets =
    [
        new("Hill Road", North, -252, -600, 57, Lane),
        new("Farm Road", North, -179, -600, 57, Lane),
        new("Main Road", North, -113, -600, 700, Avenue),
        new("Factory Lane", North, -34, -149, 252, Lane),
        new("Market Road", North, 48, -600, 700, Lane),
        new("School Lane", North, 119, -149, 386, Lane),
        new("Lake Road", North, 187, -79, 700, Lane),
        new("Workshop Road", North, -213, 57, 700, Lane),
        new("Forest Road", North, -285, 57, 322, Lane),

        new("Orchard Lane", East, -149, -600, 119, Lane),
        new("Berry Lane", East, -79, -600, 600, Avenue),
        new("Field Street", East, -10.5f, -600, 600, Lane),
        new("Farm Street", East, 57, -600, -113, Lane),
        new("Garden Street", East, 57, -34, 600, Lane),
        new("Nursery Street", East, 108, -285, -113, Lane),
        new("Office Street", East, 108, -34, 187, Lane),
        new("Workshop Street", East, 171, -600, -113, Lane),
        new("Market Street", East, 171, -34, 600, Lane),
        new("Order Road", East, 252, -600, 600, Avenue),
        new("North Street", East, 322, -285, 187, Lane),
        new("Pine Street", East, 386, -213, 187, Lane),
    ];

    /// <summary>
    /// Corners come as west, south, east, north. The plots that hold the river reach from -216 to
    /// -154.75 and those at the railway from 260 to 316.25, so both bands lie well inside them;
    /// whoever moves a band must move these plots too.
    /// </summary>
    public static readonly Patch River = new(-700, -194, 700, -176), Railway = new(-600, 283, 600, 293);

    /// <summary>What the widest window shows when the camera is as far out as it goes.</summary>
    public static readonly Patch Seen = new(-430, -340, 360, 540);

    /// <summary>
    /// Where a plot faces a street, its edge is the street's middle line plus or minus half the
    /// width. The first field begins in the west at -179 + 5.75 = -173.25 and ends in the east at
    /// -113 - 8 = -121. The order counts as well: HeightAt widens each patch by 1 and takes the
    /// first that holds the place. Syrup yard, works and warehouse yard touch each other, so at
    /// 204.5 north both of the latter two hold it, and the works win because they come first.
    /// </summary>
    public static readonly Plot[] Plots =
    [
        // The fields along Berry Lane, and the factory from the depot in the south to the warehouse in the north.
        new("first field", Lawn, new(-173.25f, -71, -121, -16.25f), BerryFields.NorthOfLane(1)),
        new("second field", Lawn, new(-105, -71, -39.75f, -16.25f), BerryFields.NorthOfLane(2)),
        new("third field", Lawn, new(-173.25f, -143.25f, -121, -87), BerryFields.SouthOfLane(3)),
        new("fourth field", Lawn, new(-105, -143.25f, -39.75f, -87), BerryFields.SouthOfLane(4)),
        new("truck yard", Lawn, new(-173.25f, -4.75f, -121, 51.25f), TruckYard.Plant),
        new("syrup yard", Plot.Yard, new(-105, -4.7f, -39.75f, 118), Yards.Syrup),
        new("works", Plot.Yard, new(-105, 118, -39.75f, 204), Yards.Works),
        new("warehouse yard", Plot.Yard, new(-105, 204, -39.75f, 244), Halls.Warehouse),
        new("workshop yard", Plaza, new(-207.25f, 113.75f, -121, 165.25f), Halls.Workshop),
        new("office garden", Lawn, new(-28.25f, 62.75f, 42.25f, 102.25f), Halls.Office),
        new("park gate", Lawn, new(-28.25f, -4.75f, 42.25f, 51.25f), Halls.ParkGate),

        // Farms around the fields.
        new("mill", Lawn, new(-246.25f, -71, -184.75f, -16.25f), Farmland.Mill),
        new("old orchard", Lawn, new(-246.25f, -143.25f, -184.75f, -87), Farmland.Orchard),
        new("farmyard", Lawn, new(-246.25f, -4.75f, -184.75f, 51.25f), Farmland.Farmyard),
        new("sunflowers", Lawn, new(-28.25f, -71, 42.25f, -16.25f), Farmland.Sunflowers),
        new("lavender", Lawn, new(-28.25f, -143.25f, 42.25f, -87), Farmland.Lavender),
        new("nursery", Lawn, new(-207.25f, 62.75f, -121, 102.25f), Farmland.Nursery),
        new("wheat", Lawn, new(53.75f, -71, 113.25f, -16.25f), Farmland.Wheat),
        new("young orchard", Lawn, new(53.75f, -143.25f, 113.25f, -87), Farmland.Orchard),
        new("vegetables", Lawn, new(-279.25f, 62.75f, -218.75f, 102.25f), Farmland.Vegetables),
        new("far pasture", Lawn, new(-330, -71, -257.75f, -16.25f), Farmland.Pasture),
        new("hill field", Lawn, new(-330, -4.75f, -257.75f, 51.25f), Farmland.Wheat),

        // The town.
        new("terraces", Plaza, new(-28.25f, 113.75f, 42.25f, 165.25f), Neighbourhood.Terraces),
        new("shops", Plaza, new(-28.25f, 176.75f, 42.25f, 244), Neighbourhood.Shops),
        new("market", Plaza, new(53.75f, 176.75f, 113.25f, 244), Neighbourhood.Market),
        new("school", Lawn, new(53.75f, 113.75f, 113.25f, 165.25f), Neighbourhood.School),
        new("playground", Lawn, new(53.75f, 62.75f, 113.25f, 102.25f), Neighbourhood.Playground),
        new("garden cottages", Lawn, new(53.75f, -4.75f, 113.25f, 51.25f), Neighbourhood.Cottages),
        new("lane cottages", Lawn, new(124.75f, -4.75f, 181.25f, 51.25f), Neighbourhood.Cottages),
        new("bath", Lawn, new(124.75f, 62.75f, 181.25f, 102.25f), Neighbourhood.Bath),
        new("green", Lawn, new(124.75f, 113.75f, 181.25f, 165.25f), Nature.Green),
        new("corner shops", Plaza, new(124.75f, 176.75f, 181.25f, 244), Neighbourhood.Shops),
        new("builders' cottages", Lawn, new(-207.25f, 176.75f, -121, 244), Neighbourhood.Cottages),
        new("pitch", Lawn, new(-279.25f, 113.75f, -218.75f, 165.25f), Neighbourhood.Pitch),
        new("north cottages", Lawn, new(53.75f, 327.75f, 113.25f, 380.25f), Neighbourhood.Cottages),
        new("north terraces", Plaza, new(124.75f, 327.75f, 181.25f, 380.25f), Neighbourhood.Terraces),
        new("workshop pond", Lawn, new(-279.25f, 176.75f, -218.75f, 244), Nature.Pond),
        new("lake cottages", Lawn, new(192.75f, 113.75f, 255, 165.25f), Neighbourhood.Cottages),
        new("lake", Lawn, new(192.75f, 176.75f, 255, 244), Nature.Pond),
        new("east wheat", Lawn, new(192.75f, 62.75f, 255, 102.25f), Farmland.Vegetables),
        new("east pasture", Lawn, new(192.75f, -4.75f, 255, 51.25f), Farmland.Pasture),

        // Open country, a railway in the north and a river in the south.
        new("station", Plot.Country, new(-105, 260, 42.25f, 316.25f), Neighbourhood.Station),
        new("railway meadow", Plot.Country, new(-207.25f, 260, -121, 316.25f), Nature.Camp),
        new("north wood", Plot.Country, new(-207.25f, 327.75f, -121, 380.25f), Nature.Wood),
        new("north orchard", Lawn, new(-105, 327.75f, 42.25f, 380.25f), Farmland.Orchard),
        new("railway gardens", Plot.Country, new(53.75f, 260, 113.25f, 316.25f), Neighbourhood.Allotments),
        new("railway wood", Plot.Country, new(124.75f, 260, 181.25f, 316.25f), Nature.AtRailway),
        new("hill wood", Plot.Country, new(-330, -143.25f, -257.75f, -87), Nature.Country),
        new("west wood", Plot.Country, new(-279.25f, 260, -218.75f, 316.25f), Nature.AtRailway),
        new("river in the west", Plot.Country, new(-246.25f, -216, -184.75f, -154.75f), Nature.Bank),
        new("river at the fields", Plot.Country, new(-173.25f, -216, -121, -154.75f), Nature.Bank),
        new("river at the wood", Plot.Country, new(-105, -216, -39.75f, -154.75f), Nature.Bank),
        new("river in the east", Plot.Country, new(-28.25f, -216, 42.25f, -154.75f), Nature.Bank),
        new("orchard wood", Lawn, new(124.75f, -143.25f, 181.25f, -87), Nature.Wood),
        new("east wood", Plot.Country, new(124.75f, -71, 181.25f, -16.25f), Nature.Wood),
        new("heath", Plot.Country, new(192.75f, -71, 255, -16.25f), Nature.Country),
    ];

    /// <summary>Top of the ground at a place.</summary>
    public static float HeightAt(Vector2 at) => Array.Find(Plots, plot => plot.Patch.Grown(1).Holds(at))?.Height ?? Street.Height;
}
