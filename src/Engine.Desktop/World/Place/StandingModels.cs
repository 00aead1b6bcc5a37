namespace Velmora.Engine.Desktop;

/// <summary>Follows which models stand where. New and vanished ones are noticed at once, changed ones within a second.</summary>
internal sealed class StandingModels(Shapes shapes)
{
    private const int CheckedEachFrame = 64;

    /// <summary>Without a value while the model is being made.</summary>
    private readonly Dictionary<ModelView, Standing?> known = [];
    private int next, surveyed;

    public IEnumerable<Standing> All => known.Values.OfType<Standing>();

    /// <summary>Rises with every change.</summary>
    public int Edition { get; private set; }

    /// <summary>Some models are still being made.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>All layers on which something stands.</summary>
    public uint Layers { get; private set; }

    /// <summary>The lowest height at which something stands on each level.</summary>
    public Dictionary<int, float> Grounds { get; } = [];

    public void Refresh()
    {
        var shown = ModelView.Shown;
        int standing = 0;
        IsWaiting = false;
        for (int i = 0; i < shown.Count; i++)
        {
            var view = shown[i];
            if (view.Use != ModelUse.Standing) continue;
            bool due = standing >= next && standing < next + CheckedEachFrame;
            standing++;
            if (due || !known.TryGetValue(view, out var before) || before is null) Check(view);
        }
        next = next + CheckedEachFrame < standing ? next + CheckedEachFrame : 0;
        if (known.Count > standing) ForgetVanished();
        if (Edition != surveyed) Survey();
    }

    private void Check(ModelView view)
    {
        known.TryGetValue(view, out var before);
        if (shapes.Find(view.Model) is not { } shape)
        {
            known[view] = null;
            IsWaiting = true;
            return;
        }
        var (place, tint) = (view.Pose.LocalToWorld, view.Material?.ColourOf("_Color") ?? Colour.White);
        var (light, layer) = (view.Object.GetAbove<Surroundings>()?.Light ?? "", view.Object.Layer);
        if (before is not null && before.IsLike(shape, place, tint, light, layer)) return;
        known[view] = new Standing(shape, place, tint, light, layer);
        Edition++;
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
        surveyed = Edition;
        Layers = 0;
        Grounds.Clear();
        foreach (var model in All)
        {
            Layers |= 1u << model.Layer;
            float height = model.Place.M42;
            Grounds[model.Level] = Grounds.TryGetValue(model.Level, out float lowest) ? MathF.Min(lowest, height) : height;
        }
    }
}
