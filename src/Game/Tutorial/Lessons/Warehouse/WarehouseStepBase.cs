/*
 * Gives derived lessons the warehouse window and two ready-made commands; Window must be injected
 * before CreateCommands runs, because OpenWarehouse binds to a method of it straight away.
 */
namespace Velmora.Game;

/// <summary>A lesson that leads into the warehouse's window.</summary>
internal abstract class WarehouseStepBase : StepBase
{
    [Inject] private ActivateWarehousePanelButton _button = null!;

    [Inject] protected WarehouseUiView Window { get; private set; } = null!;

    protected ICommand LookAtWarehouse(float? zoom = null) => LookAt(() => Tutorial.Location.GetWarehouseView().Object, seconds: .5f, zoom);

    protected ICommand OpenWarehouse() => OpenWith(_button, Window, Window.ActivateWithResetPosition);
}
