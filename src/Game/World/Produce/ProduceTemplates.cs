using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What everything that is carried about looks like.</summary>
public static class ProduceTemplates
{
    private const string Model = "model";

    /// <summary>Slices are white, for the colour of each piece.</summary>
    private static readonly (string Name, string Model)[] Still =
    [
        ("CapsulePoolVariant", "produce/capsule"),
        ("BerryBoxPoolVariant", "produce/box"),
        ("FinishedProductType1Pooled", "produce/panel"),
        ("FinishedProductType2Pooled", "produce/slice.plain"),
        ("FinishedProductType3Pooled", "produce/tempered.plain"),
    ];

    private static readonly (string Name, string Model)[] Jolting =
    [
        ("FinishedProductType1AnimatedPooled", "produce/panel"),
        ("FinishedProductType2AnimatedPooled", "produce/slice.plain"),
        ("FinishedProductType3AnimatedPooled", "produce/tempered.plain"),
    ];

    private static readonly AnimatorPlan Ride = new AnimatorPlan()
        .State("idle").To("move", "IsMove")
        .State("move", new Clip("move", .5).On(Model).With(Ease.InOut).Y(0, .14, 0, .07, 0), loops: true).To("idle", "!IsMove");

    /// <summary>The paths of all templates.</summary>
    public static IEnumerable<string> Paths => Still.Concat(Jolting).Select(static produce => PathOf(produce.Name));

    public static void Register()
    {
        foreach (var (name, model) in Still) Resources.Add(PathOf(name), () => Build(name, model));
        foreach (var (name, model) in Jolting)
            Resources.Add(PathOf(name), () =>
            {
                var produce = Build(name, model);
                produce.Add(new Animator { Plan = Ride });
                return produce;
            });
    }

    private static string PathOf(string name) => $"Produce/{name}";

    private static SceneObject Build(string name, string model)
    {
        var produce = new SceneObject(name);
        new SceneObject(Model, produce).Add(new ModelView { Model = model, Use = ModelUse.Travelling });
        return produce;
    }
}
