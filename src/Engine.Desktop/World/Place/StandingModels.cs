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

    private readonly Dictionary<ModelView, Entry> _known = [];
    private readonly List<(ModelView View, Entry Entry)> _listed = [];
    private readonly Dictionary<int, float> _standingGrounds = [];
    private int _next;
    private (int Edition, int Moving, int Age) _surveyed;

    /// <summary>Those that have come to rest.</summary>
    public IEnumerable<Standing> All => _known.Values.Where(entry => entry.Rests).Select(entry => entry.Now!);

    /// <summary>All that were made, at rest or not.</summary>
    public IEnumerable<(ModelView View, Standing Model)> Known =>
        _known.Where(model => model.Value.Now is not null).Select(model => (model.Key, model.Value.Now!));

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
        int from = _next, to = Math.Min(_next + CheckedEachFrame, _listed.Count);
        _next = to < _listed.Count ? to : 0;
        bool allRested = AreResting;
        IsWaiting = false;
        AreResting = true;
        for (int i = allRested ? from : 0; i < (allRested ? to : _listed.Count); i++)
        {
            var (view, entry) = _listed[i];
            if ((i >= from && i < to) || !entry.Rests) Check(view, entry);
            AreResting &= entry.Rests;
        }
        if (Edition != _surveyed.Edition || !AreResting) SurveyStanding();
        if (ModelView.Moving.Count != _surveyed.Moving || ++_surveyed.Age > LongestSurvey) SurveyMoving();
    }

    private bool IsListCurrent()
    {
        var shown = ModelView.Standing;
        if (shown.Count != _listed.Count) return false;
        for (int i = 0; i < _listed.Count; i++)
            if (shown[i] != _listed[i].View) return false;
        return true;
    }

    private void List()
    {
        _listed.Clear();
        foreach (var view in ModelView.Standing)
        {
            if (!_known.TryGetValue(view, out var entry)) _known[view] = entry = new Entry();
            _listed.Add((view, entry));
        }
        if (_known.Count > _listed.Count) ForgetVanished();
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
        foreach (var view in _known.Keys.Where(view => !view.Running || view.Use != ModelUse.Standing).ToArray())
        {
            _known.Remove(view);
            Edition++;
        }
    }

    private void SurveyStanding()
    {
        _surveyed = (Edition, 0, LongestSurvey);
        Layers = 0;
        _standingGrounds.Clear();
        foreach (var (view, entry) in _listed)
        {
            if (entry.Rests) Layers |= 1u << entry.Now!.Layer;
            Lower(_standingGrounds, entry.Now?.Place.M42 ?? view.Pose.Position.Y);
        }
    }

    private void SurveyMoving()
    {
        var moving = ModelView.Moving;
        _surveyed = (Edition, moving.Count, 0);
        Grounds.Clear();
        foreach (var (level, height) in _standingGrounds) Grounds[level] = height;
        for (int i = 0; i < moving.Count; i++) Lower(Grounds, moving[i].Pose.Position.Y);
    }

    private static void Lower(Dictionary<int, float> grounds, float height)
    {
        int level = Standing.LevelOf(height);
        grounds[level] = MathF.Min(grounds.GetValueOrDefault(level, height), height);
    }
}
