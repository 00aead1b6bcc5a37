using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>
/// The light of moving models, made on other threads when it is first asked for, and kept for the next start. Light that was not asked
/// for lately stays only as long as some picture still has it.
/// </summary>
internal sealed class LitModels(Workers workers, KeptFiles files)
{
    /// <summary>Headings in a full turn for which a model is lit; between them the light hardly changes.</summary>
    private const int Headings = 32;

    /// <summary>Frames for which light is kept in any case.</summary>
    private const int Remembered = 900;

    private readonly record struct Key(Shape Shape, int Heading, Lighting Lighting);

    private sealed class Entry
    {
        private readonly WeakReference<LitModel> _old = new(null!);

        /// <summary>Holds the light that was asked for lately, or is still being made.</summary>
        public Job<LitModel>? Recent { get; set; }

        public long LastUse { get; set; }

        public LitModel? Light => Recent is { IsDone: true } job ? job.Result : _old.TryGetTarget(out var light) ? light : null;

        /// <summary>False when no picture has the light any more.</summary>
        public bool Loosen()
        {
            if (Light is { } light) _old.SetTarget(light);
            Recent = null;
            return _old.TryGetTarget(out _);
        }
    }

    private readonly Dictionary<Key, Entry> _all = [];
    private long _lastTidied;

    /// <summary>Null while it is being made.</summary>
    public LitModel? Find(in MovingModel model, Lighting lighting)
    {
        var key = new Key(model.Shape, model.Heading(Headings), lighting);
        if (!_all.TryGetValue(key, out var entry)) _all[key] = entry = new Entry();
        entry.LastUse = Clock.Frame;
        if (entry.Light is { } light) return light;
        entry.Recent ??= Begin(key);
        return null;
    }

    /// <summary>Stands in for light that is being made.</summary>
    public static LitModel Draft(in MovingModel model, Lighting lighting) =>
        LitModel.Draft(model.Shape, model.Heading(Headings) * MathF.Tau / Headings, lighting);

    /// <summary>Lets go of light that has not been asked for lately.</summary>
    public void Tidy()
    {
        if (Clock.Frame < _lastTidied + Remembered) return;
        foreach (var (key, entry) in _all)
            if (entry.LastUse <= _lastTidied && !entry.Loosen()) _all.Remove(key);
        _lastTidied = Clock.Frame;
    }

    private Job<LitModel> Begin(Key key) => workers.Begin(() =>
    {
        float heading = key.Heading * MathF.Tau / Headings;
        var alone = new Stood(key.Shape, Matrix4x4.CreateRotationY(heading), Colour.White);
        string name = new BlockContent([alone], [], key.Lighting, default, 1).Hash();
        if (files.Read(name, LitModel.Read) is { } kept) return kept;
        var made = LitModel.Bake(key.Shape, heading, key.Lighting);
        files.Write(name, made.Write);
        return made;
    }, Job.Small);
}
