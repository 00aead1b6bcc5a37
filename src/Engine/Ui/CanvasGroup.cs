namespace Velmora.Engine;

/// <summary>Transparency, use and hits of everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    [SceneData] private bool interactable = true;

    [field: SceneData] public float Alpha { get; set; } = 1;
    [field: SceneData] public bool TakesHits { get; set; } = true;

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

    protected internal override void OnEnable() => Refresh();

    protected internal override void OnDisable() => Refresh();

    private void Refresh()
    {
        if (Object?.Scene is null) return;
        foreach (var widget in Object.GetAllBelow<Widget>(true)) widget.Refresh();
    }
}
