using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>Everything that stands on one level of the world, lit for one direction of view.</summary>
internal sealed class Scenery(Gpu gpu, SceneryShaders shaders, Workers workers, LightStore store, SceneryKey key) : IDisposable
{
    private readonly Dictionary<(int X, int Z), Block> blocks = [];
    private readonly Ground ground = new(gpu, workers, key);

    /// <summary>A rectangle of the picture plane looks different from now on.</summary>
    public event Action<Vector2, Vector2>? Changed;

    public SceneryKey Key => key;
    public Lighting Lighting { get; private set; } = new(new Light());

    /// <summary>Takes over where models stand; what changed is lit anew on other threads.</summary>
    public void Plan(IEnumerable<Standing> all)
    {
        var models = all.Where(key.Shows).ToArray();
        var light = Lights.Find(models.CountBy(model => model.Light).OrderByDescending(share => share.Value).FirstOrDefault().Key ?? "");
        if (light != Lighting.Light) Lighting = new Lighting(light);

        ground.Plan([.. models.Where(model => model.Shape.IsFlat)], Lighting);
        var plan = BlockPlan.Divide(models, Lighting, key);
        foreach (var cell in blocks.Keys.Except(plan.Keys).ToArray()) Remove(cell);
        foreach (var (cell, content) in plan)
        {
            if (!blocks.TryGetValue(cell, out var block)) blocks[cell] = block = new Block(gpu, store, BlockPlan.MiddleOf(cell, key), BlockBake.Side * key.Grain);
            block.Plan(content);
        }
        MakeRoomForLight();
    }

    /// <summary>Takes over what other threads have finished, and tells them which rectangle of the picture plane is in view.</summary>
    public void Advance(Vector2 low, Vector2 high, FrameTime time)
    {
        if (ground.Adopt() is { } changed) Report(changed);
        bool adopted = false, waiting = false;
        foreach (var (cell, block) in blocks)
        {
            if (block.IsReady) continue;
            var before = block.Box;
            if ((!adopted || time.IsLeft) && block.Adopt())
            {
                adopted = true;
                ground.Light.Write(cell, block.Ground!);
                Report(before.With(block.Box));
            }
            else
            {
                var (from, to) = key.Look.Around(before);
                block.SetDistance(Vector2.Max(Vector2.Max(from - high, low - to), Vector2.Zero).Length());
                waiting = true;
            }
        }
        if (waiting) workers.Reorder();
    }

    /// <summary>Whether there is something to draw for all of a rectangle.</summary>
    public bool IsLit(Vector2 low, Vector2 high) => ground.IsReady && HasAll(low, high, static block => block.Ground is not null);

    /// <summary>Whether a rectangle shows everything as it was planned last.</summary>
    public bool IsReady(Vector2 low, Vector2 high) => ground.IsReady && HasAll(low, high, static block => block.IsReady);

    /// <summary>Draws a rectangle of the picture plane over all of what is drawn into.</summary>
    public void Draw(Vector2 low, Vector2 high)
    {
        var view = key.Look.Show(low, high);
        var solid = shaders.BeginSolid(view);
        foreach (var block in blocks.Values) block.Draw(solid, key.Look, low, high);
        ground.Draw(shaders.BeginGround(view), low, high);
    }

    /// <summary>Gives a program the map of the light on the ground.</summary>
    public void UseGroundLight(ShaderProgram program, int unit) => ground.Light.Use(program, unit);

    /// <summary>How open to the light a place on the ground is, from 0 to 1.</summary>
    public float OpenAt(Vector3 place)
    {
        float side = BlockBake.Side * key.Grain, texel = side / BakedBlock.GroundSize;
        var cell = BlockPlan.CellOf(place, side);
        if (!blocks.TryGetValue(cell, out var block) || block.Ground is not { } light) return 1;
        int column = (int)((place.X - (cell.X - .5f) * side) / texel), row = (int)((place.Z - (cell.Z - .5f) * side) / texel);
        return light[Math.Clamp(row, 0, BakedBlock.GroundSize - 1) * BakedBlock.GroundSize + Math.Clamp(column, 0, BakedBlock.GroundSize - 1)] / 255f;
    }

    public void Dispose()
    {
        foreach (var block in blocks.Values) block.Dispose();
        ground.Dispose();
    }

    private bool HasAll(Vector2 low, Vector2 high, Func<Block, bool> has)
    {
        foreach (var block in blocks.Values)
        {
            if (has(block)) continue;
            var (from, to) = key.Look.Around(block.Box);
            if (to.X > low.X && from.X < high.X && to.Y > low.Y && from.Y < high.Y) return false;
        }
        return true;
    }

    private void Remove((int, int) cell)
    {
        blocks.Remove(cell, out var block);
        Report(block!.Box);
        block.Dispose();
    }

    private void MakeRoomForLight()
    {
        if (blocks.Count == 0 || !ground.Light.Reserve(blocks.Keys)) return;
        foreach (var (cell, block) in blocks)
            if (block.Ground is { } light) ground.Light.Write(cell, light);
    }

    private void Report(Box box)
    {
        var (low, high) = key.Look.Around(box);
        Changed?.Invoke(low, high);
    }
}
