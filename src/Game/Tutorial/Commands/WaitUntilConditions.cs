using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Waits for some seconds, and then until something holds. A second run does not wait for the seconds again.</summary>
public sealed class WaitUntilConditions(Action executeCallback, Func<bool> condition, float delay) : CommandBase(executeCallback)
{
    private float _time;

    public override void Execute() { }

    public override void Tick()
    {
        if (_time < delay) _time += Clock.Delta;
        else if (condition()) Complete();
    }
}
