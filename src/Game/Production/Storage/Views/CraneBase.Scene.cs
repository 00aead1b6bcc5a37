using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public abstract partial class CraneBase
{
    /// <summary>The rails carry the bridge at this height; the trolley hangs below it, and the grabber below that.</summary>
    private const float Rails = 13.2f, Trolley = -.8f, Grabber = -1.4f;

    /// <summary>Where along the rails the crane counts from, so that a field's bridge rests at their end.</summary>
    private const float Origin = 3.5f;

    /// <summary>How long the model of a piston is.</summary>
    private const float PistonLength = 10f / 3;

    /// <summary>From the crane's view, in which z points up, to that of its place, and back.</summary>
    private static readonly Vector3 Lying = new(-90, 0, 0), Upright = new(90, 0, 0);

    /// <summary>
    /// Puts a crane together over a place. Its rails run along the place's z, where the crane's y counts backwards, and its bridge reaches
    /// across along x.
    /// </summary>
    public static T Build<T>(SceneObject place) where T : CraneBase, new()
    {
        new SceneObject("rails", place).Add(new ModelView { Model = "field/crane.rails" });
        var frame = new SceneObject("crane", place);
        frame.Pose.LocalPosition = new(0, Rails, Origin);
        frame.Pose.LocalAngles = Lying;
        var bridge = Piece("bridge", frame, 0);
        var trolley = Piece("trolley", bridge, Trolley);
        var grabber = Piece("grabber", trolley, Grabber);

        var piston = new SceneObject("piston", trolley);
        piston.Pose.LocalAngles = new(180, 0, 0);
        Show(piston, "field/crane.piston", ModelUse.Working).Pose.LocalScale = new(1, 1, -Grabber / PistonLength);

        const float AboveBox = 3.4f;
        var box = new SceneObject("box", grabber);
        box.Pose.LocalPosition = new(0, 0, -AboveBox);
        Show(box, "produce/box").Pose.LocalAngles = Upright;

        return frame.Add(new T
        {
            _crane = bridge.Pose, _slider = trolley.Pose, _graber = grabber.Pose, _piston = piston.Pose, _box = box,
            _audioSource = frame.Add(new CityAudioSource()), _graberErrorRateY = AboveBox,
        });
    }

    /// <summary>The same crane at rest, for a place where nothing drives it.</summary>
    public static void BuildStill(SceneObject place, float along, float across) => new Gardener(place)
        .Put("field/crane.rails", 0, 0).Put("field/crane.bridge", 0, along, up: Rails)
        .Put("field/crane.trolley", across, along, up: Rails + Trolley).Put("field/crane.grabber", across, along, up: Rails + Trolley + Grabber / 2);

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
