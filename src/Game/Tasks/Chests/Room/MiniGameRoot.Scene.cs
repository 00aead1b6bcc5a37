using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

// The camera looks against x, so z runs to the right.
public sealed partial class MiniGameRoot
{
    /// <summary>Half of the visible height, in a window of the usual shape.</summary>
    private const float ViewSize = 54.5f;

    private const float UsualShape = 16 / 9f;

    /// <summary>The walls consist of so many models, side by side.</summary>
    private const int Bays = 11;

    private const float BayWidth = 36.667f;

    /// <summary>Far below the town, where no other camera looks.</summary>
    private static readonly Vector3 Place = new(0, -1000, 0);

    private void Furnish()
    {
        Pose.LocalPosition = Place;
        Object.Add(new Surroundings { Light = "chest" });

        // The walls stay between two visits, so that they are lit and drawn only once.
        var walls = new SceneObject("walls", Object);
        walls.Pose.LocalPosition = new Vector3(-23.33f, 0, 0);
        for (int bay = 0; bay < Bays; bay++)
        {
            var part = new SceneObject("bay", walls).Add(new ModelView { Model = $"stage/chestroom.{bay}" });
            part.Pose.LocalPosition = new Vector3(0, 0, (bay - Bays / 2) * BayWidth);
        }
        _room = new SceneObject("room", Object);
        _room.SetActive(false);
        Chest = Chest.Build(_room);
        AddCamera();
        _audio = new SceneObject("sounds", Object).Add(new MiniGameAudioPlayerVIew { Radius = 0 });
        Object.SetActive(true);
    }

    /// <summary>It has the chest in the upper half of its picture, above the cubes.</summary>
    private void AddCamera()
    {
        var eye = new SceneObject("camera", Object);
        eye.Pose.LocalAngles = new Vector3(14, -90, 0);
        eye.Pose.LocalPosition = new Vector3(0, -13.4f, 0) - eye.Pose.Forward * 200;
        _camera = eye.Add(new Camera { Size = ViewSize, Far = 300, Enabled = false });
        eye.Add(new MiniGameCameraView { Camera = _camera });
    }

    /// <summary>In a narrow window the room shrinks as the canvas does.</summary>
    private void FitCamera() => _camera.Size = ViewSize * MathF.Max(1, Screen.Size.Y / Screen.Size.X / UsualShape);
}
