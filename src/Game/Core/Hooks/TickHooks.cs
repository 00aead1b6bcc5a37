namespace Velmora.Game;

/// <summary>A controller that works every frame, once the game is loaded.</summary>
public interface ITick
{
    void Tick();
}

/// <summary>A controller that works every physics step.</summary>
public interface IFixedTick
{
    void FixedTick();
}

/// <summary>A controller that works when everything else in the frame has moved.</summary>
public interface ILateTick
{
    void LateTick();
}
