using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A helicopter that is hidden while it is away, and the ways it flies.</summary>
internal static class Helicopter
{
    public const string Craft = "craft";

    /// <summary>How high it hovers over its pad, and from which height on no roof is in its way.</summary>
    private const double Hover = 2.4, Clear = 27;

    /// <summary>It crosses the screen from right to left, from and to so far along both streets that the widest window does not show it.</summary>
    private const double Far = 130, FarHeight = 55, Course = 135;

    /// <summary>Seconds in which it grows out of the distance.</summary>
    private const double Fade = .3;

    /// <summary>Degrees: on its pad it looks at the player.</summary>
    private const double ToCamera = 45;

    /// <summary>Seconds of a flight; as long as it is heard.</summary>
    public const double FlightTime = 4;

    /// <summary>Seconds until it lifts what it came for.</summary>
    public const double LoadTime = 4.4;

    private const float RotorHeight = 9.2f, RotorSpeed = 800;

    private static readonly Vector3 Seat = new(0, 2.5f, 2f);

    /// <param name="piloting">What its pilot does.</param>
    public static SceneObject Build(SceneObject place, AnimatorPlan piloting)
    {
        var craft = new SceneObject(Craft, place);
        craft.SetActive(false);
        craft.Add(new ModelView { Model = "transport/helicopter.body", Use = ModelUse.Working });
        var rotor = new SceneObject("rotor", craft);
        rotor.Pose.LocalPosition = new Vector3(0, RotorHeight, 0);
        rotor.Add(new ModelView { Model = "transport/helicopter.rotor", Use = ModelUse.Working });
        rotor.Add(new RotateWithSpeed { RotationSpeed = RotorSpeed });
        var pilot = Figure.Build("people/pilot", piloting, craft);
        (pilot.Pose.LocalPosition, pilot.Pose.LocalScale) = (Seat, new Vector3(1.05f));
        foreach (var part in pilot.GetAllBelow<ModelView>()) part.ThrowsShadow = false;
        return craft;
    }

    /// <summary>It brakes with its nose up and comes down straight, to hover over its place.</summary>
    public static Clip Come(string name) => Flight(name, FlightTime).Scale((0, 0), (Fade, 1))
        .X((0, -Far), (2.6, 0), (FlightTime, 0)).Z((0, Far), (2.6, 0), (FlightTime, 0)).Y((0, FarHeight), (2.3, Clear), (FlightTime, Hover))
        .TurnY((0, Course), (2.2, Course), (3.6, ToCamera)).TurnX((0, 14), (1.3, 6), (2.2, -12), (3, 0));

    public static Clip Wait(string name) => Flight(name, 2.4).Y(Hover, Hover + .7, Hover).TurnY(ToCamera, ToCamera).TurnZ(0, 2, 0, -2, 0);

    /// <summary>It rises, turns back to its course, and bows to fly off.</summary>
    public static Clip Leave(string name) => Flight(name, FlightTime).Scale((FlightTime - Fade, 1), (FlightTime, 0))
        .X((0, 0), (1.5, 0), (FlightTime, Far)).Z((0, 0), (1.5, 0), (FlightTime, -Far)).Y((0, Hover), (1.6, Clear), (FlightTime, FarHeight))
        .TurnY((.6, ToCamera), (1.7, Course)).TurnX((1.3, 0), (2.1, 16), (FlightTime, 12));

    /// <summary>It hovers over the place until it has its load, and takes it away.</summary>
    public static Clip Fetch(string name, double rope)
    {
        const double Off = LoadTime + 1.4, End = LoadTime + FlightTime;
        return Flight(name, End).Scale((0, 0), (Fade, 1), (End - Fade, 1), (End, 0)).TurnY(Course, Course)
            .X((0, -Far), (2.8, 0), (Off, 0), (End, Far)).Z((0, Far), (2.8, 0), (Off, 0), (End, -Far))
            .Y((0, FarHeight), (2.4, Clear + rope / 2), (LoadTime - .3, rope),
                (LoadTime, rope), (Off + .2, Clear + rope / 2), (End, FarHeight + rope))
            .TurnX((0, 14), (1.4, 6), (2.4, -10), (3.4, 0), (Off, 0), (Off + .8, 14), (End, 10));
    }

    private static Clip Flight(string name, double seconds) => new Clip(name, seconds).On(Craft).Shown().With(Ease.InOut);
}
