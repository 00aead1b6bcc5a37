/*
 * Makes a manager roster in a fixed state for gallery scenes. Roster joins the managers container
 * of the game data with a snapshot built from Found, and passes constant answers for whatever else
 * the roster asks for.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The cards of a player at the third tier.</summary>
internal static class SampleManagers
{
    private static readonly (string Id, int Level, int Cards)[] Found =
    [
        ("syrup1.Manager", 4, 12), ("syrup2.Manager", 0, 1), ("Furnace1.Manager", 3, 2), ("Furnace2.Manager", 2, 7), ("Slicing1.Manager", 1, 1),
        ("Transportation.Boxes.Manager", 5, 34), ("Storage.Manager", 3, 9), ("Coins.Manager", 2, 15), ("Time.Manager", 1, 3),
        ("Product.Workshop.Manager", 2, 4), ("BasePrint.Manager", 2, 3), ("Print4.Manager", 0, 30),
        ("hard.manager", 2, 5), ("card.trees.manager", 0, 12), ("fields.manager", 99, 0),
    ];

    /// <summary>
    /// Maps the Found rows to new snapshots on each call, so a caller that upgrades a manager
    /// leaves Found as it is. Rows at level 0, such as syrup2.Manager, are marked unlocked and
    /// active too.
    /// </summary>
    public static ManagerRoster Roster()
    {
        var data = GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<ManagersDataContainer>();
        var saved = new ManagersSnapshot
        {
            Snapshots = [.. Found.Select(card =>
                new ManagerSnapshot { ID = card.Id, Level = card.Level, CardsCollected = card.Cards, IsUnlocked = true, IsActive = true })],
        };
        return new(data, new(CityEventType.None, Tier: 3, saved, new Fleets(), static _ => 40, IsParkLessonOver: true, static () => { }));
    }

    private sealed class Fleets : IGetTransportByType
    {
        public ITransportsController GetController(TransportType type) => new SampleFleet();
    }
}
