namespace Velmora.Engine;

/// <summary>A scene on its way in or out.</summary>
public sealed class SceneLoad : IOperation
{
    private readonly Action<SceneLoad> _finish;

    internal SceneLoad(string name, Action<SceneLoad> finish) => (Name, _finish) = (name, finish);

    public string Name { get; }

    /// <summary>Rises to 0.9, stays there until activation is allowed, and is 1 when the scene's objects live.</summary>
    public float Progress { get; private set; }

    public bool AllowActivation { get; set; } = true;
    public bool IsDone { get; private set; }

    /// <summary>The scene, from the moment it is there.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>It had its turn; one that failed is never done and not tried again.</summary>
    internal bool IsOver { get; private set; }

    /// <summary>One frame's worth of progress: the first makes it ready, a later one brings the scene to life.</summary>
    internal void Advance()
    {
        if (Progress < .9f)
        {
            Progress = .9f;
            return;
        }
        if (!AllowActivation) return;
        IsOver = true;
        _finish(this);
        Progress = 1;
        IsDone = true;
    }
}
