using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Taps on the world: the layer of what was hit tells whom they are for.</summary>
public sealed partial class InputController
{
    /// <summary>A finger that moved less is a tap, in square pixels.</summary>
    private const float DeltaDistance = 300;

    private const float RayDistance = 1000;

    private const int FieldLayer = 6, TransportLayer = 8, ManufacturingWindowLayer = 9, TransportingWindowLayer = 10, RecyclingLayer = 11,
        WorkshopLayer = 12, InvestorLayer = 13, WarehouseLayer = 14, ParkDecorationLayer = 17, PlayerOfficeLayer = 18;

    [Inject] private IGetCameraInstance _getCameraInstance = null!;
    [Inject] private IAwakeEntities[] _awakeTransport = [];
    [Inject] private IProductionPanelController _productionPanelController = null!;
    [Inject] private IManufacturingWindow _manufacturingWindow = null!;
    [Inject] private ITransportingWindow _transportingWindow = null!;
    [Inject] private IWarehouseWindow _warehouseWindow = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IInvestor _investorState = null!;
    [Inject] private IInvestorPanelShow _investorPanel = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IParkDecoration _parkDecoration = null!;
    [Inject] private IPlayerOfficeInventory _playerOfficeInventory = null!;

    [Inject] private IBrigadesController _brigadesController = null!;
    [Inject] private BerryGenerationPanelView? _berryGenerationPanel = null;

    private void PointerUp(Vector2 position)
    {
        if (ViewHolder.CurrentPanel is not null || IsOtherGameActive || _zoomActive) return;
        if (!IsTap(position) || _getCameraInstance.MainCamera is not { } camera) return;
        if (Picking.Nearest(camera.Camera.RayThrough(position), RayDistance) is { } hit) Tap(hit.Object);
    }

    private bool IsTap(Vector2 end) => Vector2.DistanceSquared(end, _lastDownPos) < DeltaDistance;

    private void Tap(SceneObject target)
    {
        bool isFree = !_tutorialBehaviour.IsShowingTutorial;
        switch (target.Layer)
        {
            case FieldLayer: TapField(target.Name[^1] - '0'); break;
            case TransportLayer when target.Get<TransportViewBase>() is { } vehicle: TapVehicle(vehicle); break;
            case ManufacturingWindowLayer when target.Get<ManufacturerView>() is { } machine: TapMachine(machine); break;
            case TransportingWindowLayer: _transportingWindow.OpenWindow(); break;
            case RecyclingLayer when target.Get<RecyclingTankView>() is { } tank: TapTank(tank); break;
            case WorkshopLayer when isFree || _tutorialBehaviour.CurrentStep == TutorialStep.WorkshopConstructionEndStep: _workshop.ProcessInput(); break;
            case InvestorLayer when _investorState.IsInteractable: _investorPanel.ShowOffer(); break;
            case WarehouseLayer when isFree: _warehouseWindow.OpenWindow(); break;
            case ParkDecorationLayer: _parkDecoration.EnableDecorationsWindow(); break;
            case PlayerOfficeLayer: _playerOfficeInventory.ActivateInventoryWindow(false); break;
            default:
                if (isFree && ManagerOn(target.Layer) is { } manager) _vipManagers.TryClaimVipManagerReward(manager);
                break;
        }
    }

    /// <summary>Shows the field's people, or what it costs.</summary>
    /// <param name="number">From 1.</param>
    private void TapField(int number)
    {
        bool isHiring = _tutorialBehaviour.CurrentStep is TutorialStep.HirePickers or TutorialStep.HireWaterers;
        if (_tutorialBehaviour.IsShowingTutorial && !isHiring) return;
        _berryGenerationPanel?.Activate(!isHiring && _brigadesController.Fields.Count < number ? BerryGenerationTabType.Fields : BerryGenerationTabType.Workers);
    }

    /// <summary>Wakes its fleet, or shows what the fleet can do.</summary>
    private void TapVehicle(TransportViewBase vehicle)
    {
        var fleet = vehicle is IWakeable sleeper ? Array.Find(_awakeTransport, fleet => fleet.HasEntity(sleeper) && fleet.NeedsAwaking(sleeper.Id)) : null;
        if (fleet is null) _productionPanelController.SnapToTransportingWindowItem(vehicle.Type);
        else fleet.AwakeEntities();
    }

    private void TapMachine(ManufacturerView machine)
    {
        bool isTaught = machine.ManufacturingType == ManufacturingType.Oven && _tutorialBehaviour.CurrentStep == TutorialStep.BuyOven;
        if (!_tutorialBehaviour.IsShowingTutorial || isTaught) _manufacturingWindow.EnableView(machine.Id, machine.ManufacturingType);
    }

    private void TapTank(RecyclingTankView tank)
    {
        if (!_tutorialBehaviour.IsShowingTutorial || _tutorialBehaviour.CurrentStep == TutorialStep.UpgradeTank)
            _manufacturingWindow.EnableView(tank.Id, ManufacturingType.Recycling);
    }

    /// <summary>Managers who wait with a reward have a layer each.</summary>
    private static VipManagerType? ManagerOn(int layer) => layer switch
    {
        15 => VipManagerType.Hard,
        21 => VipManagerType.CardTrees,
        22 => VipManagerType.CardWorkshop,
        23 => VipManagerType.Module,
        24 => VipManagerType.CardSales,
        _ => null,
    };
}
