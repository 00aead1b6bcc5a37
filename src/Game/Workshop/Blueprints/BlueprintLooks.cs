namespace Velmora.Game;

/// <summary>What a blueprint looks like.</summary>
/// <param name="Model">Also the name of its picture.</param>
/// <param name="LocKey">The key of its name.</param>
/// <param name="Ground">The colour behind its picture.</param>
public sealed record BlueprintInfoItem(string Model, string LocKey, Tint Ground);

/// <summary>The pictures and names of all blueprints.</summary>
public static class BlueprintLooks
{
    /// <summary>Stands for a blueprint that is still a secret, or that has no picture of its own.</summary>
    public static readonly BlueprintInfoItem Locked = new("reward/blueprint", "name.print.unknown", Tint.Grey);

    public static IReadOnlyDictionary<string, BlueprintInfoItem> All { get; } = new (string Id, string Model, Tint Ground)[]
    {
        ("BasePrint", "park/snack_bar", Tint.Blue),
        ("Print2", "park/ice_cream_bar", Tint.Pink),
        ("Print3", "park/juice_bar", Tint.Green),
        ("Print4", "park/donut_shop", Tint.Violet),
        ("Print5", "park/toy_shop", Tint.Teal),
        ("Print6", "park/carousel", Tint.Blue),
    }.ToDictionary(static print => print.Id,
        static print => new BlueprintInfoItem(print.Model, print.Id + ".name", print.Ground), StringComparer.OrdinalIgnoreCase);

    public static BlueprintInfoItem Of(string id) => All.GetValueOrDefault(id, Locked);
}
