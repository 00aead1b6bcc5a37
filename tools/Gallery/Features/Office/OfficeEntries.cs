/*
 * Shows the office, its modules and pets, and the trees, all for one invented player. Sample
 * builds a new office collection for each scene that needs one, and SampleTrees pairs the rows of
 * the tree data with fixed progress, so changes made in one scene don't reach the next. Entries
 * pick their item by using stage.View.State as an id, an enum name or a set name. Fill lets other
 * code put the same trees into a tab of its own.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The office and the trees of a player who has collected for some days.</summary>
internal static class OfficeEntries
{
    private const int Medals = 1240;

    internal static GameData Sheets => GameDataBase.Load<GameData>(GameDataBase.GameDataID);

    public static void Fill(TreesTab tab) => tab.Show(SampleTrees(), Medals);

    /// <summary>
    /// The state is parsed as a tab name, so it must match a member of the enum by letter and case,
    /// or Enum.Parse throws.
    /// </summary>
    [Entry("office", "Modules", "Craft", "Pets")]
    private static void ShowInventory(Stage stage) => OpenInventory(stage, Sample(), Enum.Parse<PlayerOfficeInventoryWindowTab>(stage.View.State));

    [Entry("office-room", "Default", "Courier", "Artist", "Engineer", "Actor", "Survivor", "Dj", "Mayor", "Astronaut")]
    private static void ShowRoom(Stage stage)
    {
        var place = new SceneObject("office", stage.Root);
        PlayerOfficeView.Build(place);
        // The state is the name of a set, and one item of it goes into each slot. A new set needs
        // only its name among the states above.
        foreach (var slot in OfficeSlots.All) place.Get<PlayerOfficeView>()!.EquipItem(stage.View.State, slot);
        stage.Look(default, 54);
    }

    [Entry("office-module", "MayorFurniture", "EngineerWall")]
    private static void ShowModule(Stage stage)
    {
        var office = Sample();
        // Opens the inventory first, with the item window named as a further type, so that the
        // lookup below finds that window.
        OpenInventory(stage, office, PlayerOfficeInventoryWindowTab.Modules);

        var window = ViewHolder.GetView<PlayerOfficeModuleItemWindow>()!;
        // Sample must own the module, or First throws. It adds both MayorFurniture and
        // EngineerWall.
        window.SetItem(office.Modules.First(module => module.ID == stage.View.State), office);
        window.Activate();
    }

    [Entry("office-filter")]
    private static void ShowFilter(Stage stage)
    {
        var listing = new InventoryListing(Sample());
        listing.ToggleFilter(PlayerOfficeInventoryFilteringType.Set, "Actor");
        stage.Open<PlayerOfficeInventoryFilterPopup>().Activate(listing);
    }

    [Entry("office-upgrade", "picked", "nothing")]
    private static void ShowUpgrade(Stage stage)
    {
        var office = Sample();
        // The spare modules are copied to an array first, because deleting from the collection
        // while walking through it would upset the enumeration.
        if (stage.View.State == "nothing")
            foreach (var spare in office.Modules.Where(office.IsSpare).ToArray()) office.Delete(spare);
        // Needs a module in the garden slot. The spares deleted for "nothing" mustn't include it,
        // and Sample equips DjGarden before this runs.
        var choice = new UpgradeChoice(office, office.EquippedIn(PlayerOfficeItemSlotType.Garden)!);
        // Picks nine at the most. After "nothing" has removed the spares there may be none to
        // pick, and the loop then does nothing.
        foreach (var module in choice.Offered.Take(9)) choice.Toggle(module);
        stage.Open<PlayerOfficeModuleUpgradeWindow>().Activate(choice);
    }

    [Entry("office-craft")]
    private static void ShowCraft(Stage stage)
    {
        var office = Sample();
        // Counts on the recipes that Sample adds, as the first one is taken without a check.
        stage.Open<PlayerOfficeModuleCraftWindow>().Activate(new CraftChoice(office, office.Recipes[0]));
    }

    [Entry("office-pet", "ParrotPet", "LionPet", "PenguinPet", "DogPet")]
    private static void ShowPet(Stage stage)
    {
        var office = Sample();
        stage.Open<PlayerOfficePetItemPopup>().Activate(office.Pets.First(pet => pet.ID == stage.View.State), office);
    }

    [Entry("office-welcome")]
    private static void ShowWelcome(Stage stage) => stage.Open<PlayerOfficeTutorialWindow>();

    /// <summary>Every module and pet, a set in each row.</summary>
    [Entry("office-cards")]
    private static void ShowCards(Stage stage)
    {
        const float Size = 164;

        var office = Sample();
        Stage.AddGround(stage.Area);
        // The grid is as wide as the number of slots, so a set fills one row as long as the data
        // lists its modules together. Pets follow after the modules and are never grey, even when
        // locked.
        var grid = stage.Area.Grid(OfficeSlots.All.Count, Size, Size, Gap.Small).At(0, 0, from: Corner.Middle);
        foreach (var cell in office.Data.ModuleData.Select(OfficeCell.Of)
            .Concat(office.Pets.Select(static pet => OfficeCell.Of(pet) with { IsGrey = false })))
            PlayerOfficeItemView.Build(grid, Size).Show(cell);
    }

    [Entry("trees", "some", "new")]
    private static void ShowTrees(Stage stage)
    {
        var window = stage.Open<ManagersWindow>();
        // For "new" each tree keeps its data row but gets a snapshot with nothing except the name,
        // so level and cards fall back to their defaults.
        window.TreesTab.Show(stage.View.State == "new"
            ? [.. SampleTrees().Select(static tree => new Tree(tree.Data, new() { Name = tree.ID }))]
            : SampleTrees(), Medals);
        ManagersEntries.Choose(window, ManagersTab.Trees);
    }

    [Entry("tree", "Rare_Tree_2", "Rare_Tree_4", "Rare_Tree_9", "Epic_Tree_1", "Epic_Tree_8")]
    private static void ShowTree(Stage stage) => stage.Open<TreePopup>().Activate(SampleTrees().First(tree => tree.ID == stage.View.State), Medals);

    private static void OpenInventory(Stage stage, OfficeCollection office, PlayerOfficeInventoryWindowTab tab)
    {
        var window = stage.Open<PlayerOfficeInventoryWindow>(typeof(PlayerOfficeModuleItemWindow));
        window.AddGetMoreButtonCallback(static () => { });
        window.CurrentTab = tab;
        window.Show(new InventoryListing(office));
    }

    /// <summary>
    /// Builds the office in an order that matters. Load comes first, then the equipped modules,
    /// then the spares. ResetIsNew follows these but precedes the last five ids, so it can't touch
    /// what they add.
    /// </summary>
    private static OfficeCollection Sample()
    {
        var office = new OfficeCollection(Sheets.PrepareContainer<PlayerOfficeDataContainer>());
        office.Load(null, null, null);
        foreach (string id in "DjGarden MayorFurniture SurvivorWall ActorCar DjCharacter".Split(' '))
        {
            office.Add(id, 1);
            // Relies on Add putting the new module at the end. The level is the count plus one, so
            // the five modules get levels 2 to 6, from DjGarden at 2 to DjCharacter at 6.
            office.Modules[^1].ForceSetLevel(office.Modules.Count + 1);
            office.EquipItem(office.Modules[^1]);
        }
        foreach (var slot in OfficeSlots.All) office.Add($"Courier{slot}", 2);
        office.Add("ArtistGarden", 3);
        office.ResetIsNew();
        foreach (string id in "EngineerWall EngineerGardenRecipe EngineerGardenRecipe MayorCarRecipe DjLogoRecipe".Split(' ')) office.Add(id, 1);
        office.EquipPet(office.Pets.First(static pet => pet.IsUnlocked));
        return office;
    }

    private static Tree[] SampleTrees()
    {
        (int Level, int Cards)[] progress = [(10, 0), (2, 12), (1, 2), (0, 1), (4, 7), (0, 0), (3, 20), (6, 11), (9, 80), (1, 1)];
        // The ten pairs are used twice and so cover 20 rows; row 10 gets level 10 and no cards
        // again, like row 0. Zip stops at the shorter side, so rows past the twentieth would be
        // left out.
        return [.. Sheets.PrepareContainer<TreesDataContainer>().TreesData.Zip([.. progress, .. progress],
            static (row, has) => new Tree(row, new() { Name = row.Name, Level = has.Level, CardsCount = has.Cards }))];
    }
}
