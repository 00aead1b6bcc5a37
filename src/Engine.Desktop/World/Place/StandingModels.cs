namespace Velmora.Engine.Desktop;

/// <summary>
/// Follows which models stand where. New and vanished ones are noticed at once, changed ones within a second; only what has come to
/// rest counts as standing.
/// </summary>
internal sealed class StandingModels(Shapes shapes)
{
    private const int CheckedEachFrame = 64;

    /// <summary>Frames without a change after which a model has come to rest.</summary>
    private const int Rest = 3;

    /// <summary>Frames after which is looked anew at where everything moves.</summary>
    private const int LongestSurvey = 30;

    private sealed class Entry
    {
        /// <summary>Null while the model is being made.</summary>
        public Standing? Now;
        public int Unchanged;

        public bool Rests => Now is not null && Unchanged >= Rest;
    }

    private readonly Dictionary<ModelView, Entry> known = [];
    private int next;
    private (int Edition, int Shown, int Age) surveyed;

    /// <summary>Those that have come to rest.</summary>
    public IEnumerable<Standing> All => known.Values.Where(entry => entry.Rests).Select(entry => entry.Now!);

    /// <summary>All that were made, at rest or not.</summary>
    public IEnumerable<(ModelView View, Standing Model)> Known =>
        known.Where(model => model.Value.Now is not null).Select(model => (model.Key, model.Value.Now!));

    /// <summary>Rises with every change.</summary>
    public int Edition { get; private set; }

    /// <summary>Some models are still being made.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>All models have come to rest.</summary>
    public bool AreResting { get; private set; }

    /// <summary>All layers on which something stands.</summary>
    public uint Layers { get; private set; }

    /// <summary>The lowest height at which there is something on each level, moving or not.</summary>
    public Dictionary<int, float> Grounds { get; } = [];

    public void Refresh()
    {
        var shown = ModelView.Shown;
        int standing = 0;
        IsWaiting = false;
        AreResting = true;
        for (int i = 0; i < shown.Count; i++)
        {
            var view = shown[i];
            if (view.Use != ModelUse.Standing) continue;
            bool due = standing >= next && standing < next + CheckedEachFrame;
            standing++;
            if (!known.TryGetValue(view, out var entry)) known[view] = entry = new Entry();
            if (due || !entry.Rests) Check(view, entry);
            AreResting &= entry.Rests;
        }
        next = next + CheckedEachFrame < standing ? next + CheckedEachFrame : 0;
        if (known.Count > standing) ForgetVanished();
        if ((Edition, shown.Count) != (surveyed.Edition, surveyed.Shown) || ++surveyed.Age > LongestSurvey) Survey();
    }

    private void Check(ModelView view, Entry entry)
    {
        bool rested = entry.Rests;
        if (shapes.Find(view.Model) is not { } shape)
        {
            entry.Now = null;
            IsWaiting = true;
        }
        else
        {
            var (place, tint) = (view.Pose.LocalToWorld, view.Material?.ColourOf("_Color") ?? Colour.White);
            var (light, layer) = (view.Object.GetAbove<Surroundings>()?.Light ?? "", view.Object.Layer);
            if (entry.Now is { } before && before.IsLike(shape, place, tint, light, layer)) entry.Unchanged++;
            else (entry.Now, entry.Unchanged) = (new Standing(shape, place, tint, light, layer), 0);
        }
        if (entry.Rests != rested) Edition++;
    }

    private void ForgetVanished()
    {
        foreach (var view in known.Keys.Where(view => !view.Running || view.Use != ModelUse.Standing).ToArray())
        {
            known.Remove(view);
            Edition++;
        }
    }

    private void Survey()
    {
        surveyed = (Edition, ModelView.Shown.Count, 0);
        Layers = 0;
        foreach (var model in All) Layers |= 1u << model.Layer;
        Grounds.Clear();
        foreach (var view in ModelView.Shown)
        {
            float height = view.Pose.Position.Y;
            int level = Standing.LevelOf(height);
            Grounds[level] = Grounds.TryGetValue(level, out float lowest) ? MathF.Min(lowest, height) : height;
        }
    }
}
