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

/// <summary>Part of a controller, which calls it every frame: a state machine, a vehicle, a timer.</summary>
public interface ITickBehaviour
{
    void Tick();
}

/// <summary>Part of a controller, which calls it at the end of every frame.</summary>
public interface ILateTickBehaviour
{
    void LateTick();
}
