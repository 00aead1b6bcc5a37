namespace Velmora.Engine.Desktop;

/// <summary>Lights blocks on other threads and keeps the results in a folder, so that the same content is never lit twice.</summary>
/// <param name="folder">Without one nothing is kept.</param>
internal sealed class LightStore(Workers workers, string? folder)
{
    /// <summary>Room for the factory, its park and the cities of several events, so that they do not push each other out.</summary>
    private readonly KeptFiles _files = new(folder, most: 1000);

    /// <summary>Light that was not kept is made as well as there is time for when its turn comes.</summary>
    public Job<BakedBlock> Begin(BlockContent content, float distance, Func<Finish>? finish = null) =>
        workers.Begin(() => Find(content, finish), distance);

    private BakedBlock Find(BlockContent content, Func<Finish>? finish)
    {
        string name = content.Hash();
        if (_files.Read(name, BakedBlock.Read) is { } kept) return kept;
        var made = BlockBake.Run(content, finish?.Invoke() ?? Finish.Fine);
        if (made.Finish == Finish.Fine) _files.Write(name, made.Write);
        return made;
    }
}
