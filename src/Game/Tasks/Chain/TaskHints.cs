using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Leads the player to where a task can be done: opens a window, or moves the camera to a building or a sleeping truck.</summary>
internal sealed class TaskHints(Component routines)
{
    private const float MoveTime = .5f;

    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private IGetBuilding _buildings = null!;
    [Inject] private IBerryTruckController _trucks = null!;
    [Inject] private IManagerController _managers = null!;
    [Inject] private IManagerWindowTabActivator _managerTabs = null!;
    [Inject] private IMiniGameController _miniGame = null!;
    [Inject] private IPlayerOfficeInventory _office = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private ManagersWindow _managersWindow = null!;
    [Inject] private PrestigeWindow _prestigeWindow = null!;
    [Inject] private ShopWindow _shopWindow = null!;
    [Inject] private BerryGenerationPanelView _fieldsPanel = null!;
    [Inject] private EquipmentWindow _equipmentWindow = null!;
    [Inject] private ITransportingWindow _transportWindow = null!;

    private readonly CameraFlight _flight = new();

    public bool IsMovingCamera => _flight.IsUnderWay;

    public void Show(TaskEntity task)
    {
        if (_tutorial.IsShowingTutorial || IsMovingCamera) return;
        try
        {
            Lead(task);
        }
        catch (Exception error)
        {
            Journal.Error($"TASK HINT EXCEPTION: {error.Message}. TASK NUM {task.TaskNumber}, TASK TYPE {task.TaskType}, TASK OBJ {task.Obj}");
        }
    }

    private static string BuildingOf(TaskEntity task) => task.Obj switch
    {
        "Product1" => "Furnace1",
        "Product2" => "Slicing1",
        "Product" => "Orders",
        "Pick" or "Pickers" or "Water" or "Waterers" => "Workers",
        "WorkshopOrders" => "Workshop",
        "Orders" when task.Progression == Progression.Workshop => "Workshop",
        _ => task.Obj,
    };

    private void Lead(TaskEntity task)
    {
        if (task.Obj == "Location") _prestigeWindow.LeadTo((int)task.EndValue);
        else if (task.IsAbout(".manager")) ShowManager(task.Obj);
        else if (task.IsAbout("managers.")) _managerTabs.OpenManagersWindow(ManagersTab.Common, GameLocation.Factory);
        else if (task.IsAbout("miniGame")) _miniGame.OpenMiniGame();
        else if (task.IsAbout("OfficeModule")) _office.ActivateInventoryWindow(force: false);
        else if (task.TaskType == TaskType.Open) _shopWindow.SmoothScrollTo(_shopWindow.LootboxesContent);
        else if (task.TaskType == TaskType.Buy && task.IsAbout("field")) _fieldsPanel.Activate(BerryGenerationTabType.Fields);
        else if (task.TaskType == TaskType.Buy || task.AwaitsMachine) _equipmentWindow.FocusOnItem(task.MachineId);
        else if (task.TransportRow is { } row) _transportWindow.OpenAt(row);
        else if (task.IsAbout("berryTruck")) ShowSleepingTruck();
        else ShowBuilding(_buildings.GetBuilding(BuildingOf(task)));
    }

    private void ShowManager(string id)
    {
        _managerTabs.OpenManagersWindow(ManagersTab.Common, GameLocation.Factory);
        _managersWindow.ActivateTab(id);
        _managers.OpenManagerWindow(id);
    }

    private void ShowSleepingTruck()
    {
        if (_trucks.GetIdleEntities().FirstOrDefault() is { } truck) Fly(MainCameraView.Facing(truck.Pose.LocalPosition));
    }

    private void ShowBuilding(IBuilding building)
    {
        if (building != EmptyBuilding.Instance) Fly(building.ViewCameraPosition, () => Open(building));
    }

    /// <summary>A lesson that begins on the way has the camera for itself.</summary>
    private void Fly(Vector3 target, Action? onArrival = null)
    {
        _park.LeavePark();
        routines.Run(_flight.To(_camera, target, MoveTime, Ease.InOut, onArrival, isCalledOff: () => _tutorial.IsShowingTutorial));
    }

    /// <summary>A player who has turned to something else meanwhile is left to it.</summary>
    private void Open(IBuilding building)
    {
        if (!QuietMoment.IsPlayerBusy && !_park.IsParkActive && !_park.IsParkLoading) building.ActivateWindowView();
    }
}
