namespace Velmora.Engine;

/// <summary>Plays samples; the engine works the same without one.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a voice that follows the values it is given until it ends.</summary>
    IVoice Play(SoundTake take, bool loop, double position);
}

/// <summary>One sound being played.</summary>
public interface IVoice
{
    /// <summary>Left and right volume, and speed; may change while it plays.</summary>
    void Set(float left, float right, float pitch, bool paused);

    void Stop();
}

/// <summary>Samples of 16 bits at 48 kHz, interleaved when there are two channels.</summary>
public sealed record SoundTake(short[] Samples, int Channels)
{
    public const int Rate = 48000;

    public double Length => Samples.Length / (double)(Channels * Rate);
}
