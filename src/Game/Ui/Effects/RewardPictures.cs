using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The pictures of rewards, and of what is counted or collected like them, by name.</summary>
internal static class RewardPictures
{
    private static readonly IReadOnlyDictionary<string, string> Known = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase)
    {
        ["spacesoft"] = "currency/space", ["skysoft"] = "currency/sky", ["asiasoft"] = "currency/asia", ["watersoft"] = "currency/water",
        ["parksoft"] = "currency/park", ["exp"] = "sign/experience", [DailyReward.WeekPoint] = DailyRewardLooks.Point,
        [nameof(RewardVariant.ManagerCard)] = "menu/managers", [nameof(RewardVariant.OfficeModule)] = "reward/module",
        [nameof(RewardVariant.Fragment)] = "reward/fragment",
    };

    /// <summary>For whole families of things, by a part of their names; the first that fits.</summary>
    private static readonly (string Part, string Icon)[] Families =
        [("Tree", "reward/tree"), ("Recipe", "reward/recipe")];

    /// <summary>Coins are those of the city; none for what nobody has drawn.</summary>
    public static Sprite? Find(string name, Theme theme) => IconOf(name) is { } icon ? theme.Sprite(icon) : null;

    /// <summary>What the art calls the picture.</summary>
    public static string? IconOf(string name) =>
        Known.GetValueOrDefault(name) ?? (Reward.IsKnown(name) ? Reward.Parse(name).Icon : null)
        ?? BlueprintOf(name) ?? CollectibleOf(name[(name.IndexOf('#') + 1)..])
        ?? Array.Find(Families, family => name.Contains(family.Part, StringComparison.OrdinalIgnoreCase)).Icon;

    /// <summary>A fragment shows the blueprint that it is a part of.</summary>
    private static string? BlueprintOf(string name) => BlueprintLooks.All.GetValueOrDefault(BlueprintFragment.BlueprintOf(name))?.Model;

    /// <summary>Every tree, module, recipe and fountain has a picture of its own.</summary>
    private static string? CollectibleOf(string id) => id.Contains("_Tree_", StringComparison.Ordinal) ? Tree.IconOf(id)
        : OfficeWords.IsItemId(id) ? OfficeWords.IconOf(id)
        : ParkDecorations.IsId(id) ? ParkDecorations.ModelOf(id) : null;
}
