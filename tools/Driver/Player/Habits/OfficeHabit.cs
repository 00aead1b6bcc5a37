/*
 * Crafts one recipe if it can, then tidies the modules only if one is new. For each slot the best
 * module is equipped before it is fed, and the marks of newness are cleared at the end, so the
 * sorting is not repeated every turn.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Whenever something new has come: crafts what is possible, equips the rarest, and feeds it the others of its slot.</summary>
internal sealed class OfficeHabit : PlayerHabit
{
    [Inject] private IPlayerOfficeInventory _inventory = null!;

    public override void Act()
    {
        if (!_inventory.IsInit || !Hands.AreFree) return;

        var office = ((PlayerOfficeController)_inventory).Collection;
        if (office.Recipes.FirstOrDefault(office.CanRecipeBeCrafted) is { } recipe && new CraftChoice(office, recipe).TryCraft())
            Player.Diary.NoteFirst("craft");
        if (!office.Modules.Any(static module => module.IsNew)) return;
        Hands.Act();

        foreach (var slot in office.Modules.GroupBy(static module => module.SlotType))
        {
            // Rarity decides, then level; on a tie the module already equipped wins, which avoids
            // a needless swap.
            var best = slot.MaxBy(static module => (module.Rarity, module.Level, module.IsEquipped))!;
            if (!best.IsEquipped) office.EquipItem(best);
            Feed(office, best);
        }
        office.ResetIsNew();
        Player.Diary.NoteFirst("office");
    }

    /// <summary>Keeps what a recipe in the office takes.</summary>
    private static void Feed(OfficeCollection office, PlayerOfficeModuleItem module)
    {
        // Spares of the same slot are toggled into the choice unless a recipe lists them as a
        // reagent. With no points gathered, no upgrade is made.
        var choice = new UpgradeChoice(office, module);
        foreach (var spare in choice.Offered.Where(spare => spare.SlotType == module.SlotType))
            if (!office.Recipes.Any(recipe => recipe.RecipeData.Reagents.ContainsKey(spare.ID))) choice.Toggle(spare);
        if (choice.Points > 0) choice.Upgrade();
    }
}
