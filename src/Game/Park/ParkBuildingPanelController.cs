namespace Velmora.Game;

/// <summary>Shows one building of the park.</summary>
[Pending]
public sealed class ParkBuildingPanelController : IInit, IGameDataConsumer, IParkBuildingWindow
{
    public Type ContainerType => typeof(WorkshopGameDataContainer);

    public void Init() { }

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
