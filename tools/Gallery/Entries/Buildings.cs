using System.Collections;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The machines, and what happens on a building site.</summary>
internal static class Buildings
{
    private const float Production = 4, Gap = 24;

    private static readonly Func<SceneObject, int, FactoryAnimation>[] Kinds = [Machines.Oven, Machines.Slicer, Machines.Temperer, Machines.Tank];

    /// <summary>
    /// Every machine in each of its grades, one row for each kind: at rest, at work with its manager, or built and taken down again and again.
    /// </summary>
    [Entry("machines", "idle", "working", "building")]
    private static void AddMachines(Stage stage)
    {
        Lay(stage);
        stage.Look(new Vector3(0, 6, 0), 98);
        foreach (var (row, build) in Kinds.Index())
            for (int grade = 0; grade < Machines.Grades; grade++)
                Show(stage, build, grade, new Vector3((1 - grade) * Gap, 0, (row - 1.5f) * Gap));
    }

    /// <summary>One kind from near.</summary>
    [Entry("machine", "oven", "slicer", "temperer", "tank")]
    private static void AddMachine(Stage stage)
    {
        Lay(stage);
        var right = stage.Look(new Vector3(0, 7, 0), 50).Pose.Right * 17;
        var build = Kinds[Array.IndexOf(["oven", "slicer", "temperer", "tank"], stage.View.State)];
        for (int grade = 0; grade < Machines.Grades; grade++)
            Show(stage, build, grade, (grade - 1) * right).SetActiveManager(grade + 1);
    }

    private static void Lay(Stage stage)
    {
        stage.Root.Add(new Surroundings { Light = stage.View.Theme });
        stage.Root.Add(new ModelView { Model = "ground/tiles 300x300" });
    }

    private static FactoryAnimation Show(Stage stage, Func<SceneObject, int, FactoryAnimation> build, int grade, Vector3 at)
    {
        var place = new SceneObject("place", stage.Root);
        place.Pose.LocalPosition = at;
        var machine = build(place, grade);
        if (stage.View.State == "building") place.Add<Round>();
        if (stage.View.State != "working") return machine;
        machine.SetActiveManager(grade + 1);
        machine.PlayAnimation(Production, 1);
        return machine;
    }

    private sealed class Round : Component
    {
        protected override void OnStart() => Run(Go());

        private IEnumerator Go()
        {
            var machine = Object.GetBelow<FactoryAnimation>()!;
            while (true)
            {
                machine.PlayRemove(() => machine.Object.SetActive(false));
                yield return Wait.Seconds(3);
                machine.Object.SetActive(true);
                machine.PlayBuild();
                yield return Wait.Seconds(5);
            }
        }
    }
}
