using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldWorkerMoving
{
    public static SceneObject BuildPicker()
    {
        var worker = Figure.Build("people/worker.orange", FigurePlans.Picker);
        var box = Hold(worker, "produce/box", new(1.9f, 0, .5f), ModelUse.Travelling);
        box.Pose.LocalScale = new(.5f);
        box.SetActive(false);
        return Build(worker, new FieldWorkerMoving { _pickerForceField = box });
    }

    public static SceneObject BuildWaterer()
    {
        var worker = Figure.Build("people/worker", FigurePlans.Waterer);
        Hold(worker.Find(Figure.Torso)!, "field/can", new(.2f, 1.9f, 1.7f), ModelUse.Working);
        var water = Hold(worker, "field/water", new(.2f, .4f, 2.6f), ModelUse.Working);
        return Build(worker, new FieldWorkerMoving { _watererWaterRenderer = water.Get<ModelView>() });
    }

    private static SceneObject Build(SceneObject worker, FieldWorkerMoving moving)
    {
        moving._navMeshAgent = worker.Add(new Walker { TopSpeed = 9 });
        (moving._animator, moving._audioSource) = (worker.Get<Animator>()!, worker.Add(new CityAudioSource()));
        worker.Add(moving);
        return worker;
    }

    private static SceneObject Hold(SceneObject by, string model, Vector3 at, ModelUse use)
    {
        var thing = new SceneObject(model, by);
        thing.Pose.LocalPosition = at;
        thing.Add(new ModelView { Model = model, Use = use, ThrowsShadow = use == ModelUse.Travelling });
        return thing;
    }
}
