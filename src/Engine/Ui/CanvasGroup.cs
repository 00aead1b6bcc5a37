namespace Velmora.Engine;

/// <summary>Transparency, use and hits of everything on and below its object.</summary>
public sealed class CanvasGroup : Component
{
    [field: SceneData] public float Alpha { get; set; } = 1;
    [field: SceneData] public bool Interactable { get; set; } = true;
    [field: SceneData] public bool TakesHits { get; set; } = true;
}
