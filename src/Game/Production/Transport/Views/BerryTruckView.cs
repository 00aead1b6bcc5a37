namespace Velmora.Game;

/// <summary>The truck that fetches boxes from the fields.</summary>
public sealed class BerryTruckView : BaseLoaderView, IWakeable
{
    public override TransportType Type => TransportType.FieldToBoxesDepotTransport;

    public int Id { get; private set; }

    public float ActivityValue { get; set; }

    public void SetID(int id) => Id = id;

    public void SetActivityIndicator(bool visible, bool activated) { }

    public void ShowSleepingFx(bool value) { }
}
