namespace Velmora.Engine.Desktop;

/// <summary>The light of moving models, made on other threads when it is first asked for.</summary>
internal sealed class LitModels(Workers workers)
{
    /// <summary>Headings in a full turn for which a model is lit; between them the light hardly changes.</summary>
    private const int Headings = 32;

    private readonly record struct Key(Shape Shape, int Heading, Lighting Lighting);

    private readonly Dictionary<Key, Job<LitModel>> all = [];

    /// <summary>Null while it is being made.</summary>
    public LitModel? Find(in MovingModel model, Lighting lighting)
    {
        var key = new Key(model.Shape, model.Heading(Headings), lighting);
        if (!all.TryGetValue(key, out var job)) all[key] = job = Begin(key);
        return job.IsDone ? job.Result : null;
    }

    private Job<LitModel> Begin(Key key) => workers.Begin(() => LitModel.Bake(key.Shape, key.Heading * MathF.Tau / Headings, key.Lighting));
}
