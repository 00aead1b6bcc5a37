using System.Numerics;

namespace Velmora.Game;

/// <summary>How one crane differs from another. Places are seen from the middle of its bay.</summary>
/// <param name="Stop">Where a vehicle stands under it.</param>
/// <param name="Heading">Degrees; where that vehicle looks.</param>
/// <param name="Rest">Where along z the bridge waits.</param>
/// <param name="MoveSeconds">A piece takes eight moves, and has to be done before the next is due.</param>
/// <param name="Load">The model of what it carries.</param>
/// <param name="LoadHeight">From the foot of that to the grabber.</param>
public sealed record CranePlan(
    Vector3 Stop, float Heading, float Rest, float MoveSeconds = .2f, string Load = "produce/box", float LoadHeight = 3.4f);
