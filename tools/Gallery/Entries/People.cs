/*
 * Stands figures on a floor in rows of four, all turned the same way. The state picks one of three
 * methods, which build the figures without a place or a parent; Show then sets both for each, so a
 * new group needs only a method that returns objects.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The people of the town at what they do.</summary>
internal static class People
{
    /// <summary>
    /// Gap is the distance between neighbours in a row, and rows lie 1.7 times as far apart. Facing
    /// is in degrees.
    /// </summary>
    private const float Gap = 6, Facing = 30;

    /// <summary>Everything they can do, side by side, again and again; some who act by themselves; or the investor on every occasion.</summary>
    [Entry("people", "clips", "town", "investor")]
    private static void Show(Stage stage)
    {
        var floor = new SceneObject("floor", stage.Root);
        floor.Add(new ModelView { Model = "ground/floor" });
        floor.Add(new Surroundings { Light = stage.View.Theme });
        var right = stage.Look(default, Gap * 4.6f).Pose.Right;
        // At right angles to the camera's right, along the ground: (1, 0, 0) gives (0, 0, -1).
        var near = new Vector3(right.Z, 0, -right.X);
        // The spread runs the chosen method to its end, so all figures exist before the first is
        // placed. Any other state shows the clips.
        SceneObject[] people = [.. stage.View.State switch { "town" => TownPeople(), "investor" => Investors(), _ => Clips() }];
        foreach (var (number, person) in people.Index())
        {
            // Subtracting 1.5 centres the four columns at -9, -3, 3 and 9. Number 5, for example,
            // is in column 1 of the second row: -3 to the right and 10.2 nearer.
            person.Pose.LocalPosition = right * ((number % 4 - 1.5f) * Gap) + near * (number / 4 * Gap * 1.7f);
            person.Pose.LocalAngles = new Vector3(0, Facing, 0);
            person.SetParent(stage.Root);
        }
    }

    private static IEnumerable<SceneObject> Clips()
    {
        Clip[] clips =
        [
            FigureClips.FromAir, FigureClips.ToAir, FigureClips.Stand, FigureClips.Look, FigureClips.Stretch, FigureClips.Wave, FigureClips.Walk,
            FigureClips.Carry, FigureClips.Hammer, FigureClips.Cheer,
        ];
        string[] models = ["people/worker", "people/builder", "people/visitor.1", "people/investor"];
        // The four models take turns over the ten clips, so the fifth clip is again shown by the
        // worker. Each plan has a single state that loops.
        return clips.Select((clip, number) => Figure.Build(models[number % models.Length], new AnimatorPlan().State(clip.Name, clip, loops: true)));
    }

    private static IEnumerable<SceneObject> Investors() =>
        ((string[])["", ".winter", ".valentine", ".space", ".sky", ".asia", ".water"]).Select(static look =>
        {
            var investor = new SceneObject("investor");
            investor.Add(new ModelView { Model = "people/investor" + look });
            return investor;
        });

    private static IEnumerable<SceneObject> TownPeople()
    {
        for (int i = 0; i < 4; i++)
        {
            var place = new SceneObject("passer-by");
            // Three visitors share one parent. The remainder keeps the model's number between 0
            // and 9, so the last round takes visitors 9, 0 and 1.
            for (int j = 0; j < 3; j++) Figure.Build($"people/visitor.{(i * 3 + j) % 10}", FigurePlans.Random, place);
            place.Add<RandomAnimatorClipAnimations>();
            yield return place;

            var boss = Figure.Build($"people/manager.{i}", FigurePlans.Business);
            boss.Add<BusinnesAnimations>().SetInvestor(true);
            yield return boss;

            var builder = Figure.Build("people/builder", FigurePlans.Builder);
            builder.Add<BulderAnimation>();
            yield return builder;
        }
    }
}
