using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A square of a place with what stands on it. The old picture stays until the light of the new one is ready.</summary>
internal sealed class Block(Gpu gpu, LightStore store, Vector3 middle, float side) : IDisposable
{
    private readonly TriangleBuffer<LitCorner> triangles = new(gpu);
    private BlockContent? content, lit;
    private Job<BakedBlock>? job;
    private Chunk[] chunks = [];
    private float distance;
    private Finish finish;

    /// <summary>Light of the ground, texel by texel; none until the block was lit for the first time.</summary>
    public byte[]? Ground { get; private set; }

    /// <summary>Around everything it draws and the ground it lights.</summary>
    public Box Box { get; private set; } = new(middle, middle);

    /// <summary>The light shown is that of the present content.</summary>
    public bool IsReady => content == lit && finish == Finish.Fine;

    /// <summary>The light shown is that of the present content, perhaps only roughly.</summary>
    public bool IsPresentable => content == lit && finish >= Finish.Rough;

    /// <summary>New light is on its way.</summary>
    public bool IsWaiting => job is not null;

    /// <summary>Takes note of new content, unless that is what it has already.</summary>
    public void Plan(BlockContent wanted)
    {
        if (content is not null && content.IsSameAs(wanted)) return;
        content = wanted;
        // Whatever reaches out of the block is missed there too, as long as it has no light.
        if (Ground is null) Box = wanted.Own.Aggregate(Square, (box, stood) => box.With(stood.Shape.Box.Placed(stood.Place).Moved(middle)));
        job?.Drop();
        job = null;
    }

    /// <summary>
    /// Asks for its light, which the threads make the sooner the nearer it is; 0 lies in view. Where nothing was lit yet a plain light
    /// comes first, and then, in view, a rough one; behind the loading screen nobody needs the plain one.
    /// </summary>
    public void Order(float away)
    {
        distance = away;
        bool isQuick = Ground is null && away <= 0 && !Host.IsWorldCovered;
        float turn = IsPresentable ? MathF.Max(away, Job.Refining) : isQuick ? Job.Quick : away;
        job ??= store.Begin(content!, turn, BestFinish);
        job.Distance = turn;
    }

    /// <summary>Takes over new light; false while there is none.</summary>
    public bool Adopt()
    {
        if (job is not { IsDone: true }) return false;
        Adopt(job.Result);
        job = null;
        return true;
    }

    /// <summary>A plain light, made on the spot; any thread may ask for it.</summary>
    public BakedBlock LightPlainly() => BlockBake.Run(content!, Finish.Plain);

    /// <summary>Takes over a light of the present content; there is none when it could not be made.</summary>
    public void Adopt(BakedBlock? baked)
    {
        if (baked is not null)
        {
            triangles.Fill(baked.Corners, baked.Triangles);
            chunks = baked.Chunks;
            Ground = baked.Ground;
            Box = chunks.Aggregate(Square, (box, chunk) => box.With(chunk.Box.Moved(middle)));
        }
        Ground ??= BakedBlock.OpenGround;
        lit = content;
        finish = baked?.Finish ?? Finish.Fine;
    }

    public void Draw(ShaderProgram solid, Look look, Vector2 low, Vector2 high)
    {
        solid.Set("middle", middle);
        triangles.Draw(chunks, look, middle, low, high);
    }

    private Box Square => new(middle - new Vector3(side, 0, side) / 2, middle + new Vector3(side, 0, side) / 2);

    private Finish BestFinish()
    {
        if (Ground is null) return distance <= 0 && Host.IsWorldCovered ? Finish.Rough : Finish.Plain;
        return distance <= 0 && finish == Finish.Plain ? Finish.Rough : Finish.Fine;
    }

    public void Dispose()
    {
        job?.Drop();
        triangles.Dispose();
    }
}
