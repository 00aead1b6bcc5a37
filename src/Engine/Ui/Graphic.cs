namespace Velmora.Engine;

/// <summary>Something the interface shows in its rectangle.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplied with what is drawn.</summary>
    [field: SceneData] public virtual Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether a finger meets it, also when it is fully transparent.</summary>
    [field: SceneData] public bool TakesHits { get; set; }

    /// <summary>A material that replaces the usual one; with "_Grey" above 0 it takes all colour out. Null for the usual one.</summary>
    [field: SceneData] public Material? Material { get; set; }

    private protected bool IsGrey => Material?["_Grey"] > 0;

    /// <summary>How far what it shows may reach out of its rectangle: shadows and outlines do.</summary>
    internal virtual float Overhang => 80;

    internal abstract void Paint(IPainter painter, in UiSpot spot);
}
