namespace Velmora.Engine;

/// <summary>Brings everything that plays to the listener's ears, once a frame.</summary>
internal static class Hearing
{
    /// <summary>More engines, or more rustling bushes, would only be noise.</summary>
    private const int MostMurmursOfAKind = 8;

    /// <summary>How far a sound at the edge of the picture leaves the other ear.</summary>
    private const float Width = .6f;

    private static readonly List<PlayedSound> All = [];
    private static readonly Dictionary<ISoundClip, int> Murmurs = [];

    public static IAudioDevice? Device { get; set; }

    public static PlayedSound Play(AudioSource source, ISoundClip clip, bool loops, float rate)
    {
        var sound = new PlayedSound(source, clip, loops, rate);
        if (Device is not null && !loops) sound.ChooseTake();
        All.Add(sound);
        return sound;
    }

    public static void StopAll(AudioSource source)
    {
        foreach (var sound in All)
            if (sound.Source == source) sound.Stop();
    }

    public static void Advance()
    {
        All.RemoveAll(static sound => sound.IsOver);
        if (Device is { } device) Hear(device);
        foreach (var sound in All) sound.Advance(Clock.RealDelta);
    }

    /// <summary>Everything holds its breath until the next frame.</summary>
    public static void Pause()
    {
        foreach (var sound in All) sound.Hold();
    }

    public static void Reset()
    {
        foreach (var sound in All) sound.Stop();
        All.Clear();
        Device = null;
    }

    private static void Hear(IAudioDevice device)
    {
        foreach (var sound in All) sound.Listen();
        All.Sort(static (a, b) => b.Loudness.CompareTo(a.Loudness));
        Murmurs.Clear();
        var eye = Camera.ByDepth is [var first, ..] ? first : null;
        foreach (var sound in All)
        {
            if (sound.IsPaused) sound.Hold();
            else if (sound.Loudness <= 0 || IsLostAmongMurmurs(sound)) sound.Mute();
            else
            {
                float side = eye is not null ? SideOf(sound.Source, eye) * Width : 0;
                sound.Hear(device, sound.Loudness * Math.Min(1, 1 - side), sound.Loudness * Math.Min(1, 1 + side));
            }
        }
    }

    /// <summary>Counts the murmurs, of which the loudest come first.</summary>
    private static bool IsLostAmongMurmurs(PlayedSound sound)
    {
        if (!sound.IsMurmur) return false;
        int count = Murmurs[sound.Clip] = Murmurs.GetValueOrDefault(sound.Clip) + 1;
        return count > MostMurmursOfAKind;
    }

    /// <summary>From -1 at the left edge of the view to 1 at the right one.</summary>
    private static float SideOf(AudioSource source, Camera eye) =>
        source.Radius > 0 ? Math.Clamp(eye.ToViewport(source.Pose.Position).X * 2 - 1, -1, 1) : 0;
}
