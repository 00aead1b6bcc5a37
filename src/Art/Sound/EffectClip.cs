/*
 * Records all takes of one effect in Render and hands them out in Next, which returns null for a
 * take that is not made yet.
 */
using Velmora.Engine;

namespace Velmora.Art;

/// <summary>An effect as the engine plays it: silent until its takes are made.</summary>
public sealed class EffectClip(SoundEffect effect) : ISoundClip
{
    private readonly SoundTake?[] _takes = new SoundTake?[effect.Takes];
    private readonly TakePicker _picker = new(effect.Takes, effect.Climbs);

    public double Length => effect.Seconds;

    public void Render()
    {
        for (int take = 0; take < _takes.Length; take++) _takes[take] = effect.Record(take).ToTake();
    }

    public SoundTake? Next(double now)
    {
        // Ambient sound stays on its first take and never asks the picker.
        if (effect.Type == SoundType.LocalAmbient) return _takes[0];
        int take = _picker.Next(now);
        // A negative number from the picker means that nothing is played this time.
        return take < 0 ? null : _takes[take];
    }
}
