namespace Velmora.Engine.Desktop;

/// <summary>One sound on its way through the mixer. Its volume glides, because a jump would click.</summary>
internal sealed class MixedVoice(Lock turn, SoundTake take, bool loop, double position) : IVoice
{
    /// <summary>How much of the way to its new volume a sample goes: most of it within 5 ms.</summary>
    private const float Glide = 1 / 100f;

    private const float Silence = 1e-4f;

    private readonly int _length = take.Samples.Length / take.Channels;
    private double _at = position * SoundTake.Rate;
    private float _left, _right, _wantedLeft, _wantedRight, _pitch = 1;
    private bool _begun, _paused, _stopped;

    public void Set(float left, float right, float pitch, bool paused)
    {
        lock (turn)
        {
            _wantedLeft = left;
            _wantedRight = right;
            _pitch = pitch;
            _paused = paused;
            // A sound that starts at its beginning keeps its attack.
            if (!_begun && _at == 0 && !paused) (_left, _right) = (left, right);
            _begun = true;
        }
    }

    public void Stop()
    {
        lock (turn) _stopped = true;
    }

    /// <summary>False when it has ended.</summary>
    public bool AddTo(Span<float> sound)
    {
        bool quiet = _paused || _stopped;
        float toLeft = quiet ? 0 : _wantedLeft, toRight = quiet ? 0 : _wantedRight;
        for (int i = 0; i < sound.Length; i += 2)
        {
            if (quiet && _left < Silence && _right < Silence) return !_stopped;
            if (_at >= _length)
            {
                if (!loop) return false;
                _at %= _length;
            }
            _left += (toLeft - _left) * Glide;
            _right += (toRight - _right) * Glide;
            sound[i] += Sample(0) * _left;
            sound[i + 1] += Sample(take.Channels - 1) * _right;
            _at += _pitch;
        }
        return true;
    }

    /// <summary>Between two samples their mean by distance; a loop goes on with its first.</summary>
    private float Sample(int channel)
    {
        int from = (int)_at, to = from + 1 < _length ? from + 1 : loop ? 0 : from;
        float a = take.Samples[from * take.Channels + channel], b = take.Samples[to * take.Channels + channel];
        return (a + (b - a) * (float)(_at - from)) / short.MaxValue;
    }
}
