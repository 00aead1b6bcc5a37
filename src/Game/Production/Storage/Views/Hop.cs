using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A box or a capsule that jumps from a store to a loader, where no crane does the work.</summary>
public sealed class Hop : Component
{
    /// <summary>How high it jumps over the straight way.</summary>
    private const float Height = 5;

    [SceneData] private SceneObject _thing = null!;

    public static Hop Build(SceneObject place, string model, float scale)
    {
        var thing = new SceneObject("hop", place);
        thing.Pose.LocalScale = new(scale);
        thing.Add(new ModelView { Model = model, Use = ModelUse.Travelling, ThrowsShadow = false });
        thing.SetActive(false);
        return place.Add(new Hop { _thing = thing });
    }

    public void Play(Vector3 from, Vector3 to, double seconds)
    {
        _thing.Pose.Position = from;
        _thing.SetActive(true);
        this.Over(seconds, share =>
        {
            _thing.Pose.Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (4 * Height * share * (1 - share));
            _thing.SetActive(share < 1);
        }).With(Ease.Linear);
    }
}
