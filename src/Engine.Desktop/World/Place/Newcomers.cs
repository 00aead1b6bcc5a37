namespace Velmora.Engine.Desktop;

/// <summary>
/// Standing models that a kept picture does not hold yet. Until it does they are drawn as if they moved. Ground, and what takes the
/// place of something old, wait: there the old picture stays.
/// </summary>
internal sealed class Newcomers(StandingModels standing, SceneryKey key)
{
    /// <summary>So many are no building site but a whole new place, which is shown when it is ready.</summary>
    private const int Most = 40;

    private readonly HashSet<Standing> _held = new(ReferenceEqualityComparer.Instance);
    private readonly List<ModelView> _views = [];
    private int _heldEdition = -1, _soughtEdition = -1;

    public IReadOnlyList<ModelView> Views => _views;

    /// <summary>Looks for them.</summary>
    /// <param name="complete">The edition of the standing models of which the picture holds all that had come to rest, if there is one.</param>
    public void Update(int? complete)
    {
        if (complete == standing.Edition && _heldEdition != standing.Edition)
        {
            _heldEdition = standing.Edition;
            _held.Clear();
            _held.UnionWith(standing.All.Where(key.Shows));
        }
        else if (_soughtEdition == standing.Edition && standing.AreResting) return;
        _soughtEdition = standing.Edition;
        Seek();
    }

    private void Seek()
    {
        _views.Clear();
        if (_heldEdition < 0) return;
        var missing = standing.Known.Where(known => IsMissing(known.Model)).Take(Most).ToArray();
        if (missing.Length == Most) return;

        var leaving = _held.ToHashSet<Standing>(ReferenceEqualityComparer.Instance);
        leaving.ExceptWith(standing.All);
        foreach (var (view, model) in missing)
        {
            var middle = new Box(model.Box.Middle, model.Box.Middle);
            if (!leaving.Any(old => old.Box.MeetsFromAbove(middle))) _views.Add(view);
        }
    }

    private bool IsMissing(Standing model) => !model.Shape.IsFlat && key.Shows(model) && !_held.Contains(model);
}
