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

/// <summary>Samples of 16 bits, interleaved when there are two channels.</summary>
public sealed record SoundTake(short[] Samples, int Channels)
{
    /// <summary>Samples a second: enough for sounds that have nothing above 12 kHz, at half the memory and work of more.</summary>
    public const int Rate = 24000;

    public double Length => Samples.Length / (double)(Channels * Rate);
}
