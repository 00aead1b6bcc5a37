using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A field worker as he is seen: walks to a bush, turns to it and works.</summary>
public sealed class FieldWorkerMoving : Component
{
    /// <summary>Called right after the worker was made.</summary>
    public void Init(bool isPicker) { }

    /// <summary>Sends the worker to a point; false when he cannot go there.</summary>
    /// <param name="callback">Called when he arrives.</param>
    /// <param name="faceTo">What he turns to then.</param>
    /// <param name="speed">How fast a picker works there.</param>
    public bool SetDestination(Pose destination, Action callback, Pose faceTo, float speed) => false;

    public void AnimationWork(float speed) { }

    /// <summary>The work is nearly done.</summary>
    public void AnimationBackOff() { }

    public void AnimationIdle() { }
}
