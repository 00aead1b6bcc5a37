using Velmora.Records;

namespace Velmora.Game;

/// <summary>Everything that may lie in the game's files. What is not in this list is neither written nor read.</summary>
public static class StoredTypes
{
    public static RecordFormat Format { get; } = new(GameDataStoredTypes.With(
    [
        .. CoreStoredTypes.All,
        .. UtilStoredTypes.All,
        .. GameDataStoredTypes.All,
        .. EconomyStoredTypes.All,
        .. ProductionStoredTypes.All,
        .. WarehouseStoredTypes.All,
        .. ManagersStoredTypes.All,
        .. WorkshopStoredTypes.All,
        .. OfficeStoredTypes.All,
        .. ParkStoredTypes.All,
        .. ShopStoredTypes.All,
        .. OffersStoredTypes.All,
        .. LootboxesStoredTypes.All,
        .. BattlePassStoredTypes.All,
        .. TasksStoredTypes.All,
        .. EventsStoredTypes.All,
        .. TutorialStoredTypes.All,
        .. ServicesStoredTypes.All,
    ]));
}
