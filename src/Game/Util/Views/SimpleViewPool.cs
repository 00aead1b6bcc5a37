using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hands out views and takes them back.</summary>
public interface IViewPool<T> where T : Component
{
    /// <summary>The view that has rested longest, still hidden, or a new one.</summary>
    T Get();

    CustomizablePooledObject<T> GetWithOptions();

    /// <summary>Hides a view until it is needed again.</summary>
    void Return(T view);
}

/// <summary>Views that are made after templates when none is left, and never destroyed.</summary>
public sealed class SimpleViewPool<T>(IReadOnlyList<T> samples, SceneObject? parent, string? baseName = null) : IViewPool<T> where T : Component
{
    private readonly SimpleFactory<T> _factory = new(samples, parent, baseName);
    private readonly Queue<T> _pooled = new();

    public T Get() => _pooled.TryDequeue(out var view) ? view : _factory.GetRandom();

    public CustomizablePooledObject<T> GetWithOptions() => new(Get());

    public void Return(T view)
    {
        view.SetActiveOptimize(false);
        _pooled.Enqueue(view);
    }
}
