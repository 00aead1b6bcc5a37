namespace Velmora.Engine.Desktop;

/// <summary>One sound on its way through the mixer. Its volume glides, because a jump would click.</summary>
internal sealed class MixedVoice(Lock turn, SoundTake take, bool loop, double position) : IVoice
{
    /// <summary>How much of the way to its new volume a sample goes: most of it within 5 ms.</summary>
    private const float Glide = 1 / 100f;

    private const float Silence = 1e-4f;

    private readonly int length = take.Samples.Length / take.Channels;
    private double at = position * SoundTake.Rate;
    private float left, right, wantedLeft, wantedRight, pitch = 1;
    private bool begun, paused, stopped;

    public void Set(float left, float right, float pitch, bool paused)
    {
        lock (turn)
        {
            wantedLeft = left;
            wantedRight = right;
            this.pitch = pitch;
            this.paused = paused;
            // A sound that starts at its beginning keeps its attack.
            if (!begun && at == 0 && !paused) (this.left, this.right) = (left, right);
            begun = true;
        }
    }

    public void Stop()
    {
        lock (turn) stopped = true;
    }

    /// <summary>False when it has ended.</summary>
    public bool AddTo(Span<float> sound)
    {
        bool quiet = paused || stopped;
        float toLeft = quiet ? 0 : wantedLeft, toRight = quiet ? 0 : wantedRight;
        for (int i = 0; i < sound.Length; i += 2)
        {
            if (quiet && left < Silence && right < Silence) return !stopped;
            if (at >= length)
            {
                if (!loop) return false;
                at %= length;
            }
            left += (toLeft - left) * Glide;
            right += (toRight - right) * Glide;
            sound[i] += Sample(0) * left;
            sound[i + 1] += Sample(take.Channels - 1) * right;
            at += pitch;
        }
        return true;
    }

    /// <summary>Between two samples their mean by distance; a loop goes on with its first.</summary>
    private float Sample(int channel)
    {
        int from = (int)at, to = from + 1 < length ? from + 1 : loop ? 0 : from;
        float a = take.Samples[from * take.Channels + channel], b = take.Samples[to * take.Channels + channel];
        return (a + (b - a) * (float)(at - from)) / short.MaxValue;
    }
}
