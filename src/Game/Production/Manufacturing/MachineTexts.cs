namespace Velmora.Game;

/// <summary>How machines are called and pictured.</summary>
internal static class MachineTexts
{
    private static readonly (string Name, string Use, string Icon)[] Kinds =
    [
        ("syrup", "syrup", "production/tank"), ("furnace", "oven", "production/oven"),
        ("slicing", "slicing", "production/slicer"), ("tempering", "tempering", "production/temperer"),
    ];

    public static string IconOf(ManufacturingType type) => Kinds[(int)type].Icon;

    /// <summary>What tasks call it, too.</summary>
    public static string NameIdOf(ManufacturingType type, int id) => $"{Kinds[(int)type].Name}{id + 1}";

    public static string NameOf(ManufacturingType type, int id) => LocalizationController.Localize($"{NameIdOf(type, id)}.builds");

    /// <summary>What it is good for.</summary>
    public static string UseOf(ManufacturingType type, int id) => LocalizationController.Localize($"{Kinds[(int)type].Use}{id + 1}.desc.equip");
}
