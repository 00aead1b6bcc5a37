/*
 * Has the mesh of the flat models built as a job and draws it under the light map. Plan starts a
 * job when models or lighting differ, and Adopt fills the buffer from its result. Until then Draw
 * and IsIn keep to the old chunks.
 */
using System.Numerics;

namespace Velmora.Engine.Desktop;

/// <summary>The ground of a place on the graphics card: its triangles, and the map of the light on it.</summary>
internal sealed class Ground(Gpu gpu, Workers workers, SceneryKey key) : IDisposable
{
    private readonly TriangleBuffer<GroundCorner> _triangles = new(gpu);
    private Standing[] _models = [];
    private Lighting? _lighting;
    private Job<GroundMesh>? _job;
    private Chunk[] _chunks = [];
    /// <summary>
    /// Grows over several plans until Adopt hands it out, so the area of a dropped job is not lost.
    /// </summary>
    private Box _changed = Box.Empty;

    public LightMap Light { get; } = new(gpu, BlockBake.Side * key.Grain);

    public bool IsReady => _job is null;

    public void Plan(Standing[] flat, Lighting light)
    {
        if (light.Equals(_lighting) && flat.AsSpan().SequenceEqual(_models)) return;
        // Under equal light just what came or went counts: from A, B to B, C that is A and C.
        var touched = light.Equals(_lighting) ? _models.Except(flat).Concat(flat.Except(_models)) : _models.Concat(flat);
        _changed = touched.Aggregate(_changed, (box, model) => box.With(model.Box));
        (_models, _lighting) = (flat, light);
        _job?.Drop();
        _job = workers.Begin(() => GroundMesh.Build(flat, light, key.Look, key.Grain), Job.Quick);
    }

    /// <summary>Takes over a new mesh and tells what it changes; null while there is none.</summary>
    public Box? Adopt()
    {
        if (_job is not { IsDone: true }) return null;
        // Without a mesh the old triangles stay, but the area is still returned.
        if (_job.Result is { } mesh)
        {
            _triangles.Fill(mesh.Corners, mesh.Triangles);
            _chunks = mesh.Chunks;
        }
        _job = null;
        var adopted = _changed;
        _changed = Box.Empty;
        return adopted;
    }

    public void Draw(ShaderProgram program, Vector2 low, Vector2 high)
    {
        if (_chunks.Length == 0) return;
        Light.Use(program);
        // The corners hold world positions already, hence no offset.
        _triangles.Draw(_chunks, key.Look, Vector3.Zero, low, high);
    }

    public bool IsIn(Vector2 low, Vector2 high) => Array.Exists(_chunks, chunk => chunk.IsIn(key.Look, Vector3.Zero, low, high));

    public void Dispose()
    {
        _job?.Drop();
        _triangles.Dispose();
        Light.Dispose();
    }
}
