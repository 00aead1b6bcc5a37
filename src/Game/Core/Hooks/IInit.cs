namespace Velmora.Game;

/// <summary>A controller that starts with its scene, when saves and game data have been handed out.</summary>
public interface IInit
{
    void Init();
}
