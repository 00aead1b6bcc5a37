namespace Velmora.Game;

/// <summary>A controller that reads tables of the game data. It gets them before anything else starts.</summary>
public interface IGameDataConsumer
{
    /// <summary>The class that holds its tables; who names the same one shares it.</summary>
    Type ContainerType { get; }

    void AcquireGameData(IPartialGameDataContainer container);
}
