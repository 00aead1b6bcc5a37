/*
 * Registers a builder for each kind of carried thing under a path in Resources. Raw goods get one
 * form, finished products two: a still one and one with an animator that jolts. Register and Paths
 * form their names with the same helpers, so the listed paths match the registered ones.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What everything that is carried about looks like.</summary>
public static class ProduceTemplates
{
    /// <summary>
    /// The child that holds the model has this name, and the Ride clip finds it by the same name.
    /// </summary>
    private const string Model = "model";

    private static readonly (string Name, string Model)[] Raw =
    [
        ("CapsulePoolVariant", "produce/capsule"),
        ("BerryBoxPoolVariant", "produce/box"),
    ];

    /// <summary>Slices are white, for the colour of each piece. All of them also come in a form that jolts on a loader.</summary>
    private static readonly (string Name, string Model, ProductType Type)[] Finished =
    [
        ("FinishedProductType1", "produce/panel", ProductType.ProductType1),
        ("FinishedProductType2", "produce/slice.plain", ProductType.ProductType2),
        ("FinishedProductType3", "produce/tempered.plain", ProductType.ProductType3),
    ];

    /// <summary>
    /// Rests in idle until IsMove is set, then repeats a high and a low bounce every half second
    /// until it is cleared.
    /// </summary>
    private static readonly AnimatorPlan Ride = new AnimatorPlan()
        .State("idle").To("move", "IsMove")
        .State("move", new Clip("move", .5).On(Model).With(Ease.InOut).Y(0, .14, 0, .07, 0), loops: true).To("idle", "!IsMove");

    /// <summary>The paths of all templates.</summary>
    public static IEnumerable<string> Paths =>
        [.. Raw.Select(static produce => PathOf(produce.Name)), .. Finished.Select(StillPath), .. Finished.Select(JoltingPath)];

    public static void Register()
    {
        foreach (var (name, model) in Raw) Resources.Add(PathOf(name), () => Build(name, model));
        foreach (var produce in Finished)
        {
            // For the first product the two paths are Produce/FinishedProductType1Pooled and
            // Produce/FinishedProductType1AnimatedPooled.
            Resources.Add(StillPath(produce), () => Build(produce));
            Resources.Add(JoltingPath(produce), () =>
            {
                // Builds an object of its own, so the animator is added to the jolting form and
                // not to the still one.
                var jolting = Build(produce);
                jolting.Add(new Animator { Plan = Ride });
                return jolting;
            });
        }
    }

    private static string StillPath((string Name, string, ProductType) produce) => PathOf($"{produce.Name}Pooled");

    private static string JoltingPath((string Name, string, ProductType) produce) => PathOf($"{produce.Name}AnimatedPooled");

    private static string PathOf(string name) => $"Produce/{name}";

    private static SceneObject Build((string Name, string Model, ProductType Type) finished)
    {
        var produce = Build(finished.Name, finished.Model);
        // Needs the model view that the simpler Build has just put below the object, so it comes
        // second.
        FinishedProductStorageItemView.Build(produce, finished.Type, produce.GetBelow<ModelView>()!);
        return produce;
    }

    private static SceneObject Build(string name, string model)
    {
        var produce = new SceneObject(name);
        new SceneObject(Model, produce).Add(new ModelView { Model = model, Use = ModelUse.Travelling });
        return produce;
    }
}
