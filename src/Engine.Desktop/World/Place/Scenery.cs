using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Everything that stands on one level of the world, lit for one direction of view.</summary>
internal sealed class Scenery(Gpu gpu, SceneryShaders shaders, Workers workers, LightStore store, SceneryKey key) : IDisposable
{
    /// <summary>What lies farther outside the view is not lit before the camera comes nearer.</summary>
    private const float Horizon = 150;

    /// <summary>Seconds for which better light waits for that of its neighbours.</summary>
    private const double MostPatience = 30;

    private readonly Dictionary<(int X, int Z), Block> _blocks = [];
    private readonly Ground _ground = new(gpu, workers, key);
    private Job<BlockPlan>? _plan;
    private bool _isPlanned, _isWaiting;

    /// <summary>Seconds for which better light has waited.</summary>
    private double _waited;

    /// <summary>A rectangle of the picture plane looks different from now on.</summary>
    public event Action<Vector2, Vector2>? Changed;

    /// <summary>Models have come where there were none: no picture from before shows anything of them.</summary>
    public event Action? Filled;

    public SceneryKey Key => key;
    public Lighting Lighting { get; private set; } = new(new Light());

    /// <summary>The edition of the models that stood when it was planned last.</summary>
    public int Edition { get; private set; }

    /// <summary>Nothing stands here; what moves is all there is.</summary>
    public bool IsEmpty { get; private set; } = true;

    /// <summary>Everything near is drawn as it stands now.</summary>
    public bool IsSettled => _plan is null && _ground.IsReady && !_isWaiting;

    /// <summary>Takes over where models stand; what changed is lit anew. All of that happens on other threads.</summary>
    public void Plan(StandingModels standing)
    {
        Standing[] models = [.. standing.All.Where(key.Shows)];
        Edition = standing.Edition;
        if (IsEmpty && models.Length > 0)
        {
            _isPlanned = false;
            Filled?.Invoke();
        }
        IsEmpty = models.Length == 0;
        _plan?.Drop();
        _plan = workers.Begin(() => BlockPlan.For(models, key), Job.Quick);
    }

    /// <summary>Takes over what other threads have finished, and tells them which rectangle of the picture plane is in view.</summary>
    /// <param name="isDrawn">There is a picture of all that is in view.</param>
    public void Advance(Vector2 low, Vector2 high, FrameTime time, bool isDrawn)
    {
        if (_plan is { IsDone: true }) Follow(_plan.Result);
        if (_ground.Adopt() is { } changed) Report(changed);
        bool adopted = false;
        // Light that only gets better comes to all of a picture at once, or that would be a patchwork for seconds.
        bool isUneven = !time.IsSpare && !Host.IsWorldCovered && !(isDrawn && HasAll(low, high, static block => !block.IsImproving));
        _waited = isUneven ? _waited + Clock.RealDelta : 0;
        _isWaiting = false;
        foreach (var (cell, block) in _blocks)
        {
            if (block.IsReady) continue;
            bool isRough = block.IsRough && key.Look.Shows(block.Box, low, high);
            if ((isRough || !adopted || time.IsLeft) && block.Adopt(later: isRough && isUneven && _waited < MostPatience))
            {
                adopted = true;
                Show(cell);
                continue;
            }
            var (from, to) = key.Look.Around(block.Box);
            float distance = Vector2.Max(Vector2.Max(from - high, low - to), Vector2.Zero).Length();
            if (distance < Horizon * key.Grain) block.Order(distance);
            _isWaiting |= block.IsWaiting;
        }
        if (_isWaiting) workers.Reorder();
    }

    /// <summary>Does not wait for other threads where nothing was lit yet: there it makes a plain light at once.</summary>
    public void LightPlainly(Vector2 low, Vector2 high)
    {
        var dark = new List<((int, int) Cell, Block Block)>();
        foreach (var (cell, block) in _blocks)
            if (block.Ground is null && key.Look.Shows(block.Box, low, high)) dark.Add((cell, block));
        if (dark.Count == 0) return;

        var lights = new BakedBlock[dark.Count];
        Parallel.For(0, dark.Count, i => lights[i] = dark[i].Block.LightPlainly());
        foreach (var (i, (cell, block)) in dark.Index())
        {
            block.Adopt(lights[i]);
            Show(cell);
        }
    }

