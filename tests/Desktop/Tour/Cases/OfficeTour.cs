/*
 * Goes through the windows of the office and then the trees. Prepare stocks the inventory with the
 * very modules, recipe and cards that Play later clicks by ID, so the two have to be changed
 * together. Furnish, Craft and LetPetIn share one open inventory window, which Play opens before
 * them and closes after them; RaiseTree works in the managers window instead.
 */
using System.Numerics;
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class OfficeTour() : TourCase(
    typeof(PlayerOfficeInventoryWindow), typeof(PlayerOfficeInventoryFilterPopup),
    typeof(PlayerOfficeModuleItemWindow), typeof(PlayerOfficeModuleUpgradeWindow),
    typeof(PlayerOfficeModuleCraftWindow), typeof(PlayerOfficePetItemPopup), typeof(PlayerOfficeTutorialWindow), typeof(TreePopup))
{
    private const string Inventory = nameof(PlayerOfficeInventoryWindow);

    protected override GameSetup Setup => new() { Tier = 4 };

    protected override Vector2 Shape => RealGame.Wide;

    protected override void Prepare(GameDriver game)
    {
        var inventory = game.Get<IPlayerOfficeInventory>();
        foreach (string id in "MayorFurniture DjWall SurvivorGarden ActorCar DjLogo EngineerCharacter EngineerCarRecipe".Split(' '))
            inventory.CollectPlayerOfficeModuleItem("tour", id, 1);

        // Collection is reached through the concrete controller, so the cast throws if the game
        // ever supplies another implementation.
        var office = ((PlayerOfficeController)inventory).Collection;
        // The first module is left unequipped. Furnish equips MayorFurniture by hand, the first ID
        // collected above.
        foreach (var module in office.Modules.Skip(1)) office.EquipItem(module);
        // Collected after the loop that equips, so these stay in the inventory as spare pieces:
        // two of one Courier module per office slot, such as CourierWall, and two of ArtistCar.
        foreach (string id in OfficeSlots.All.Select(static slot => $"Courier{slot}").Append("ArtistCar"))
            inventory.CollectPlayerOfficeModuleItem("tour", id, 2);
        // First throws when nothing matches, so this has to follow the collecting of the Courier
        // modules.
        office.EquipItem(office.Modules.First(static module => module.ID == "CourierFurniture"));
        game.Get<ITrees>().CollectCards("Rare_Tree_1", 4);
    }

    protected override void Play()
    {
        // The penguin came before the start, and has not been introduced.
        LookAt<PlayerOfficePetItemPopup>();
        Close<PlayerOfficePetItemPopup>();
        Game.Click(nameof(ActivatePlayerOfficeInventory));
        LookAt<PlayerOfficeInventoryWindow>();
        Visit<PlayerOfficeInventoryFilterPopup>($"{Inventory}/filter");
        Furnish();
        Craft();
        LetPetIn();
        Close<PlayerOfficeInventoryWindow>();

        // A lesson opens it.
        Game.Cheat(static () => ViewHolder.GetView<PlayerOfficeTutorialWindow>()!.Activate());
        LookAt<PlayerOfficeTutorialWindow>();
        Close<PlayerOfficeTutorialWindow>();

        RaiseTree();
    }

    /// <summary>
    /// Equips one module and upgrades it with CourierWall, one of the spares from Prepare. The
    /// upgrade window lies over the item's window, so it is closed first.
    /// </summary>
    private void Furnish()
    {
        Game.Click($"{Inventory}/items/MayorFurniture");
        Game.Click("PlayerOfficeModuleItemWindow/equip");
        LookAt<PlayerOfficeModuleItemWindow>();
        Game.Click("PlayerOfficeModuleItemWindow/upgrade");
        Game.Click("PlayerOfficeModuleUpgradeWindow/items/CourierWall");
        LookAt<PlayerOfficeModuleUpgradeWindow>();
        Game.Click("PlayerOfficeModuleUpgradeWindow/upgrade");
        Close<PlayerOfficeModuleUpgradeWindow>();
        Close<PlayerOfficeModuleItemWindow>();
    }

    private void Craft()
    {
        Game.Click("Craft tab");
        Game.Click($"{Inventory}/EngineerCarRecipe");
        LookAt<PlayerOfficeModuleCraftWindow>();
        Game.Click("PlayerOfficeModuleCraftWindow/craft");
        // Both the craft window and the reward's effect have to be gone before LetPetIn clicks the
        // next tab.
        Game.SeeNo(nameof(PlayerOfficeModuleCraftWindow));
        Game.SeeNo(nameof(RewardEffect));
    }

    /// <summary>
    /// Needs the inventory window open. The penguin's click is followed by a picture only, the
    /// lion's by the popup.
    /// </summary>
    private void LetPetIn()
    {
        Game.Click("Pets tab");
        Game.Click($"{Inventory}/PenguinPet");
        Game.Picture("pet");
        Game.Click($"{Inventory}/LionPet");
        LookAt<PlayerOfficePetItemPopup>();
        Close<PlayerOfficePetItemPopup>();
    }

    private void RaiseTree()
    {
        // The trees are a tab of the managers window, hence that window is opened here and closed
        // last.
        Game.Click(nameof(ActivateManagersWindowButton));
        Game.Click("Trees tab");
        Game.Click("Rare_Tree_1/PortraitCard");
        Game.Click("TreePopup/upgrade");
        Game.See("TreePopup/Level 1");
        LookAt<TreePopup>();
        Close<TreePopup>();
        Close<ManagersWindow>();
    }
}
