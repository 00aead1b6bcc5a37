using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class WarehouseTour() : TourCase(typeof(WarehouseUiView))
{
    protected override void Play()
    {
        Visit<WarehouseUiView>(nameof(ActivateWarehousePanelButton));
        Game.Tap("warehouse");
        Close<WarehouseUiView>();
    }
}
