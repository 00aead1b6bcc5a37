/*
 * Adds display members to Tree, so that the tree's card and its popup word and draw the same facts
 * alike. Names are built as text keys from the tree's id and data, while amounts are formatted on
 * the spot.
 */
namespace Velmora.Game;

/// <summary>How the cards of trees name what they do, and how far they have come.</summary>
internal static class TreeWords
{
    /// <summary>
    /// Keys are the beginnings of entity names, and case counts. No key begins another, so the
    /// order of the entries does not matter; a new key should keep it that way.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, string> Icons = new Dictionary<string, string>
    {
        ["Pickers"] = "field/pickers", ["syrup"] = "sign/tank", ["Furnace"] = "production/oven",
        ["Slicing"] = "sign/slicing", ["Tempering"] = "sign/tempering",
        ["line"] = "menu/prestige", ["WorkshopOrder"] = "currency/medal",
        ["BuildMaterial1"] = "material/wood", ["BuildMaterial2"] = "material/bricks",
    };

    extension(Tree tree)
    {
        public Phrase Name => $"name.{tree.ID}";

        /// <summary>Of what it helps.</summary>
        public Phrase EntityName => $"{tree.Data.Entity.ToLowerInvariant()}.builds";

        // When no key fits, FirstOrDefault yields an empty pair whose Value is null, and the
        // fallback picture takes over.
        public string EntityIcon =>
            Icons.FirstOrDefault(icon => tree.Data.Entity.StartsWith(icon.Key, StringComparison.Ordinal)).Value ?? "reward/unknown";

        public Phrase EffectName => tree.Data.Effect switch
        {
            TreeEffectType.MedalPrestige => "mod.medals.trees",
            TreeEffectType.Material => "mod.material.trees",
            _ => "income.modifier.managers",
        };

        // Materials are added and other effects multiply, with at most two decimals: 1.5 gives
        // "×1.5" and 2 gives "×2".
        public string EffectAt(int level) => $"{(tree.Data.Effect == TreeEffectType.Material ? '+' : '×')}{tree.Data.ValueEffectAtLevel(level):0.##}";

        public void ShowCardsOn(Bar bar)
        {
            // Green means that the share of cards has reached 1; below that the bar is blue.
            bar.Tint = tree.CardShare < 1 ? Tint.Blue : Tint.Green;
            bar.Show(tree.CardShare);
            bar.Label.Say(tree.IsMaximumLevel ? "maxlevel.notion.small" : Phrase.Plain("{0}/{1}", tree.Cards, tree.CardCost));
        }
    }
}
