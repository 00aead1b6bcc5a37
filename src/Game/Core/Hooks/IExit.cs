namespace Velmora.Game;

/// <summary>A controller that is told when the program ends.</summary>
public interface IExit
{
    void OnExit();
}
