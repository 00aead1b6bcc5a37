namespace Velmora.Engine;

/// <summary>Gives all models on its object and below it their light; without one they stand in plain daylight.</summary>
public sealed class Surroundings : Component
{
    /// <summary>A name of <see cref="Lights"/>.</summary>
    [field: SceneData] public string Light { get; set; } = "";
}
