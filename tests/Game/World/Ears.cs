using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>A sound device that tells what can be heard: names of clips of two seconds, with how loud and how fast they play.</summary>
internal sealed class Ears : IAudioDevice
{
    private readonly List<Voice> _voices = [];
    private readonly Dictionary<SoundTake, string> _names = [];

    public string Heard => string.Join(", ", _voices.Where(static voice => voice.IsHeard).Select(static voice => voice.Name).Order());

    /// <summary>Every clip that has been heard so far.</summary>
    public IEnumerable<string> Played => _voices.Select(static voice => voice.Name).Distinct();

    public (float Loudness, float Rate) this[string name] => _voices.FindLast(voice => voice.IsHeard && voice.Name == name)?.Values ?? default;

    /// <summary>The clip of every row of the sound table.</summary>
    public void AddClips()
    {
        foreach (var row in GameDataBase.Load<GameData>(GameDataBase.GameDataID)._soundData) AddClip(row.AudioID);
    }

    public ISoundClip AddClip(string name)
    {
        var clip = new Clip();
        _names[clip.Take] = name;
        Sounds.Add(name, clip);
        return clip;
    }

    public IVoice Play(SoundTake take, bool loop, double position)
    {
        _voices.Add(new Voice(_names[take], loop ? double.MaxValue : Clock.RealTime + take.Length - position));
        return _voices[^1];
    }

    private sealed class Clip : ISoundClip
    {
        public SoundTake Take { get; } = new(new short[2 * SoundTake.Rate], 1);

        public double Length => Take.Length;

        public SoundTake Next(double now) => Take;
    }

    private sealed class Voice(string name, double end) : IVoice
    {
        private bool _isOver, _isPaused;

        public string Name => name;

        public bool IsHeard => !_isOver && !_isPaused && Clock.RealTime < end;

        public (float Loudness, float Rate) Values { get; private set; }

        public void Set(float left, float right, float pitch, bool paused) => (Values, _isPaused) = ((Math.Max(left, right), pitch), paused);

        public void Stop() => _isOver = true;
    }
}
