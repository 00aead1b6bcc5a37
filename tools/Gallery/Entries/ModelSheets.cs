using System.Numerics;
using Velmora.Art;
using Velmora.Engine;

namespace Velmora.Gallery;

/// <summary>Every model of the game, those of one feature at a time, in rows on a plain floor.</summary>
internal static class ModelSheets
{
    /// <summary>How far the models are turned, so that they show the same sides as in their town.</summary>
    private const float Yaw = -12.24f;

    private const float Gap = 2;

    [Entry("models", "production", "produce", "field", "transport", "people", "place", "home", "farm", "warehouse", "workshop", "office",
        "park", "space", "sky", "asia", "water", "reward", "dice", "chest", "stage")]
    private static void Show(Stage stage)
    {
        string feature = stage.View.State.Length > 0 ? stage.View.State : "production";
        var names = Models.Names.Where(name => name.StartsWith(feature + '/', StringComparison.Ordinal) && !name.Contains('@')).ToArray();
        stage.Root.Add(new Surroundings { Light = stage.View.Theme });
        var camera = stage.Look(default, 1);
        var look = camera.Pose;
        Vector3 right = look.Right, near = Vector3.Normalize(new Vector3(-look.Forward.X, 0, -look.Forward.Z));

        // As many rows as fill the height of the picture.
        var sizes = names.Select(name => Measure($"{name}@{stage.View.Theme}")).ToArray();
        float width = MathF.Max(sizes.Max(), MathF.Sqrt(sizes.Sum(size => size * size) * .75f)), x = 0, z = 0, row = 0;
        var places = new List<Vector2>();
        foreach (float size in sizes)
        {
            if (x + size > width) (x, z, row) = (0, z + row, 0);
            places.Add(new Vector2(x + size / 2, z + size / 2));
            (x, row) = (x + size, MathF.Max(row, size));
        }
        for (int i = 0; i < names.Length; i++)
            Put(stage, names[i], right * (places[i].X - width / 2) + near * (places[i].Y - (z + row) / 2));
        Put(stage, "ground/floor", default);
        camera.Size *= width + Gap;
    }

    private static void Put(Stage stage, string model, Vector3 at)
    {
        var thing = new SceneObject(model, stage.Root);
        var view = thing.Add(new ModelView { Model = $"{model}@{stage.View.Theme}" });
        // Parts of machines hang around their origin.
        float foot = Models.Find(view.Model)!.Vertices.Select(v => v.Position.Y).DefaultIfEmpty().Min();
        (thing.Pose.LocalPosition, thing.Pose.LocalAngles) = (at with { Y = MathF.Max(0, -foot - 1) }, new Vector3(0, Yaw, 0));
    }

    private static float Measure(string model)
    {
        var corners = Models.Find(model)!.Vertices;
        return corners.Count == 0 ? 0 : corners.Max(v => new Vector2(v.Position.X, v.Position.Z).Length()) * 2 + Gap;
    }
}
