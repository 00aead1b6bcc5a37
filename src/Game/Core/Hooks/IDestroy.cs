namespace Velmora.Game;

/// <summary>A controller that is told when its scene ends.</summary>
public interface IDestroy
{
    void OnDestroy();
}
