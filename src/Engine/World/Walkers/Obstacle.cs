namespace Velmora.Engine;

/// <summary>Something that walkers go round: a bush, or a building that only some may enter.</summary>
public sealed class Obstacle : GroundPatch
{
    internal static readonly List<Obstacle> Standing = [];

    /// <summary>Walkers with one of these bits among their <see cref="Walker.Areas"/> may walk here.</summary>
    [field: SceneData] public int OpenFor { get; set; }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Standing.Add(this);
    }

    protected internal override void OnDisable() => Standing.Remove(this);
}
