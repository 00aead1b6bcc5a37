/*
 * Stages the opening of a loot box with chosen cards, and lays out the box models in a grid.
 * ShowOpening builds the box and the panel, joins them through events, and activates the panel
 * with cards picked by state. From there it either jumps to the overview after the stages or lets
 * box and panel drive each other card by card. Fragments and OfOffice hand their game tables over
 * before they make cards.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The opening of a box, and all boxes side by side.</summary>
internal static class LootboxEntries
{
    /// <summary>
    /// Order matters, because the states take slices: "only" is the crystals at index 1, "overview"
    /// the first three, and "card" the first seven.
    /// </summary>
    private static readonly LootLook[] Loot =
    [
        new("currency/soft", Rarity.Common, "coins.lootboxes", "1.2m"),
        new("currency/hard", Rarity.Rare, "crystals.lootboxes", "40"),
        Manager("syrup1.Manager", Rarity.Epic), Manager("Furnace1.Manager", Rarity.Rare), Manager("hard.manager", Rarity.Legendary),
        new("currency/manager", Rarity.Rare, "managercoins.lootboxes", "25"),
        Manager("Slicing1.Manager", Rarity.Rare), Manager("Storage.Manager", Rarity.Rare), Manager("Time.Manager", Rarity.Epic),
    ];

    private static LootLook Tree => LootLook.Of(Reward.Parse("treeCard#Epic_Tree_5"), 3);

    [Entry("lootbox",
        "card", "only", "manager", "module", "mythic", "tree", "fragment", "opening", "overview", "four", "pages", "fragments", "office")]
    private static void ShowOpening(Stage stage)
    {
        string state = stage.View.State;
        var root = LootboxView.Build();
        root.SetParent(stage.Root);
        var box = root.Get<LootboxView>()!;
        ViewHolder.GetView<LootboxCameraView>()!.Camera.Enabled = true;
        var panel = stage.Area.AddWindow<LootboxOpenAnimationView>();
        panel.Initialize();
        panel.OnShowEnded.Add(box.ScaleDown);
        panel.OnSkipStage.Add(box.ShakeAgain);
        box.Activate("PremiumLootbox");
        // "office" and "module" get the same cards and part ways below, where "office" skips to
        // the overview. "mythic" reverses them so the last module comes first, and "four" needs at
        // least four.
        if (state is "office" or "module") panel.Activate("ModuleBigLootbox.name", OfOffice());
        else if (state == "mythic") panel.Activate("ModuleBigLootbox.name", [.. OfOffice().Reverse()]);
        else if (state == "four") panel.Activate("ModuleBigLootbox.name", OfOffice()[^4..]);
        else if (state == "only") panel.Activate("PMLootbox.name", Loot[1..2]);
        else if (state == "manager") panel.Activate("PremiumLootboxSky.name", Loot[1..]);
        else if (state == "tree") panel.Activate("PremiumLootbox.name", [Loot[0], Tree, .. Loot]);
        else if (state is "fragment" or "fragments") panel.Activate("RecipeLootbox.name", Fragments());
        else panel.Activate("PremiumLootbox.name", state == "pages" ? [.. Loot, .. Loot[1..]] : Loot[..(state == "overview" ? 3 : 7)]);
        // These states return before the card-by-card events are attached.
        if (state is "overview" or "four" or "pages" or "fragments" or "office")
        {
            panel.ShowAfterStages();
            return;
        }
        // This closes a loop: a shake shows a reward, and a card that was seen shakes the box
        // again. "opening" waits for the first shake; other states show their first card at once.
        box.OnShake.Add(panel.ShowReward);
        panel.OnCardSeen.Add(box.ShakeAgain);
        if (state != "opening") panel.ShowReward();
    }

    [Entry("lootboxes")]
    private static void ShowAll(Stage stage)
    {
        Stage.AddGround(stage.Area);
        var grid = stage.Area.Grid(4, 240, 240).At(0, 0, from: Corner.Middle);
        // Different box types can share a model, so repeats are dropped.
        foreach (string model in Enum.GetNames<LootboxesType>().Select(LootboxView.ModelOf).Distinct()) grid.Icon(model, 240);
    }

    /// <summary>Of a blueprint with six parts and of one with nine.</summary>
    private static LootLook[] Fragments()
    {
        // Set before the fragment rewards are parsed and turned into cards.
        FragmentPart.SetBlueprints(OfficeEntries.Sheets.PrepareContainer<WorkshopGameDataContainer>().BlueprintUpgradeData);
        // Amounts fall with the place, from 7 to 3.
        return [.. ((string[])["Print2_F_4", "Print4_F_0", "Print4_F_8", "Print2_F_1", "Print2_F_5"])
            .Select(static (id, place) => LootLook.Of(Reward.Parse("fragment#" + id), 7 - place))];
    }

    private static LootLook[] OfOffice()
    {
        var modules = OfficeEntries.Sheets.PrepareContainer<PlayerOfficeDataContainer>().ModuleData;
        RewardEffect.SetOfficeModules(modules);
        // Takes two modules from each six, starting one further in each set and wrapping after
        // three: positions 0 and 1, then 1 and 2, then 2 and 3, then 0 and 1 again.
        return [.. modules.Chunk(6).SelectMany(static (set, place) => set.Skip(place % 3).Take(2))
            .Select(static module => LootLook.Of(Reward.Parse("officeModule#" + module.ItemID), 1))];
    }

    /// <summary>
    /// The rarity becomes part of a text key, so Epic gives "epic.rarity.managers". The .6 matches
    /// 12/20, and both need to change together.
    /// </summary>
    private static LootLook Manager(string id, Rarity rarity) => new(ManagerIds.FaceOf(id), rarity, ManagerIds.NameKeyOf(id), "3")
    {
        Sort = $"{rarity.ToString().ToLowerInvariant()}.rarity.managers", Level = Phrase.Of("lvl.managers", 3), Cards = (.6f, Phrase.Plain("12/20")),
    };
}
