namespace Velmora.Game;

/// <summary>One thing that a vehicle or a machine can be busy with. Saves keep the name of its class.</summary>
public interface IState
{
    void Enter();
    void Exit();
    void Tick();
}
