using System.Collections;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>What happens on a building site.</summary>
internal static class Buildings
{
    private const float Production = 4;

    /// <summary>Every kind of machine: it is built, makes one product and is removed, again every eight seconds.</summary>
    [Entry("machines")]
    private static void AddMachines(Stage stage)
    {
        var yard = new SceneObject("yard");
        yard.Add(new Surroundings { Light = "factory" });
        var ground = new SceneObject("ground", yard);
        ground.Add(new ModelView { Model = "ground/tiles 200x200" });
        Action<SceneObject>[] kinds = [Machines.Oven, Machines.Slicer, Machines.Temperer, Machines.Tank];
        foreach (var (i, build) in kinds.Index())
        {
            var machine = new SceneObject("machine", yard);
            machine.Pose.LocalPosition = new Vector3(i % 2 * 20 - 10, 0, i / 2 * 24 - 12);
            build(machine);
        }
        SceneObject.Copy(yard, stage.Root).Add<Round>();
        stage.Look(new Vector3(0, 8, 0), 62);
    }

    private sealed class Round : Component
    {
        protected override void OnStart() => Run(Go());

        private IEnumerator Go()
        {
            var machines = Object.GetAllBelow<FactoryAnimation>();
            while (true)
            {
                foreach (var machine in machines) machine.PlayBuild(() => machine.PlayAnimation(Production, 1));
                yield return Wait.Seconds(6);
                foreach (var machine in machines) machine.PlayRemove();
                yield return Wait.Seconds(2);
            }
        }
    }
}
