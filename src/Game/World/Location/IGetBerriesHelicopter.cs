namespace Velmora.Game;

/// <summary>Finds the helicopter that brings berries.</summary>
public interface IGetBerriesHelicopter
{
    /// <summary>Not every location has one.</summary>
    HelicopterAnimations? GetAddBerriesHelicopter();
}
