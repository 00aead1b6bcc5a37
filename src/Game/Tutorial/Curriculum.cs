/*
 * Turns a city into the lessons that can run there. Each call builds new steps, so state kept in a
 * step is not shared between two lists. CityEventType.None has a long list of its own, while the
 * four event cities share three step classes and differ only in the city handed to them.
 */
namespace Velmora.Game;

/// <summary>The lessons of each city. Their order is that of <see cref="TutorialStep"/>, wherever they stand here.</summary>
internal static class Curriculum
{
    /// <summary>
    /// A further event city needs an entry in CityLessons too: EventDiceGameMoveClaimStep looks it
    /// up while being constructed, and a missing key throws there.
    /// </summary>
    public static StepBase[] Of(CityEventType city) => city switch
    {
        CityEventType.None =>
        [
            new HirePickersTutorialStep(),
            new HireBerryTruckTutorialStep(),
            new UpgradeTankTutorialStep(),
            new TruckCycleTutorialStep(),
            new HireWaterersTutorialStep(),
            new InvestorsAndTicketsTutorialStep(),
            new TruckCycleSecondTutorialStep(),
            new BuyOvenTutorialStep(),
            new OrdersTutorialStep(),
            new OrdersClaimRewardTutorialStep(),
            new ManagersTutorialStep(),
            new OrderLoaderTutorialStep(),
            new PrestigeTutorialStep(),
            new WorkshopTutorialStep(),
            new DailyTasksMeetStep(),
            new FullWarehouseTutorialStep(),
            new WorkshopConstructionEndStep(),
            new ParkOpenStep(),
            new ParkEnterStep(),
            new ParkManagersStep(),
            new PlayerOfficeStep(),
            new OfficeModulesMeetStep(),
            new OfficeModulesUpgradeStep(),
            new CleanLeftoversStep(1),
            new CleanLeftoversStep(2),
            new MiniGameMeetStep(),
        ],
        CityEventType.Space or CityEventType.Sky or CityEventType.Asia or CityEventType.Water =>
            [new EventFirstStartStep(city), new EventOrdersStep(city), new EventDiceGameMoveClaimStep(city)],
        _ => throw new ArgumentOutOfRangeException(nameof(city), city, null),
    };
}
