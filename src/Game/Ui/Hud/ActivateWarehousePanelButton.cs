namespace Velmora.Game;

/// <summary>Opens the warehouse and shows how far its order has come.</summary>
public sealed class ActivateWarehousePanelButton(Bar orderProgressFill) : ActivatePanelSimpleButton
{
    public void UpdateOrderProgress(int count, int requiredCount) => orderProgressFill.Show((float)count / requiredCount);
}
