namespace Velmora.Engine;

/// <summary>Holds the parts of an object that clips move, and lets them go as they were.</summary>
internal sealed class Rig(SceneObject root)
{
    private readonly Dictionary<(string Part, string Trait), Joint?> _joints = [];
    private readonly Dictionary<Clip, Joint?[]> _held = [];

    /// <summary>Poses everything as the clip has it at a moment; parts it does not move stand as they were built.</summary>
    /// <param name="share">Below 1 the pose is mixed with the one that was there at <see cref="Keep"/>.</param>
    public void Show(Clip? clip, double time, float share = 1)
    {
        var moved = clip is null ? [] : _held.GetValueOrDefault(clip) ?? (_held[clip] = Hold(clip));
        foreach (var joint in _joints.Values)
            if (joint is not null) joint.Value = joint.Still;
        for (int i = 0; i < moved.Length; i++)
            if (moved[i] is { } joint) joint.Value = clip!.Tracks[i].At(time, joint.Still);
        foreach (var joint in _joints.Values) joint?.Show(share);
    }

    public void Keep()
    {
        foreach (var joint in _joints.Values) joint?.Keep();
    }

    /// <summary>Puts everything back.</summary>
    public void Release()
    {
        Show(null, 0);
        _joints.Clear();
        _held.Clear();
    }

    private Joint?[] Hold(Clip clip) => [.. clip.Tracks.Select(track => Hold(clip, track))];

    private Joint? Hold(Clip clip, ClipTrack track)
    {
        if (_joints.TryGetValue((track.Part, track.Trait.Name), out var known)) return known;
        var part = track.Part.Length == 0 ? root : root.Find(track.Part);
        var joint = part is null ? null : track.Trait.TakeHold(part);
        if (joint is null)
            Journal.Warning($"The clip \"{clip.Name}\" moves the {track.Trait.Name} of \"{track.Part}\", which \"{root}\" does not have.");
        return _joints[(track.Part, track.Trait.Name)] = joint;
    }
}
