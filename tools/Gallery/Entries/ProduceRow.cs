/*
 * Copies each registered produce template onto a floor, in slanting rows of five, and switches on
 * its moving animation if it has an Animator. Templates must be registered before the loop looks
 * up their paths in Resources.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Everything that is carried about, as the game lends it out: what lies still and, in front of it, what rides on a loader.</summary>
internal static class ProduceRow
{
    private const float Step = 4.6f;

    private static readonly Colour[] Slices = ["F2A93B", "59B7E8"];

    [Entry("produce")]
    private static void Show(Stage stage)
    {
        ProduceTemplates.Register();
        stage.Root.Add(new Surroundings { Light = stage.View.Theme });
        var look = stage.Look(default, Step * 6).Pose;
        new SceneObject("floor", stage.Root).Add(new ModelView { Model = "ground/floor" });
        int number = 0;
        foreach (string path in ProduceTemplates.Paths)
        {
            var produce = SceneObject.Copy(Resources.Find<SceneObject>(path)!, stage.Root);
            // Each row starts two columns further right than the one before: number 7 is in row 1
            // at column 2 + 2 = 4.
            var (row, column) = (number / 5, number % 5 + number / 5 * 2);
            produce.Pose.LocalPosition = look.Right * (column - 2) * Step + (look.Forward with { Y = 0 }) * (.5f - row) * Step * 2;
            produce.Get<Animator>()?.Set("IsMove", true);
            var model = produce.GetBelow<ModelView>()!;
            // Slices has two colours, so a ".plain" model must fall in column 3 or 4. Changing the
            // order of the paths or the columns can push the index out of range.
            if (model.Model.EndsWith(".plain", StringComparison.Ordinal)) model.OwnMaterial.SetColour("_Color", Slices[column - 3]);
            number++;
        }
    }
}
