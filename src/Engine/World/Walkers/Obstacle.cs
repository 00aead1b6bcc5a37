namespace Velmora.Engine;

/// <summary>Something that walkers go round, such as a bush.</summary>
public sealed class Obstacle : GroundPatch
{
    internal static readonly List<Obstacle> Standing = [];

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Standing.Add(this);
    }

    protected internal override void OnDisable() => Standing.Remove(this);
}
