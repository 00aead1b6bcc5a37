namespace Velmora.Engine.Desktop;

/// <summary>
/// Standing models that a kept picture does not hold yet. Until it does they are drawn as if they moved. Ground, and what takes the
/// place of something old, wait: there the old picture stays.
/// </summary>
internal sealed class Newcomers(StandingModels standing, SceneryKey key)
{
    /// <summary>So many are no building site but a whole new place, which is shown when it is ready.</summary>
    private const int Most = 40;

    private readonly HashSet<Standing> held = new(ReferenceEqualityComparer.Instance);
    private readonly List<ModelView> views = [];
    private int heldEdition = -1, soughtEdition = -1;

    public IReadOnlyList<ModelView> Views => views;

    /// <summary>Looks for them; <paramref name="complete"/> tells that the picture holds everything that has come to rest.</summary>
    public void Update(bool complete)
    {
        if (complete && heldEdition != standing.Edition)
        {
            heldEdition = standing.Edition;
            held.Clear();
            held.UnionWith(standing.All.Where(key.Shows));
        }
        else if (soughtEdition == standing.Edition && standing.AreResting) return;
        soughtEdition = standing.Edition;
        Seek();
    }

    private void Seek()
    {
        views.Clear();
        if (heldEdition < 0) return;
        var missing = standing.Known.Where(known => IsMissing(known.Model)).Take(Most).ToArray();
        if (missing.Length == Most) return;

        var leaving = held.ToHashSet<Standing>(ReferenceEqualityComparer.Instance);
        leaving.ExceptWith(standing.All);
        foreach (var (view, model) in missing)
        {
            var middle = new Box(model.Box.Middle, model.Box.Middle);
            if (!leaving.Any(old => old.Box.MeetsFromAbove(middle))) views.Add(view);
        }
    }

    private bool IsMissing(Standing model) => !model.Shape.IsFlat && key.Shows(model) && !held.Contains(model);
}
