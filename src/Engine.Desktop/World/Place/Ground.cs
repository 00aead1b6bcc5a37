using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The ground of a place on the graphics card: its triangles, and the map of the light on it.</summary>
internal sealed class Ground(Gpu gpu, Workers workers, SceneryKey key) : IDisposable
{
    private readonly TriangleBuffer<GroundCorner> triangles = new(gpu);
    private Standing[] models = [];
    private Lighting? lighting;
    private Job<GroundMesh>? job;
    private Chunk[] chunks = [];
    private Box changed = Box.Empty;

    public LightMap Light { get; } = new(gpu, BlockBake.Side * key.Grain);

    public bool IsReady => job is null;

    public void Plan(Standing[] flat, Lighting light)
    {
        if (light.Equals(lighting) && flat.AsSpan().SequenceEqual(models)) return;
        var touched = light.Equals(lighting) ? models.Except(flat).Concat(flat.Except(models)) : models.Concat(flat);
        changed = touched.Aggregate(changed, (box, model) => box.With(model.Box));
        (models, lighting) = (flat, light);
        job?.Drop();
        job = workers.Begin(() => GroundMesh.Build(flat, light, key.Look, key.Grain), Job.Quick);
    }

    /// <summary>Takes over a new mesh and tells what it changes; null while there is none.</summary>
    public Box? Adopt()
    {
        if (job is not { IsDone: true }) return null;
        if (job.Result is { } mesh)
        {
            triangles.Fill(mesh.Corners, mesh.Triangles);
            chunks = mesh.Chunks;
        }
        job = null;
        var adopted = changed;
        changed = Box.Empty;
        return adopted;
    }

    public void Draw(ShaderProgram program, Vector2 low, Vector2 high)
    {
        if (chunks.Length == 0) return;
        Light.Use(program);
        triangles.Draw(chunks, key.Look, Vector3.Zero, low, high);
    }

    public void Dispose()
    {
        job?.Drop();
        triangles.Dispose();
        Light.Dispose();
    }
}
