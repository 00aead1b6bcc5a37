namespace Velmora.Engine.Desktop;

/// <summary>The shapes of all models that the world has asked for; other threads build them.</summary>
internal sealed class Shapes(Workers workers)
{
    private readonly Dictionary<string, Job<Shape>> _all = [];

    /// <summary>The shape of a model, an empty one where none is registered; null while it is being made.</summary>
    public Shape? Find(string model)
    {
        if (!_all.TryGetValue(model, out var job)) _all[model] = job = Begin(model);
        return job.IsDone ? job.Result ?? Shape.Empty : null;
    }

    /// <summary>The shape of a model that is needed only once, and not kept.</summary>
    public Job<Shape> Borrow(string model) => _all.GetValueOrDefault(model) ?? Begin(model);

    private Job<Shape> Begin(string model) => workers.Begin(() => Build(model), Job.Quick);

    private static Shape Build(string model)
    {
        if (Models.Find(model) is { } mesh) return new Shape(model, mesh);
        if (model.Length > 0) Journal.Warning($"There is no model \"{model}\".");
        return Shape.Empty;
    }
}
