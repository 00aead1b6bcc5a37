using System.Numerics;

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

    /// <summary>Moving models that have taken the place of something old and need not wait any more.</summary>
    private readonly HashSet<ModelView> _admitted = [];
    private int _heldEdition = -1, _soughtEdition = -1;

    /// <summary>What has gone while the picture still holds it.</summary>
    private HashSet<Standing> _leaving = new(ReferenceEqualityComparer.Instance);

    /// <summary>That of the standing models which is without all of it.</summary>
    private int _leftEdition;

    /// <summary>The last frame in which nothing was leaving.</summary>
    private long _lastWhole;

    public IReadOnlyList<ModelView> Views => _views;

    /// <summary>The scenery has planned what is there without all that has gone.</summary>
    public bool AreKnownTo(Scenery scenery) => scenery.Edition >= _leftEdition;

    /// <summary>Whether a moving model has come when something old went from there, and was not admitted yet.</summary>
    public bool IsSuccessor(ModelView view, Vector3 at) =>
        view.ShownSince >= _lastWhole && IsLeft(at) && !_admitted.Contains(view);

    /// <summary>A moving model is shown from now on.</summary>
    public void Admit(ModelView view) => _admitted.Add(view);

    /// <summary>Looks for them.</summary>
    /// <param name="complete">The edition of the standing models of which the picture holds all that had come to rest, if there is one.</param>
    public void Update(int? complete)
    {
        bool isComplete = complete == standing.Edition && _heldEdition != standing.Edition;
        if (isComplete)
        {
            _heldEdition = standing.Edition;
            _held.Clear();
            _held.UnionWith(standing.All.Where(key.Shows));
        }
        if (isComplete || _soughtEdition != standing.Edition || !standing.AreResting)
        {
            _soughtEdition = standing.Edition;
            Seek();
        }
        if (_leaving.Count > 0) return;
        _lastWhole = Clock.Frame;
        _admitted.Clear();
    }

    private void Seek()
    {
        _views.Clear();
        var before = _leaving;
        _leaving = new(ReferenceEqualityComparer.Instance);
        if (_heldEdition < 0) return;
        var missing = standing.Known.Where(known => IsMissing(known.Model)).Take(Most).ToArray();
        if (missing.Length == Most) return;

        _leaving.UnionWith(_held);
        _leaving.ExceptWith(standing.All);
        if (!_leaving.SetEquals(before)) _leftEdition = standing.Edition;
        foreach (var (view, model) in missing)
            if (!IsLeft(model.Box.Middle)) _views.Add(view);
    }

    /// <summary>Something stood there that has gone.</summary>
    private bool IsLeft(Vector3 at)
    {
        var spot = new Box(at, at);
        foreach (var old in _leaving)
            if (old.Box.MeetsFromAbove(spot)) return true;
        return false;
    }

    private bool IsMissing(Standing model) => !model.Shape.IsFlat && key.Shows(model) && !_held.Contains(model);
}
