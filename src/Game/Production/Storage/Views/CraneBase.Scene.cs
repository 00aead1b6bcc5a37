using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public abstract partial class CraneBase
{
    /// <summary>The rails carry the bridge at this height; the trolley hangs below it, and the grabber below that.</summary>
    private const float Rails = 13.2f, Trolley = -.8f, Grabber = -1.4f;

    /// <summary>How long the model of a piston is.</summary>
    private const float PistonLength = 10f / 3;

    /// <summary>From the crane's view, in which z points up, to that of its place, and back.</summary>
    private static readonly Vector3 Lying = new(-90, 0, 0), Upright = new(90, 0, 0);

    /// <summary>
    /// Puts a crane together over a place. Its rails run along the place's z, where the crane's y counts backwards, and its bridge reaches
    /// across along x.
    /// </summary>
    public static T Build<T>(SceneObject place, CranePlan plan) where T : CraneBase, new()
    {
        new SceneObject("rails", place).Add(new ModelView { Model = "field/crane.rails" });
        var frame = new SceneObject("crane", place);
        frame.Pose.LocalPosition = new(0, Rails, 0);
        frame.Pose.LocalAngles = Lying;
        var bridge = Piece("bridge", frame, 0);
        bridge.Pose.LocalPosition = new(0, -plan.Rest, 0);
        var trolley = Piece("trolley", bridge, Trolley);
        var grabber = Piece("grabber", trolley, Grabber);

        var piston = new SceneObject("piston", trolley);
        piston.Pose.LocalAngles = new(180, 0, 0);
        Show(piston, "field/crane.piston", ModelUse.Working).Pose.LocalScale = new(1, 1, -Grabber / PistonLength);

        var load = new SceneObject("load", grabber);
        load.Pose.LocalPosition = new(0, 0, -plan.LoadHeight);
        Show(load, plan.Load).Pose.LocalAngles = Upright;

        var stop = new SceneObject("vehicle's stop", place);
        stop.Pose.LocalPosition = plan.Stop;
        stop.Pose.LocalAngles = new(0, plan.Heading, 0);

        var crane = new T { _crane = bridge.Pose, _slider = trolley.Pose, _graber = grabber.Pose, _piston = piston.Pose, _box = load };
        crane.Fit(plan, stop.Pose, frame.Add(new CityAudioSource()));
        return frame.Add(crane);
    }

    private void Fit(CranePlan plan, Pose stop, CityAudioSource sounds)
    {
        Transport = stop;
        _audioSource = sounds;
        _baseSpeed = plan.MoveSeconds;
        _graberErrorRateY = plan.LoadHeight;
        _rest = -plan.Rest;
    }

    private static SceneObject Piece(string name, SceneObject above, float up)
    {
        var piece = new SceneObject(name, above);
        piece.Pose.LocalPosition = new(0, 0, up);
        Show(piece, $"field/crane.{name}").Pose.LocalAngles = Upright;
        return piece;
    }

    private static SceneObject Show(SceneObject piece, string model, ModelUse use = ModelUse.Travelling)
    {
        var shown = new SceneObject("model", piece);
        shown.Add(new ModelView { Model = model, Use = use });
        return shown;
    }
}
