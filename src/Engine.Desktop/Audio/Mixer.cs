namespace Velmora.Engine.Desktop;

/// <summary>Adds all voices up to one stereo sound. The game plays on its thread, the sound device asks for more on another.</summary>
public sealed class Mixer : IAudioDevice
{
    /// <summary>Below this nothing is changed; above, the sum is bent so that it never reaches 1.</summary>
    private const float Loud = .8f;

    private readonly Lock _turn = new();
    private readonly List<MixedVoice> _voices = [];

    public IVoice Play(SoundTake take, bool loop, double position)
    {
        var voice = new MixedVoice(_turn, take, loop, position);
        lock (_turn) _voices.Add(voice);
        return voice;
    }

    /// <summary>Fills a buffer with what comes next, left and right in turn.</summary>
    public void Mix(Span<float> sound)
    {
        sound.Clear();
        lock (_turn)
            for (int i = _voices.Count - 1; i >= 0; i--)
                if (!_voices[i].AddTo(sound))
                    _voices.RemoveAt(i);
        foreach (ref float sample in sound)
            if (MathF.Abs(sample) > Loud)
                sample = MathF.CopySign(Loud + (1 - Loud) * MathF.Tanh((MathF.Abs(sample) - Loud) / (1 - Loud)), sample);
    }
}