    /// <summary>Whether there is something to draw for all of a rectangle.</summary>
    public bool IsLit(Vector2 low, Vector2 high) => _isPlanned && _ground.IsReady && HasAll(low, high, static block => block.Ground is not null);

    /// <summary>Whether a rectangle shows everything that was planned last, if only in a rough light.</summary>
    public bool IsPresentable(Vector2 low, Vector2 high) =>
        _plan is null && _ground.IsReady && HasAll(low, high, static block => block.IsPresentable);

    /// <summary>How many of the blocks in a rectangle show what was planned last.</summary>
    public (int Presentable, int All) CountPresentable(Vector2 low, Vector2 high)
    {
        var (presentable, all) = (0, 0);
        foreach (var block in _blocks.Values)
        {
            if (!key.Look.Shows(block.Box, low, high)) continue;
            all++;
            if (block.IsPresentable) presentable++;
        }
        return (presentable, all);
    }

    /// <summary>Whether a rectangle shows everything as it was planned last.</summary>
    public bool IsReady(Vector2 low, Vector2 high) => _plan is null && _ground.IsReady && HasAll(low, high, static block => block.IsReady);

    /// <summary>Whether there is nothing to draw in a rectangle.</summary>
    public bool IsBare(Vector2 low, Vector2 high)
    {
        if (_ground.IsIn(low, high)) return false;
        foreach (var block in _blocks.Values)
            if (block.IsIn(key.Look, low, high)) return false;
        return true;
    }

    /// <summary>Draws a rectangle of the picture plane over all of what is drawn into.</summary>
    public void Draw(Vector2 low, Vector2 high)
    {
        var view = key.Look.Show(low, high);
        var solid = shaders.BeginSolid(view);
        foreach (var block in _blocks.Values) block.Draw(solid, key.Look, low, high);
        _ground.Draw(shaders.BeginGround(view), low, high);
    }

    /// <summary>Gives a program the map of the light on the ground.</summary>
    public void UseGroundLight(ShaderProgram program, int unit) => _ground.Light.Use(program, unit);

    /// <summary>How open to the light a place on the ground is, from 0 to 1.</summary>
    public float OpenAt(Vector3 place)
    {
        float side = BlockBake.Side * key.Grain, texel = side / BakedBlock.GroundSize;
        var cell = BlockPlan.CellOf(place, side);
        if (!_blocks.TryGetValue(cell, out var block) || block.Ground is not { } light) return 1;
        int column = (int)((place.X - (cell.X - .5f) * side) / texel), row = (int)((place.Z - (cell.Z - .5f) * side) / texel);
        return light[Math.Clamp(row, 0, BakedBlock.GroundSize - 1) * BakedBlock.GroundSize + Math.Clamp(column, 0, BakedBlock.GroundSize - 1)] / 255f;
    }

    public void Dispose()
    {
        _plan?.Drop();
        foreach (var block in _blocks.Values) block.Dispose();
        _ground.Dispose();
    }

    private void Follow(BlockPlan? made)
    {
        _plan = null;
        _isPlanned = true;
        if (made is null) return;
        Lighting = made.Lighting;
        _ground.Plan(made.Flat, Lighting);
        foreach (var cell in _blocks.Keys.Except(made.Blocks.Keys).ToArray()) Remove(cell);
        _ground.Light.Reserve(made.Blocks.Count);
        foreach (var (cell, content) in made.Blocks)
        {
            if (!_blocks.TryGetValue(cell, out var block))
                _blocks[cell] = block = new Block(gpu, store, BlockPlan.MiddleOf(cell, key), BlockBake.Side * key.Grain);
            block.Plan(content);
        }
    }

    private bool HasAll(Vector2 low, Vector2 high, Func<Block, bool> has)
    {
        foreach (var block in _blocks.Values)
            if (!has(block) && key.Look.Shows(block.Box, low, high)) return false;
        return true;
    }

    /// <summary>A block has got new light.</summary>
    private void Show((int, int) cell)
    {
        var block = _blocks[cell];
        _ground.Light.Write(cell, block.Ground!);
        Report(block.Changed);
    }

    private void Remove((int, int) cell)
    {
        _blocks.Remove(cell, out var block);
        Report(block!.Box);
        _ground.Light.Write(cell, null);
        block.Dispose();
    }

    private void Report(Box box)
    {
        var (low, high) = key.Look.Around(box);
        Changed?.Invoke(low, high);
    }
}
