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
    private readonly List<(ModelView View, Entry Entry)> listed = [];
    private readonly Dictionary<int, float> standingGrounds = [];
    private int next;
    private (int Edition, int Moving, int Age) surveyed;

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
        if (!IsListCurrent()) List();
        int from = next, to = Math.Min(next + CheckedEachFrame, listed.Count);
        next = to < listed.Count ? to : 0;
        bool allRested = AreResting;
        IsWaiting = false;
        AreResting = true;
        for (int i = allRested ? from : 0; i < (allRested ? to : listed.Count); i++)
        {
            var (view, entry) = listed[i];
            if ((i >= from && i < to) || !entry.Rests) Check(view, entry);
            AreResting &= entry.Rests;
        }
        if (Edition != surveyed.Edition || !AreResting) SurveyStanding();
        if (ModelView.Moving.Count != surveyed.Moving || ++surveyed.Age > LongestSurvey) SurveyMoving();
    }

    private bool IsListCurrent()
    {
        var shown = ModelView.Standing;
        if (shown.Count != listed.Count) return false;
        for (int i = 0; i < listed.Count; i++)
            if (shown[i] != listed[i].View) return false;
        return true;
    }

    private void List()
    {
        listed.Clear();
        foreach (var view in ModelView.Standing)
        {
            if (!known.TryGetValue(view, out var entry)) known[view] = entry = new Entry();
            listed.Add((view, entry));
        }
        if (known.Count > listed.Count) ForgetVanished();
        AreResting = false;
    }

    private void Check(ModelView view, Entry entry)
    {
        bool rested = entry.Rests;
        if (shapes.Find(view.Drawn) is not { } shape)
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

    private void SurveyStanding()
    {
        surveyed = (Edition, 0, LongestSurvey);
        Layers = 0;
        standingGrounds.Clear();
        foreach (var (view, entry) in listed)
        {
            if (entry.Rests) Layers |= 1u << entry.Now!.Layer;
            Lower(standingGrounds, entry.Now?.Place.M42 ?? view.Pose.Position.Y);
        }
    }

    private void SurveyMoving()
    {
        var moving = ModelView.Moving;
        surveyed = (Edition, moving.Count, 0);
        Grounds.Clear();
        foreach (var (level, height) in standingGrounds) Grounds[level] = height;
        for (int i = 0; i < moving.Count; i++) Lower(Grounds, moving[i].Pose.Position.Y);
    }

    private static void Lower(Dictionary<int, float> grounds, float height)
    {
        int level = Standing.LevelOf(height);
        grounds[level] = MathF.Min(grounds.GetValueOrDefault(level, height), height);
    }
}
