using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>A square of a place with what stands on it. The old picture stays until the light of the new one is ready.</summary>
internal sealed class Block(Gpu gpu, LightStore store, Vector3 middle, float side) : IDisposable
{
    private readonly TriangleBuffer<LitCorner> _triangles = new(gpu);
    private BlockContent? _content, _lit;
    private Job<BakedBlock>? _job;
    private Chunk[] _chunks = [];
    private float _distance;
    private Finish _finish;

    /// <summary>Light of the ground, texel by texel; none until the block was lit for the first time.</summary>
    public byte[]? Ground { get; private set; }

    /// <summary>Around everything it draws and the ground it lights.</summary>
    public Box Box { get; private set; } = new(middle, middle);

    /// <summary>Around everything that looks different since it got its present light.</summary>
    public Box Changed { get; private set; }

    /// <summary>The light shown is that of the present content.</summary>
    public bool IsReady => _content == _lit && _finish == Finish.Fine;

    /// <summary>The light shown is that of the present content, perhaps only roughly.</summary>
    public bool IsPresentable => _content == _lit && _finish >= Finish.Rough;

    /// <summary>It shows something, but not in its best light.</summary>
    public bool IsRough => Ground is not null && _finish < Finish.Fine;

    /// <summary>Better light for it is still being made.</summary>
    public bool IsImproving => IsRough && !(_job is { IsDone: true } && !IsOutdone(_job.Result));

    /// <summary>New light is on its way.</summary>
    public bool IsWaiting => _job is not null;

    /// <summary>Takes note of new content, unless that is what it has already.</summary>
    public void Plan(BlockContent wanted)
    {
        if (_content is not null && _content.IsSameAs(wanted)) return;
        _content = wanted;
        // Whatever reaches out of the block is missed there too, as long as it has no light.
        if (Ground is null) Box = wanted.Own.Aggregate(Square, (box, stood) => box.With(stood.Shape.Box.Placed(stood.Place).Moved(middle)));
        _job?.Drop();
        _job = null;
    }

    /// <summary>
    /// Asks for its light, which the threads make the sooner the nearer it is; 0 lies in view. Where nothing was lit yet a plain light
    /// comes first, and then, in view, a rough one; behind the loading screen the plain one is left out.
    /// </summary>
    public void Order(float away)
    {
        _distance = away;
        bool isQuick = Ground is null && away <= 0 && !Host.IsWorldCovered;
        float turn = IsPresentable ? MathF.Max(away, Job.Refining) : isQuick ? Job.Quick : away;
        _job ??= store.Begin(_content!, turn, BestFinish);
        _job.Distance = turn;
    }

    /// <summary>Takes over new light; false while there is none.</summary>
    /// <param name="later">What has come has to wait.</param>
    public bool Adopt(bool later)
    {
        if (_job is not { IsDone: true }) return false;
        var light = _job.Result;
        bool isOutdone = IsOutdone(light);
        if (later && !isOutdone) return false;
        _job = null;
        if (!isOutdone) Adopt(light);
        return !isOutdone;
    }

    /// <summary>A plain light, made on the spot; any thread may ask for it.</summary>
    public BakedBlock LightPlainly() => BlockBake.Run(_content!, Finish.Plain);

    /// <summary>Takes over a light of the present content; there is none when it could not be made.</summary>
    public void Adopt(BakedBlock? baked)
    {
        var before = Box;
        if (baked is not null)
        {
            _triangles.Fill(baked.Corners, baked.Triangles);
            _chunks = baked.Chunks;
            Ground = baked.Ground;
            Box = _chunks.Aggregate(Square, (box, chunk) => box.With(chunk.Box.Moved(middle)));
        }
        Ground ??= BakedBlock.OpenGround;
        var finish = baked?.Finish ?? Finish.Fine;
        Changed = _lit is not null && (_finish, finish) == (Finish.Fine, Finish.Fine) && _content!.DifferenceTo(_lit) is { } difference
            ? difference.Moved(middle)
            : before.With(Box);
        (_lit, _finish) = (_content, finish);
    }

    public void Draw(ShaderProgram solid, Look look, Vector2 low, Vector2 high)
    {
        solid.Set("middle", middle);
        _triangles.Draw(_chunks, look, middle, low, high);
    }

    public bool IsIn(Look look, Vector2 low, Vector2 high) => Array.Exists(_chunks, chunk => chunk.IsIn(look, middle, low, high));

    /// <summary>As good a light was made on the spot meanwhile.</summary>
    private bool IsOutdone(BakedBlock? light) => _content == _lit && light?.Finish <= _finish;

    private Box Square => new(middle - new Vector3(side, 0, side) / 2, middle + new Vector3(side, 0, side) / 2);

    private Finish BestFinish()
    {
        if (Ground is null) return _distance <= 0 && Host.IsWorldCovered ? Finish.Rough : Finish.Plain;
        return _distance <= 0 && _finish == Finish.Plain ? Finish.Rough : Finish.Fine;
    }

    public void Dispose()
    {
        _job?.Drop();
        _triangles.Dispose();
    }
}
