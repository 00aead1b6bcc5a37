namespace Velmora.Engine;

/// <summary>The point from which the world is heard. There is one; it moves from camera to camera.</summary>
public sealed class AudioListener : Component
{
    internal static AudioListener? Current { get; private set; }

    protected internal override void OnEnable() => Current = this;

    protected internal override void OnDisable()
    {
        if (Current == this) Current = null;
    }
}
