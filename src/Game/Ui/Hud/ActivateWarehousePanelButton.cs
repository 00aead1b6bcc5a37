using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Opens the warehouse and shows how far its order has come.</summary>
public sealed class ActivateWarehousePanelButton : ActivatePanelSimpleButton
{
    [SceneData] private readonly Bar _orderProgressFill = null!;

    public Bar OrderProgressFill { init => _orderProgressFill = value; }

    public void UpdateOrderProgress(int count, int requiredCount) => _orderProgressFill.Show((float)count / requiredCount);
}
