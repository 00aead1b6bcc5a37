using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Turns its object's front to the camera.</summary>
public sealed class Billboard : Component
{
    static Billboard() => Host.AddReset(nameof(Billboard), static () => Camera = null);

    /// <summary>All of them look at the same one.</summary>
    public static Camera? Camera { get; set; }

    /// <summary>When the camera has moved.</summary>
    protected override void OnLate()
    {
        if (Camera is not null) Pose.LookAlong(Camera.Pose.Position - Pose.Position);
    }
}
