/*
 * Gathers in one pass the objects and views that the rest of LocationView switches and hands out.
 * Build walks the scene tree, groups it by name, sorts the machines and adds a filled-in
 * LocationView to the location. It has to run after the rest of the location is in place, as in
 * FactoryTown, because things added later are not found.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class LocationView
{
    [SceneData] private OvenManufacturerView[] _ovenManufacturerViews = [];
    [SceneData] private PanelSlicingManufacturerView[] _slicingManufacturerViews = [];
    [SceneData] private PanelTemperingManufacturerView[] _temperingManufacturerViews = [];
    [SceneData] private RecyclingTankBase _recyclingTanksBase = null!;
    [SceneData] private RecyclingBoxesStoragesViews _recyclingBoxesStoragesViews = null!;
    [SceneData] private CapsuleStoragesViews _capsuleStoragesViews = null!;
    [SceneData] private WarehouseView _warehouseView = null!;
    [SceneData] private WorkshopView? _workshopView;
    [SceneData] private DiceGameRoot? _diceGameRoot;
    /// <summary>
    /// FactoryTown adds this game switched off before Build runs, so the search for it has to
    /// include inactive objects.
    /// </summary>
    [SceneData] private MiniGameRoot? _miniGameRoot;
    [SceneData] private HelicopterAnimations? _addBerriesHelicopter;

    [SceneData] private SceneObject? _warehouseWall1, _warehouseWall2, _warehouseWall3;
    /// <summary>
    /// The second road stays once it is open, but its border gives way: tier 4 shows road and
    /// border of the second area, tier 6 both roads and only the third border.
    /// </summary>
    [SceneData] private SceneObject? _gp2AreaSeparator, _gp2AreaRoad, _gp2AreaRoadBorder, _gp3AreaRoad, _gp3AreaRoadBorder;
    /// <summary>
    /// Where there is a banner, SetLocationTier reads entry 0, 1 or 2 of the list below, so three
    /// places must come with it, smallest factory first. Tier 4 takes entry 1.
    /// </summary>
    [SceneData] private SceneObject? _roadBanner;

    /// <summary>In the world, for each of the factory's three sizes.</summary>
    [SceneData] private float[] _roadBannerZs = [];

    /// <summary>
    /// Order matters for the progress objects, which appear from the front: at progress 2, entries
    /// 0 and 1 are shown. The last group is shown only at progress 0.
    /// </summary>
    [SceneData] private SceneObject[] _gp3DisableObjects = [], _eventProgressObjects = [], _disableOnEventProgressStart = [];
    [SceneData] private (CityEnvironmentType Season, SceneObject Props)[] _eventProps = [];
    /// <summary>
    /// Only switched off, when their season is set; the props above are also switched on.
    /// </summary>
    [SceneData] private (CityEnvironmentType Season, SceneObject Hidden)[] _disableForEnvironmentType = [];

    /// <summary>The name of each one's place is the manager's id.</summary>
    [SceneData] private ManagerView[] _managerViews = [];

    [SceneData] private Animator _tutorialArrow = null!;
    [SceneData] private SceneObject? _investorRoot;
    /// <summary>
    /// InstantiateInvestor looks here during an event and in the seasonal set otherwise. Both need
    /// an entry for None, which stands in for a key that is not listed.
    /// </summary>
    [SceneData] private Dictionary<CityEventType, InvestorView> _investorEventViews = [];
    [SceneData] private Dictionary<CityEnvironmentType, InvestorView> _investorViews = [];

    /// <summary>Finds the views of a location, and by their names the things that change; a location need not have them all.</summary>
    public static void Build(SceneObject location)
    {
        var named = Below(location).ToLookup(static thing => thing.Name);
        // Sorted by Id before the split by type, since the getters take a position in each array.
        // Ovens with the Ids 2 and 5 become 0 and 1.
        var machines = location.GetAllBelow<ManufacturerView>().OrderBy(static machine => machine.Id).ToList();
        // The initializer runs before Add receives the view, so these fields are set before
        // OnCreate registers it with ViewHolder.
        location.Add(new LocationView
        {
            _ovenManufacturerViews = [.. machines.OfType<OvenManufacturerView>()],
            _slicingManufacturerViews = [.. machines.OfType<PanelSlicingManufacturerView>()],
            _temperingManufacturerViews = [.. machines.OfType<PanelTemperingManufacturerView>()],
            _recyclingTanksBase = location.GetBelow<RecyclingTankBase>()!,
            _recyclingBoxesStoragesViews = location.GetBelow<RecyclingBoxesStoragesViews>()!,
            _capsuleStoragesViews = location.GetBelow<CapsuleStoragesViews>()!,
            _warehouseView = location.GetBelow<WarehouseView>()!,
            _workshopView = location.GetBelow<WorkshopView>(),
            _diceGameRoot = location.GetBelow<DiceGameRoot>(inactiveToo: true),
            _miniGameRoot = location.GetBelow<MiniGameRoot>(inactiveToo: true),
            _addBerriesHelicopter = location.GetBelow<HelicopterAnimations>(),
            _warehouseWall1 = One("warehouse wall 1"),
            _warehouseWall2 = One("warehouse wall 2"),
            _warehouseWall3 = One("warehouse wall 3"),
            _gp2AreaSeparator = One("second area fence"),
            _gp2AreaRoad = One("second area road"),
            _gp2AreaRoadBorder = One("second area road border"),
            _gp3AreaRoad = One("third area road"),
            _gp3AreaRoadBorder = One("third area road border"),
            _roadBanner = One("road banner"),
            _roadBannerZs = [.. named["road banner place"].Select(static place => place.Pose.Position.Z)],
            _gp3DisableObjects = [.. named["third area closed"]],
            _eventProgressObjects = [.. named["event progress"]],
            _disableOnEventProgressStart = [.. named["before event progress"]],
            _eventProps = OfSeasons(Seasons.Props),
            _disableForEnvironmentType = OfSeasons(Seasons.HiddenIn),
            _managerViews = location.GetAllBelow<ManagerView>(),
            _tutorialArrow = TutorialArrow.Build(location),
            _investorRoot = One("investor"),
            _investorEventViews = new()
            {
                [CityEventType.None] = InvestorView.Build("people/investor"),
                [CityEventType.Space] = InvestorView.Build("people/investor.space"),
                [CityEventType.Sky] = InvestorView.Build("people/investor.sky"),
                [CityEventType.Asia] = InvestorView.Build("people/investor.asia"),
                [CityEventType.Water] = InvestorView.Build("people/investor.water"),
            },
            _investorViews = new()
            {
                [CityEnvironmentType.None] = InvestorView.Build("people/investor"),
                [CityEnvironmentType.NewYear] = InvestorView.Build("people/investor.winter"),
                [CityEnvironmentType.ValentineDay] = InvestorView.Build("people/investor.valentine"),
            },
        });

        // A lookup gives an empty group for an unknown name, hence null; among namesakes the first
        // in Below's order wins.
        SceneObject? One(string name) => named[name].FirstOrDefault();

        (CityEnvironmentType, SceneObject)[] OfSeasons(Func<CityEnvironmentType, string> nameOf) =>
            [.. Enum.GetValues<CityEnvironmentType>().SelectMany(season => named[nameOf(season)].Select(thing => (season, thing)))];
    }

    /// <summary>
    /// Parents come before their children and siblings keep their order, which decides the order of
    /// the arrays above. The starting object itself is left out.
    /// </summary>
    private static IEnumerable<SceneObject> Below(SceneObject thing) => thing.Children.SelectMany(static child => Below(child).Prepend(child));
}
