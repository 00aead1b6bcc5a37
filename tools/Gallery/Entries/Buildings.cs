/*
 * Sets out the factory's machines on open ground to be looked at, in rows of all kinds or one kind
 * from near. An entry method lays the ground, aims the camera and then, for each machine, makes a
 * place, builds the machine beneath it and hands it an endless or single play. That play is an
 * enumerator which a Director on the place runs, so the object that is switched off during
 * building and removal is not the one that runs the steps.
 */
using System.Collections;
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The machines, and what happens on a building site.</summary>
internal static class Buildings
{
    /// <summary>
    /// Production is both the length given to the work animation and the time waited for it. Gap is
    /// the distance between neighbouring places in both directions.
    /// </summary>
    private const float Production = 6, Gap = 24;

    /// <summary>
    /// The order gives the rows of "machines" and must match the list of names in AddMachine, which
    /// finds a kind by its index.
    /// </summary>
    private static readonly Func<SceneObject, int, FactoryAnimation>[] Kinds = [Machines.Oven, Machines.Slicer, Machines.Temperer, Machines.Tank];

    /// <summary>
    /// Every machine in each of its grades, one row for each kind: at rest, at work with its manager, built and taken down again and again,
    /// or giving way to the next grade in the midst of its work.
    /// </summary>
    [Entry("machines", "idle", "working", "building", "improving")]
    private static void AddMachines(Stage stage)
    {
        Lay(stage);
        stage.Look(new Vector3(0, 6, 0), 98);
        // Subtracting 1.5 centres the four rows around the origin: they stand at z = -36, -12, 12
        // and 36. Grade 1 stands at x = 0, with grade 0 at 24.
        foreach (var (row, build) in Kinds.Index())
            for (int grade = 0; grade < Machines.Grades; grade++)
            {
                var machine = Add(Place(stage, new Vector3((1 - grade) * Gap, 0, (row - 1.5f) * Gap)), build, grade);
                // Add has already given the machine a manager, so a machine at rest has to lose it
                // again. For "improving", the successor is built on the same place, and the
                // remainder lets the last grade give way to grade 0.
                if (stage.View.State is "" or "idle") machine.SetActiveManager(0);
                else Direct(machine, stage.View.State switch
                {
                    "working" => Work(machine),
                    "building" => Rebuild(machine),
                    _ => Improve(machine, Add(machine.Object.Parent!, build, (grade + 1) % Machines.Grades)),
                });
            }
    }

    /// <summary>One kind from near, at work.</summary>
    [Entry("machine", "oven", "slicer", "temperer", "tank")]
    private static void AddMachine(Stage stage)
    {
        Lay(stage);
        // Steps go along the camera's own right, so the grades stand side by side in the picture
        // from whichever side it looks: grade 0 one step left, grade 1 in the middle.
        var right = stage.Look(new Vector3(0, 7, 0), 60).Pose.Right * 19;
        // The state must be one of these four names, since any other gives -1, which is no index
        // of Kinds.
        var build = Kinds[Array.IndexOf(["oven", "slicer", "temperer", "tank"], stage.View.State)];
        for (int grade = 0; grade < Machines.Grades; grade++)
        {
            var machine = Add(Place(stage, (grade - 1) * right), build, grade);
            Direct(machine, Work(machine));
        }
    }

    private static void Lay(Stage stage)
    {
        stage.Root.Add(new Surroundings { Light = stage.View.Theme });
        stage.Root.Add(new ModelView { Model = "ground/tiles 300x300" });
    }

    private static SceneObject Place(Stage stage, Vector3 at)
    {
        var place = new SceneObject("place", stage.Root);
        // Only x and z of the wanted position count: the height is replaced, so that machines
        // stand on top of the kerbed plot.
        place.Pose.LocalPosition = at with { Y = Plot.TopOfKerbed };
        return place;
    }

    private static FactoryAnimation Add(SceneObject place, Func<SceneObject, int, FactoryAnimation> build, int grade)
    {
        var machine = build(place, grade);
        machine.SetActiveManager(grade + 1);
        machine.SetColors([new("FFC03A", 0), new("38C7B8", 0), new("A478F0", 0)]);
        return machine;
    }

    /// <summary>
    /// Needs a machine that hangs directly below its place, as Add leaves it.
    /// </summary>
    private static void Direct(FactoryAnimation machine, IEnumerator play) => machine.Object.Parent!.Add(new Director(play));

    /// <summary>
    /// One round takes 7 seconds: 6 of work and one of rest.
    /// </summary>
    private static IEnumerator Work(FactoryAnimation machine)
    {
        while (true)
        {
            machine.PlayAnimation(Production, 1);
            yield return Wait.Seconds(Production + 1);
        }
    }

    private static IEnumerator Rebuild(FactoryAnimation machine)
    {
        while (true)
        {
            // The callback hides the machine when its removal ends. That must happen within the 3
            // seconds waited here, or it would hide the machine that is being built anew.
            machine.PlayRemove(() => machine.Object.SetActive(false));
            yield return Wait.Seconds(3);
            machine.Object.SetActive(true);
            machine.PlayBuild();
            yield return Wait.Seconds(5);
        }
    }

    /// <summary>
    /// Runs once. The old machine works for 6 × .25 = 1.5 seconds, then the next one is built in
    /// its place and takes up the work at the same quarter, so that progress does not jump back.
    /// </summary>
    private static IEnumerator Improve(FactoryAnimation old, FactoryAnimation next)
    {
        const float Done = .25f;
        next.Object.SetActive(false);
        old.PlayAnimation(Production, 1);
        yield return Wait.Seconds(Production * Done);
        old.PlayRemove(() => old.Object.SetActive(false));
        next.Object.SetActive(true);
        next.PlayBuild();
        next.PlayAnimationAtProgress(Production, 1, Done);
    }

    private sealed class Director(IEnumerator play) : Component
    {
        protected override void OnStart() => Run(play);
    }
}
