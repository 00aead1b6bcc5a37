namespace Velmora.Game;

/// <summary>For a short time orders follow without a pause, and who carries them is twice as fast.</summary>
public sealed partial class WarehouseController
{
    public bool IsSuddenSaleActive => _suddenSaleEnd.Value is { } end && end.IsAfter(GameTime.Now);

    public void SetActiveSuddenSale(bool value, float seconds)
    {
        _suddenSaleEnd.Save(value ? GameTime.Now.AddSeconds(seconds) : null);
        _speedMod.InvokeOnSpeedModChange();
    }
}
