namespace Velmora.Game;

/// <summary>Reaches every controller that saves.</summary>
public interface IGameSaver
{
    void SaveAll();

    void ResetAll();
}
