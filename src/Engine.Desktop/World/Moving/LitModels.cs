namespace Velmora.Engine.Desktop;

/// <summary>Which light a moving model was given: by its shape, one of a fixed number of headings, and the place's light.</summary>
internal readonly record struct LitModelKey(Shape Shape, int Heading, Lighting Lighting);

/// <summary>The light of moving models, made on other threads when it is first asked for.</summary>
internal sealed class LitModels(Workers workers)
{
    /// <summary>Headings in a full turn.</summary>
    public const int Headings = 32;

    private readonly Dictionary<LitModelKey, Job<LitModel>> all = [];

    /// <summary>Null while it is being made.</summary>
    public LitModel? Find(LitModelKey key)
    {
        if (!all.TryGetValue(key, out var job)) all[key] = job = Begin(key);
        return job.IsDone ? job.Result : null;
    }

    private Job<LitModel> Begin(LitModelKey key) => workers.Begin(() => LitModel.Bake(key.Shape, key.Heading * MathF.Tau / Headings, key.Lighting));
}
