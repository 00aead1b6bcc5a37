namespace Velmora.Engine;

/// <summary>Transparency, use and hits of everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    [SceneData] private bool interactable = true;

    [field: SceneData] public float Alpha { get; set; } = 1;
    [field: SceneData] public bool TakesHits { get; set; } = true;

    /// <summary>Each time it comes into sight, its texts and pictures are made ready one frame before, so that no frame waits for them.</summary>
    [field: SceneData] public bool AppearsReady { get; set; }

    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh();
        }
    }

    /// <summary>It has been made ready since it was switched on.</summary>
    internal bool IsReady { get; set; }

    protected internal override void OnEnable()
    {
        IsReady = !AppearsReady;
        Refresh();
    }

    protected internal override void OnDisable() => Refresh();

    private void Refresh()
    {
        if (Object?.Scene is null) return;
        foreach (var widget in Object.GetAllBelow<Widget>(true)) widget.Refresh();
    }
}
