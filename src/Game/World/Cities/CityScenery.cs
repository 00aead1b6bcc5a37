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

    /// <summary>Where the building stands that the tutor shows to a newcomer.</summary>
    public virtual Vector2 Emblem => CityPlan.Landmark.Middle;

    /// <summary>The kind of one piece of ground that takes the place of an island and its paving, if the city has such a piece for it.</summary>
    public virtual string? OwnGround(Island island) => null;

    /// <summary>The kind of ground that a way is.</summary>
    public virtual string KindOf(Way way) => way.IsFootbridge ? "bridge" : "way";

    /// <summary>Empty where nothing can stand on the rim.</summary>
    public virtual string OrnamentsOf(Island island) => Ornaments;

    /// <summary>What stands on one of the plan's sights, counted from its middle.</summary>
    public abstract void Furnish(Island sight, Gardener plot);

    /// <summary>All that lies between the islands and around them, counted from the middle of the plan.</summary>
    public abstract void Surround(Gardener land);

    /// <summary>How high the open ground lies between its islands.</summary>
    public virtual float Open => 0;

    /// <summary>One of the small places that lie far out, in turns, counted from its middle.</summary>
    public abstract void Settle(Gardener plot, int turn);

    /// <summary>Strews what lies on the open ground between them.</summary>
    public virtual void Strew(Sketch open)
    {
    }

    /// <summary>What does not belong to the plan, such as a sky that follows the camera.</summary>
    public virtual void Finish(SceneObject location)
    {
    }

    /// <summary>One of its pieces of ground: how wide it is, and how long.</summary>
    public string Ground(string kind, Vector2 size) => new Paving($"{Theme}/{kind}", default, size).Model;
}
