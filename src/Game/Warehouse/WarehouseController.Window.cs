namespace Velmora.Game;

/// <summary>What the player sees of the warehouse.</summary>
public sealed partial class WarehouseController
{
    [Inject] private ActivateWarehousePanelButton? _activateButton = null;
    [Inject] private WarehouseUiView? _window = null;

    public void OpenWindow() => _window?.Activate();

    private void InitWindow() => _activateButton?.SetButtonCallback(OpenWindow);

    /// <summary>Something came to the stacks or left them.</summary>
    private void UpdateLoadedView()
    {
        _window?.SetLoaded(CountProduct1, ProductType.ProductType1);
        _window?.SetLoaded(CountProduct2, ProductType.ProductType2);
        _window?.SetLoaded(CountProduct3, ProductType.ProductType3);
        _window?.SetCurrentLoad(TotalStoredItems, CurrentLoadPercent, EstimatedCostInStock);
    }
}
