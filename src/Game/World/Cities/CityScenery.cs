using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// What makes one event city itself. The art gives it its ground, made to measure: "space/island", "space/deck" (a yard's paving),
/// "space/platform", "space/way", "space/bend" and "space/bridge". Lists of models are parted by blanks.
/// </summary>
internal abstract class CityScenery
{
    /// <summary>The name of its light, and the first word of its models.</summary>
    public abstract string Theme { get; }

    /// <summary>Small things along the rims of its islands.</summary>
    public abstract string Ornaments { get; }

    /// <summary>What grows on a field's island until it is bought.</summary>
    public abstract string Wilderness { get; }

    /// <summary>They stand about and watch.</summary>
    public abstract string People { get; }

    /// <summary>What appears with the goals of an event, in turns: large things on the islets, small ones beside the machines.</summary>
    public abstract (string Large, string Small) Growth { get; }

    /// <summary>What stands on one of the plan's sights, counted from its middle.</summary>
    public abstract void Furnish(Island sight, Gardener plot);

    /// <summary>All that lies between the islands and around them, counted from the middle of the plan.</summary>
    public abstract void Surround(Gardener land);

    /// <summary>What does not belong to the plan, such as a sky that follows the camera.</summary>
    public virtual void Finish(SceneObject location)
    {
    }

    /// <summary>One of its pieces of ground: how wide it is, and how long.</summary>
    public string Ground(string kind, Vector2 size) => new Paving($"{Theme}/{kind}", default, size).Model;
}
