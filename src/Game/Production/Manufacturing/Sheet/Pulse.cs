using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets a part swell and settle; a new pulse takes over from one that is still running, so it keeps up with a held button.</summary>
internal sealed class Pulse : Component
{
    public static readonly (float Size, float Seconds) Step = (1.07f, .12f), Goal = (1.3f, .4f);

    private float _size = 1, _shrinkPerSecond;

    public static void Play(Component part, (float Size, float Seconds) pulse)
    {
        var playing = part.Get<Pulse>() ?? part.Object.Add<Pulse>();
        if (pulse.Size < playing._size) return;
        playing._size = pulse.Size;
        playing._shrinkPerSecond = (pulse.Size - 1) / pulse.Seconds;
    }

    protected override void OnFrame()
    {
        if (_size > 1) Resize(Math.Max(1, _size - _shrinkPerSecond * Clock.Delta));
    }

    protected override void OnDisable() => Resize(1);

    private void Resize(float size)
    {
        _size = size;
        Pose.LocalScale = new Vector3(size);
    }
}
