using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The people who are out and about, and the ways they take along the kerbs and over the crossings.</summary>
internal static class Passers
{
    private const float Speed = 5, StepTime = .3f, StepHeight = .35f, TurnTime = .2f;

    private const int PeopleForWay = 3, Visitors = 10;

    /// <summary>By places on the plan.</summary>
    private static readonly Vector2[][] Ways =
    [
        [new(-171, -18.5f), new(-123.5f, -18.5f), new(-123.5f, 49)],
        [new(-102, -68), new(-102, -18.5f), new(-102, 60)],
        [new(-187, -68), new(-187, 49), new(-187, 100)],
        [new(-123.5f, -86), new(-123.5f, -140)],
        [new(-42, -18), new(-42, 110)],
        [new(-26, 0), new(-26, 64), new(40, 64)],
        [new(-26, 163), new(-26, 179), new(40, 179)],
        [new(56, 49), new(56, 116), new(111, 116)],
        [new(56, 242), new(56, 179), new(127, 179)],
        [new(-205, 163), new(-205, 179), new(-123, 179), new(-123, 242)],
        [new(127, 49), new(127, 160)],
        [new(-100, 242), new(40, 242)],
    ];

    public static void Send(SceneObject town)
    {
        foreach (var (number, way) in Ways.Index())
        {
            var root = new SceneObject("passers", town);
            root.Add<TrajectoryCharacterAnimations>();
            var trajectory = new SceneObject("trajectory", root);
            var player = trajectory.Add<ClipPlayer>();
            player.Add(Walk(TrajectoryCharacterAnimations.Normal, way));
            player.Add(Walk(TrajectoryCharacterAnimations.Invert, [.. way.Reverse()]));
            for (int i = 0; i < PeopleForWay; i++)
                new SceneObject("passer", trajectory)
                    .Add(new ModelView { Model = $"people/visitor.{(number * PeopleForWay + i) % Visitors}", Use = ModelUse.Travelling });
        }
    }

    private static Clip Walk(string name, Vector2[] way)
    {
        float[] times = new float[way.Length];
        for (int i = 1; i < way.Length; i++) times[i] = times[i - 1] + Vector2.Distance(way[i - 1], way[i]) / Speed;
        return new Clip(name, times[^1]).With(Ease.Linear)
            .X([.. way.Select((at, i) => (ClipKey)(times[i], at.X))])
            .Z([.. way.Select((at, i) => (ClipKey)(times[i], at.Y))])
            .Y([.. Steps(way, times)])
            .TurnY([.. Turns(way, times)]);
    }

    /// <summary>A little hop with each step, on the ground wherever it leads.</summary>
    private static IEnumerable<ClipKey> Steps(Vector2[] way, float[] times)
    {
        int leg = 1, count = (int)(times[^1] / StepTime);
        for (int i = 0; i <= count; i++)
        {
            float time = i * StepTime;
            while (leg < way.Length - 1 && time > times[leg]) leg++;
            var at = Vector2.Lerp(way[leg - 1], way[leg], (time - times[leg - 1]) / (times[leg] - times[leg - 1]));
            yield return (time, TownPlan.HeightAt(at) + i % 2 * StepHeight);
        }
    }

    /// <summary>Everybody looks where they go.</summary>
    private static IEnumerable<ClipKey> Turns(Vector2[] way, float[] times)
    {
        double yaw = 0;
        for (int i = 1; i < way.Length; i++)
        {
            var to = way[i] - way[i - 1];
            double wanted = Math.Atan2(to.X, to.Y) * 180 / Math.PI, turn = Math.IEEERemainder(wanted - yaw, 360);
            if (i == 1) turn = wanted;
            else yield return (times[i - 1], yaw);
            yaw += turn;
            yield return (i == 1 ? 0 : times[i - 1] + TurnTime, yaw);
        }
    }
}
