namespace Velmora.Engine;

/// <summary>How a model is drawn, which is what it costs.</summary>
public enum ModelUse
{
    /// <summary>Stands still: lit once, part of the kept picture of the place.</summary>
    Standing,

    /// <summary>Drives or walks without changing its shape: a small picture for each heading.</summary>
    Travelling,

    /// <summary>Moves in itself or changes its material: a mesh, drawn anew every frame.</summary>
    Working,
}

/// <summary>Shows a model at the place of its object.</summary>
public sealed class ModelView : Component
{
    [field: SceneData] public string Model { get; set; } = "";
    [field: SceneData] public ModelUse Use { get; set; }

    /// <summary>Shared by all that name it; take a copy to change it for one.</summary>
    [field: SceneData] public Material? Material { get; set; }
}
