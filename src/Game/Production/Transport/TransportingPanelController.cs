namespace Velmora.Game;

/// <summary>Shows fleets and their upgrades.</summary>
[Pending]
public sealed class TransportingPanelController :
    ControllerBase, IGameDataConsumer, ITransportingWindow, IEnableWindow, ITransportPurchase, IGetTransportByType
{
    public Type ContainerType => typeof(TransportationContainer);

    public void AcquireGameData(IPartialGameDataContainer container) { }

    public void OpenWindow() => ViewHolder.GetView<TransportingWindow>()?.Activate();

    public ITransportsController GetController(TransportType type) => throw new NotSupportedException();

    public void PurchaseBerryLoader() { }
}
