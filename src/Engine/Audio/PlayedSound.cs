namespace Velmora.Engine;

/// <summary>One sound on its way. It runs by the real clock, heard or not; the device has it only while it can be heard.</summary>
internal sealed class PlayedSound(AudioSource source, ISoundClip clip, bool loops, float rate)
{
    private SoundTake? _take;
    private IVoice? _voice;
    private float _left, _right;

    public AudioSource Source => source;
    public ISoundClip Clip => clip;

    /// <summary>Seconds into the clip.</summary>
    public double Position { get; private set; }

    public bool IsPaused { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>A looping sound with a place in the world, of which many may play at once.</summary>
    public bool IsMurmur => loops && source.Radius > 0;

    public float Loudness { get; private set; }

    public void Listen() => Loudness = IsPaused ? 0 : source.Loudness;

    /// <summary>Chooses the take that is played. A loop may ask again while none is made yet.</summary>
    public void ChooseTake()
    {
        _take = clip.Next(Clock.RealTime);
        // Equal loops that run together would add up to one loud one.
        if (_take is not null && loops) Position = IsMurmur ? source.Object.Id * .618 % 1 * _take.Length : 0;
    }

    public void Hear(IAudioDevice device, float toLeft, float toRight)
    {
        if (_take is null && loops) ChooseTake();
        if (_take is null) return;
        (_left, _right) = (toLeft, toRight);
        _voice ??= device.Play(_take, loops, Position);
        _voice.Set(_left, _right, rate, paused: false);
    }

    /// <summary>Keeps the device's place in it.</summary>
    public void Hold() => _voice?.Set(_left, _right, rate, paused: true);

    public void Mute()
    {
        _voice?.Stop();
        _voice = null;
    }

    public void Advance(double seconds)
    {
        if (IsPaused) return;
        Position += seconds * rate;
        if (loops) Position %= clip.Length;
        else IsOver |= Position >= clip.Length;
    }

    public void Stop()
    {
        IsOver = true;
        Mute();
    }
}
