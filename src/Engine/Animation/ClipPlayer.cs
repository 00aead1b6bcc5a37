namespace Velmora.Engine;

/// <summary>Plays named clips, one at a time and each to its end; the last pose stays. While its object is hidden, it waits.</summary>
public sealed class ClipPlayer : MovingComponent
{
    [SceneData] private readonly List<NamedClip> _clips = [];
    private readonly Playhead _head;
    private Rig? _rig;
    private NamedClip? _playing;

    public ClipPlayer() => _head = new Playhead(this);

    public bool IsPlaying => _playing is not null;

    /// <summary>The share of the present clip that is behind it; what is skipped by setting it calls no events.</summary>
    public double Progress
    {
        get => _head.Progress;
        set => _head.Start(_head.Clip, time: value * (_head.Clip?.Length ?? 0));
    }

    /// <summary>The clip of a name, if there is one.</summary>
    public NamedClip? this[string name] => _clips.Find(known => known.Name == name);

    /// <summary>Adds a clip, or puts it in the place of the one with its name.</summary>
    public NamedClip Add(Clip clip, string? name = null)
    {
        var added = new NamedClip { Name = name ?? clip.Name, Clip = clip };
        _clips.RemoveAll(known => known.Name == added.Name);
        _clips.Add(added);
        return added;
    }

    public void Play(string name)
    {
        _playing = this[name] ?? throw new ArgumentException($"\"{Object}\" has no clip \"{name}\".", nameof(name));
        Rewind();
    }

    /// <summary>Puts the present clip back to its start.</summary>
    public void Rewind()
    {
        _head.Start(_playing?.Clip);
        StartNow();
    }

    private protected override void Advance(double seconds)
    {
        if (_playing is not { } clip || !_head.Advance(seconds * clip.Speed)) return;
        (_rig ??= new Rig(Object)).Show(clip.Clip, _head.Time);
        if (_head.IsOver) _playing = null;
    }
}

/// <summary>A clip as a player plays it.</summary>
[SceneData]
public sealed class NamedClip
{
    internal NamedClip() { }

    public string Name { get; internal init; } = "";
    public Clip Clip { get; internal init; } = null!;

    /// <summary>1 is the clip's own.</summary>
    public double Speed { get; set; } = 1;

    /// <summary>Seconds at its own speed.</summary>
    public double Length => Clip.Length;
}
