using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The part of a machine that shows its work.</summary>
/// <param name="Seat">What it turns about.</param>
/// <param name="Between">Comes before and after the work.</param>
internal sealed record MovingPart(Vector3 Seat, Clip Work, Clip Between);

/// <summary>How the machines of one place move, and where they smoke and steam.</summary>
/// <param name="Chimneys">Of the ovens, by grade.</param>
/// <param name="Spout">How high the tank's is.</param>
/// <param name="Boiled">What the syrup turns into.</param>
internal sealed record MachineMoves(
    MovingPart Door, MovingPart Blade, MovingPart Lid, MovingPart Valve, Vector3[][] Chimneys, float Spout, Colour Boiled)
{
    private static readonly MachineMoves Factory = new(
        new(new(0, 1.9f, 5.2f), Bake().TurnX(0, 8, 0, 8, 0, 8, 0, 8, 0), Open("door").TurnX(0, 85, 85, 0)),
        new(new(.7f, 5.7f, .1f), Cut().Y(0, -.6).With(Ease.Linear).TurnX(0, 1800), Feed().Y(-.6, 0)),
        new(new(0, 9.3f, 0), Stir().TurnY(0, 1080).Y(0, .5, 0, .5, 0, .5, 0, .5, 0), Open("lid").Y(0, 3.5, 3.5, 0)),
        new(new(0, 22, 0), Boil().TurnY(0, 1080), Drain().TurnY(0, -90, 0)),
        [
            [new(-2.5f, 14.7f, -2.5f)],
            [new(.5f, 15.8f, -3.8f), new(-3.8f, 16.8f, .5f)],
            [new(1.2f, 16.8f, -4), new(-3.2f, 19.1f, -3.2f), new(-4, 16.8f, 1.2f)],
        ],
        Spout: 22, Boiled: "B3124F");

    private static readonly IReadOnlyDictionary<string, MachineMoves> OfCities = new Dictionary<string, MachineMoves>
    {
        // Lights circle the planet, the laser sweeps, the crystals rise and turn, the tank's ring wobbles.
        [Theme.Space.Name] = new(
            new(default, Bake().TurnY(0, 360), Open("door").Y(0, 1.2, 1.2, 0)),
            new(default, Cut().X(0, 1.3, -1.3, 1.3, 0), Feed().Y(0, .4, 0)),
            new(default, Stir().TurnY(0, 720).Y(0, 1.6, 1, 1.6, 0), Open("lid").Y(0, .8, 0)),
            new(default, Boil().TurnY(0, 720), Drain().Y(0, -1.5, 0)),
            Chimney(0, 15), Spout: 17, Boiled: "12A8C8"),

        // The sun's rays flare, the strings quiver, the tower's cap floats, the balloon tugs at its ropes.
        [Theme.Sky.Name] = new(
            new(new(0, 20f / 3, 0), Bake().Scale(1, 1.16, 1, 1.16, 1, 1.16, 1), Open("door").Scale(1, .8, .8, 1)),
            new(default, Cut().Z(0, .5, -.5, .4, -.4, .3, -.3, 0), Feed().Z(0, .2, 0)),
            new(default, Stir().Y(0, 1.8, .8, 1.8, 0).TurnY(0, 360), Open("lid").Y(0, 2.5, 2.5, 0)),
            new(default, Boil().Y(0, 1, .3, 1, 0), Drain().Y(0, -.6, 0)),
            Chimney(0, 12), Spout: 22, Boiled: "5F35B3"),

        // The kiln's cap rattles, the wheel turns, the bell swings, steam lifts the roof of the barrel.
        [Theme.Asia.Name] = new(
            new(default, Bake().Y(0, .8, 0, .8, 0, .8, 0, .8, 0), Open("door").Y(0, 1.8, 1.8, 0)),
            new(new(5.73f, 3.67f, 0), Cut().With(Ease.Linear).TurnX(0, 180), Feed().With(Ease.Linear).TurnX(0, 45)),
            new(new(0, 10, 0), Stir().TurnX(0, 22, -22, 22, -22, 22, 0), Open("lid").TurnX(0, -10, 0)),
            new(default, Boil().Y(0, .9, 0, .9, 0, .9, 0), Drain().Y(0, 1.8, 0)),
            Chimney(0, 14), Spout: 16, Boiled: "9E1420"),

        // The shell's tip bobs, the crab snips, the clam opens and shuts, the tap turns.
        [Theme.Water.Name] = new(
            new(default, Bake().Y(0, .9, 0, .9, 0, .9, 0, .9, 0), Open("door").Y(0, 2, 2, 0)),
            new(default, Cut().Y(0, 1.2, -.3, 1.2, -.3, 0), Feed().Y(0, .3, 0)),
            new(new(-2.5f, 10f / 3, -2.5f), Stir().TurnX(0, 32, 8, 32, 0).TurnZ(0, -32, -8, -32, 0), Open("lid").TurnX(0, -8, 0).TurnZ(0, 8, 0)),
            new(default, Boil().TurnY(0, 720), Drain().TurnY(0, -90, 0)),
            Chimney(1.2f, 12.5f), Spout: 17, Boiled: "0E9C8A"),
    };

    /// <summary>Those of the place that is being built.</summary>
    public static MachineMoves Here => OfCities.GetValueOrDefault(Variant.Current, Factory);

    private static Clip Open(string part) => new Clip("open", .8).On($"{Machines.Body}/{part}");

    private static Clip Bake() => new Clip("bake", 3).On("body/door").With(Ease.InOut);

    private static Clip Cut() => new Clip("cut", 1.5).On("body/pieces").With(Ease.InOut).Z(0, -.8).On("body/blade");

    private static Clip Feed() => new Clip("feed", .25).On("body/pieces").With(Ease.InOut).Z(-.8, 0).On("body/blade");

    private static Clip Stir() => new Clip("stir", 3).On("body/lid").With(Ease.InOut);

    private static Clip Boil() => new Clip("boil", 3).On("body/valve").With(Ease.InOut);

    private static Clip Drain() => new Clip("drain", 1).On("body/valve");

    /// <summary>One, the same in all grades.</summary>
    private static Vector3[][] Chimney(float forward, float height) => [.. Enumerable.Repeat<Vector3[]>([new(0, height, forward)], Machines.Grades)];
}
