using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// The people who are out and about. Each has a corner of a block, strolls from there along one kerb or the other, looks around and comes
/// back: none comes out of thin air, and no two meet head-on.
/// </summary>
internal static class Passers
{
    /// <summary>Seconds that they stand at either end, and the last of them in which they turn.</summary>
    private const float Rest = 2.6f, TurnTime = .5f;

    /// <summary>Passers-by turn back this far before the lamp at the next corner.</summary>
    private const float Short = 5;

    private const float Height = Plot.TopOfKerbed - .1f, Child = .8f;

    /// <summary>A block's corner that is nearest to the player, and the one behind.</summary>
    private const int Front = 1, Back = -1;

    private static readonly (string Plot, int Corner, int Visitor, float Size)[] All =
    [
        ("young orchard", Back, 2, 1), ("lavender", Front, 5, 1), ("vegetables", Back, 8, 1), ("farmyard", Front, 6, 1), ("farmyard", Back, 7, Child),
        ("mill", Front, 0, 1), ("old orchard", Front, 4, 1), ("nursery", Front, 1, 1),
        ("sunflowers", Front, 9, Child), ("office garden", Front, 8, 1),
        ("terraces", Front, 5, 1), ("terraces", Back, 0, 1), ("shops", Front, 1, 1), ("shops", Back, 7, Child), ("market", Front, 6, 1),
        ("market", Back, 2, 1), ("school", Back, 9, Child), ("playground", Front, 4, Child), ("green", Back, 0, 1), ("corner shops", Back, 5, 1),
    ];

    /// <summary>One of them strolls along the kerb at this place of the plan, or within a distance of it.</summary>
    public static bool StrollNear(Vector2 at, float distance) => Array.Exists(All, passer =>
    {
        var block = BlockOf(passer.Plot);
        var fromHome = Vector2.Abs(at - (block.Middle + block.Size / 2 * passer.Corner));
        return block.Grown(distance).Holds(at) && Math.Min(fromHome.X, fromHome.Y) < distance;
    });

    public static void Send(SceneObject town)
    {
        foreach (var (plot, corner, visitor, size) in All)
        {
            var block = BlockOf(plot);
            var home = block.Middle + block.Size / 2 * corner;
            var root = new SceneObject($"passer at {plot}", town);
            root.Pose.LocalPosition = new Vector3(home.X, Height, home.Y);
            root.Pose.LocalAngles = new Vector3(0, corner == Front ? 0 : 180, 0);
            root.Add(new TrajectoryCharacterAnimations { MoveSpeed = size });

            var trajectory = new SceneObject("trajectory", root);
            var player = trajectory.Add<ClipPlayer>();
            player.Add(Stroll(TrajectoryCharacterAnimations.Normal, new Vector2(Short - block.Size.X, 0)));
            player.Add(Stroll(TrajectoryCharacterAnimations.Invert, new Vector2(0, Short - block.Size.Y)));
            var figure = Figure.Build($"people/visitor.{visitor}", FigurePlans.Operator, trajectory);
            figure.Pose.LocalScale = new Vector3(size);
            figure.Add(new OperatorAnimation { HasItem = false });
        }
    }

    private static Patch BlockOf(string plot) => TownPlan.Plots.First(known => known.Name == plot).Patch;

    /// <summary>There and back; at home they look at the crossing, whichever way they have come.</summary>
    private static Clip Stroll(string name, Vector2 to)
    {
        const float AtHome = 45;
        float walk = to.Length() / FigureClips.WalkingSpeed, there = Rest + walk, back = there + Rest, home = back + walk;
        float homeward = float.RadiansToDegrees(MathF.Atan2(-to.X, -to.Y)), outward = homeward + 180 * MathF.Sign(AtHome - homeward);
        return new Clip(name, home + TurnTime).With(Ease.Linear).X(Way(to.X)).Z(Way(to.Y)).With(Ease.InOut)
            .TurnY((Rest - TurnTime, AtHome), (Rest, outward), (back - TurnTime, outward),
                (back, homeward), (home, homeward), (home + TurnTime, AtHome));

        ClipKey[] Way(float far) => [(Rest, 0), (there, far), (back, far), (home, 0)];
    }
}
