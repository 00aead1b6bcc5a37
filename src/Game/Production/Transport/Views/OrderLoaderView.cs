/*
 * Adds a number and a sleep sign to a product loader; the share of activity is stored in the sign
 * alone, so _sign must be set before it is read or written.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The loader that brings products to a truck.</summary>
public class OrderLoaderView : BaseProductLoaderView, IWakeable
{
    [SceneData] internal ActivitySign _sign = null!;

    public override TransportType Type => TransportType.WarehouseToExitTransport;

    public int Id { get; private set; }

    public float ActivityValue { get => _sign.Share; set => _sign.Share = value; }

    public void SetID(int id) => Id = id;

    public void SetActivityIndicator(bool visible, bool activated) => _sign.ShowGauge(visible);

    public void ShowSleepingFx(bool value) => _sign.ShowSleep(value);
}
