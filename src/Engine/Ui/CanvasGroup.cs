namespace Velmora.Engine;

/// <summary>Transparency, use and hits of everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>Seconds that it may wait for its pictures.</summary>
    private const double Patience = .6;

    [SceneData] private bool _interactable = true;

    [field: SceneData] public float Alpha { get; set; } = 1;
    [field: SceneData] public bool TakesHits { get; set; } = true;

    /// <summary>
    /// Each time it comes into sight, its texts and pictures are made ready before, so that no frame waits for them. That takes a frame, or a
    /// little longer where much has to be drawn.
    /// </summary>
    [field: SceneData] public bool AppearsReady { get; set; }

    /// <summary>
    /// Nothing of it is seen or hit, but soon something will be that looks like it. What that needs is made ready, however long it takes.
    /// </summary>
    public bool IsAwaited
    {
        get;
        set
        {
            field = value;
            Begin();
        }
    }

    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            Refresh();
        }
    }

    /// <summary>The last frame has found that something which it needs is still missing.</summary>
    public bool IsWaiting { get; internal set; }

    /// <summary>It has been made ready since it was switched on, so it can be seen.</summary>
    public bool IsReady { get; internal set; }

    /// <summary>All that it needs is there or being drawn.</summary>
    internal bool IsPrepared { get; set; }

    internal double LatestAppearance { get; private set; }

    protected internal override void OnEnable()
    {
        Begin();
        Refresh();
    }

    protected internal override void OnDisable() => Refresh();

    private void Begin()
    {
        (IsReady, IsPrepared, IsWaiting) = (!AppearsReady && !IsAwaited, false, false);
        LatestAppearance = Clock.RealTime + Patience;
    }

    private void Refresh()
    {
        if (Object?.Scene is null) return;
        foreach (var widget in Object.GetAllBelow<Widget>(true)) widget.Refresh();
    }
}
