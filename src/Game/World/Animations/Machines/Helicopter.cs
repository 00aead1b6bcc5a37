using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A helicopter that is hidden while it is away, and the ways it flies.</summary>
internal static class Helicopter
{
    public const string Craft = "craft";

    /// <summary>How high it hovers over its pad.</summary>
    private const double Hover = 2.4;

    /// <summary>Seconds of a flight; as long as it is heard.</summary>
    public const double FlightTime = 4;

    /// <summary>Seconds until it lifts what it came for.</summary>
    public const double LoadTime = 4.4;

    private const float RotorHeight = 9.2f, RotorSpeed = 800;

    private static readonly Vector3 Seat = new(0, 2.5f, 2f);

    private static readonly AnimatorPlan Pilot = new AnimatorPlan()
        .State("wait", FigureClips.Wave, loops: true).To("fly", "isMoving", blend: .2)
        .State("fly", FigureClips.Steer, loops: true).To("wait", "!isMoving", blend: .2);

    /// <summary>Where it comes out of the sky, to the right, up and ahead.</summary>
    private static readonly Vector3 Far = new(70, 75, 90);

    public static SceneObject Build(SceneObject place)
    {
        var craft = new SceneObject(Craft, place);
        craft.SetActive(false);
        craft.Add(new ModelView { Model = "transport/helicopter.body", Use = ModelUse.Working });
        var rotor = new SceneObject("rotor", craft);
        rotor.Pose.LocalPosition = new Vector3(0, RotorHeight, 0);
        rotor.Add(new ModelView { Model = "transport/helicopter.rotor", Use = ModelUse.Working });
        rotor.Add(new RotateWithSpeed { RotationSpeed = RotorSpeed });
        var pilot = Figure.Build("people/pilot", Pilot, craft);
        (pilot.Pose.LocalPosition, pilot.Pose.LocalScale) = (Seat, new Vector3(1.05f));
        foreach (var part in pilot.GetAllBelow<ModelView>()) part.ThrowsShadow = false;
        return craft;
    }

    /// <summary>It brakes with its nose up and comes down straight, to hover over its place.</summary>
    public static Clip Come(string name) => new Clip(name, FlightTime).On(Craft).Shown().With(Ease.InOut)
        .X((0, Far.X), (2.6, 0), (FlightTime, 0)).Z((0, Far.Z), (2.6, 0), (FlightTime, 0)).Y((0, Far.Y), (2.6, 14), (FlightTime, Hover))
        .TurnY((0, 218), (2.2, 218), (3.4, 360), (FlightTime, 360)).TurnX((0, 12), (1.3, 6), (2.2, -12), (3, 0), (FlightTime, 0));

    public static Clip Wait(string name) => new Clip(name, 2.4).On(Craft).Shown().With(Ease.InOut).Y(Hover, Hover + .7, Hover).TurnZ(0, 2, 0, -2, 0);

    /// <summary>It rises, turns to where it came from, and bows to fly off.</summary>
    public static Clip Leave(string name) => new Clip(name, FlightTime).On(Craft).Shown().With(Ease.InOut)
        .X((0, 0), (1.4, 0), (FlightTime, Far.X)).Z((0, 0), (1.4, 0), (FlightTime, Far.Z)).Y((0, Hover), (1.4, 14), (FlightTime, Far.Y))
        .TurnY((0, 0), (.5, 0), (1.6, 38), (FlightTime, 38)).TurnX((0, 0), (1.2, 0), (2, 16), (FlightTime, 12));

    /// <summary>It hovers over the place until it has its load, and takes it away.</summary>
    public static Clip Fetch(string name, double rope) => new Clip(name, LoadTime + FlightTime).On(Craft).Shown().With(Ease.InOut)
        .X((0, -Far.X), (3.2, 0), (LoadTime + 1, 0), (LoadTime + FlightTime, Far.X))
        .Z((0, Far.Z), (3.2, 0), (LoadTime + 1, 0), (LoadTime + FlightTime, Far.Z))
        .Y((0, Far.Y), (3.2, rope), (LoadTime, rope), (LoadTime + FlightTime, Far.Y))
        .TurnY((0, 142), (2.6, 142), (LoadTime, 38), (LoadTime + FlightTime, 38))
        .TurnX((0, 12), (1.8, 4), (2.6, -10), (3.4, 0), (LoadTime + 1, 0), (LoadTime + 2, 14), (LoadTime + FlightTime, 10));
}
