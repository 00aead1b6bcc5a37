namespace Velmora.Game;

/// <summary>The loader that brings products to a truck.</summary>
public class OrderLoaderView : BaseProductLoaderView, IWakeable
{
    public override TransportType Type => TransportType.WarehouseToExitTransport;

    public int Id { get; private set; }

    public float ActivityValue { get; set; }

    public void SetID(int id) => Id = id;

    public void SetActivityIndicator(bool visible, bool activated) { }

    public void ShowSleepingFx(bool value) { }
}
