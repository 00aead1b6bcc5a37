namespace Velmora.Game;

/// <summary>How machines are called and pictured.</summary>
public static class MachineTexts
{
    private static readonly (string Use, string Icon, string Takes, string Makes, string Work)[] Kinds =
    [
        ("syrup", "production/tank", "produce/box.fine", "produce/capsule", "product0.builds"),
        ("oven", "production/oven", "produce/capsule", "produce/panel", "product1.builds"),
        ("slicing", "production/slicer", "produce/panel", "produce/slice", "product2.builds"),
        ("tempering", "production/temperer", "produce/slice", "produce/tempered", "product3.builds"),
    ];

    /// <param name="grade">From 0.</param>
    public static string IconOf(ManufacturingType type, int grade = 0) => grade == 0 ? Kinds[(int)type].Icon : $"{Kinds[(int)type].Icon}.{grade + 1}";

    /// <summary>Its id as keys and names of parts have it: "furnace2".</summary>
    public static string NameIdOf(ManufacturingType type, int id) => MachinePlan.IdOf(type, id).ToLowerInvariant();

    public static Phrase NameOf(ManufacturingType type, int id) => $"{NameIdOf(type, id)}.builds";

    /// <summary>What it is good for.</summary>
    public static Phrase UseOf(ManufacturingType type, int id) => $"{Kinds[(int)type].Use}{id + 1}.desc.equip";

    /// <summary>The pictures of what goes in and what comes out, and a few words for that.</summary>
    public static (string Takes, string Makes, Phrase Work) RecipeOf(ManufacturingType type) =>
        (Kinds[(int)type].Takes, Kinds[(int)type].Makes, Kinds[(int)type].Work);
}
