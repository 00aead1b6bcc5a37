namespace Velmora.Game;

/// <summary>Measures what the factory earns.</summary>
[Pending]
public sealed class StatisticsController : ControllerBase, IGameDataConsumer, IGetProductionIncome
{
    public Type ContainerType => typeof(BasicGameDataContainer);

    public void AcquireGameData(IPartialGameDataContainer container) { }
}
