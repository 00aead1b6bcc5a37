namespace Velmora.Engine;

/// <summary>Something a routine can wait for: a scene load, a tween, another routine.</summary>
public interface IOperation
{
    bool IsDone { get; }
}
