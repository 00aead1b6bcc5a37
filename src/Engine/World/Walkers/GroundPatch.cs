using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// A rectangle of ground around its object, along the world's x and z. It lies where the object stood when it was last shown; whoever
/// moves it afterwards hides it and shows it again.
/// </summary>
public abstract class GroundPatch : Component
{
    /// <summary>Along x and along z.</summary>
    [field: SceneData] public Vector2 Size { get; set; }

    internal Footprint Footprint { get; private set; }

    protected internal override void OnEnable() => Settle();

    /// <summary>A copy is moved to its place after it has come to life.</summary>
    protected internal override void OnStart() => Settle();

    private void Settle()
    {
        var middle = new Vector2(Pose.Position.X, Pose.Position.Z);
        Footprint = new Footprint(middle - Size / 2, middle + Size / 2);
    }
}
