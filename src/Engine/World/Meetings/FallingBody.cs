using System.Numerics;

namespace Velmora.Engine;

/// <summary>Lets its object fall once nothing carries it any more. Volumes notice it however fast it passes.</summary>
public sealed class FallingBody : Component
{
    private const float Gravity = 9.81f;

    private bool isCarried = true;

    /// <summary>It stays where it is on its parent; let go, it falls from rest.</summary>
    public bool IsCarried
    {
        get => isCarried;
        set => (isCarried, Speed, LastFall) = (value, Vector3.Zero, Vector3.Zero);
    }

    /// <summary>Units a second; whoever pushes it adds to this.</summary>
    public Vector3 Speed { get; set; }

    /// <summary>The way of the last physics step.</summary>
    internal Vector3 LastFall { get; private set; }

    protected internal override void OnStep()
    {
        if (isCarried) return;
        Speed -= Vector3.UnitY * (float)(Gravity * Clock.StepLength);
        LastFall = Speed * (float)Clock.StepLength;
        Pose.Position += LastFall;
    }
}
