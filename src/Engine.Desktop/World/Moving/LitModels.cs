using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The light of moving models, made on other threads when it is first asked for, and kept for the next start.</summary>
internal sealed class LitModels(Workers workers, KeptFiles files)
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

    private Job<LitModel> Begin(Key key) => workers.Begin(() =>
    {
        float heading = key.Heading * MathF.Tau / Headings;
        var alone = new Stood(key.Shape, Matrix4x4.CreateRotationY(heading), Colour.White);
        string name = new BlockContent([alone], [], key.Lighting, default, 1).Hash();
        if (files.Read(name, LitModel.Read) is { } kept) return kept;
        var made = LitModel.Bake(key.Shape, heading, key.Lighting);
        files.Write(name, made.Write);
        return made;
    });
}
