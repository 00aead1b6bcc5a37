/*
 * Prints two views of the helpers in the automatic player's game. WriteFactors works out how much
 * they multiply the income of the machines as a whole, from the modifiers of each machine.
 * WriteHoldings lists what the player owns of them: levels, currencies, office modules and pets.
 * Both only read the game and print.
 */
using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>Prints what managers, trade posts, trees and the office add to the automatic player's machines, and how far each has come.</summary>
internal static class HelpersReport
{
    public static void Write(AutoPlayer player)
    {
        WriteFactors(player.Game);
        WriteHoldings(player.Game);
    }

    /// <summary>Each is what the machines earn, against what they would earn without it.</summary>
    private static void WriteFactors(GameDriver game)
    {
        (double Income, ModsSummary Mods)[] machines = [.. game.All<IPurchaseManufacturer>()
            .SelectMany(static kind => Enumerable.Range(0, MachinePlan.Lines).Select(kind.Manufacturer)).OfType<IProductManufacturer>()
            .Select(static machine => ((double)machine.IncomePerMinute, ModsSummary.Of(machine)))];

        Console.WriteLine($"  all helpers {Factor(static mods => mods.Overall)}: managers {Factor(static mods => mods.Managers)}, "
            + $"trade posts {Factor(static mods => mods.TradePosts)}, trees {Factor(static mods => mods.Trees)}, "
            + $"office {Factor(static mods => mods.Office)}");

        // Divides the total income by what it would be without the helper, so that machines count
        // by their earnings. Incomes of 100 at x2 and 300 at x3 would be 50 and 100 without it:
        // 400 / 150 gives x2.67, not the plain mean of 2.5.
        string Factor(Func<ModsSummary, double> of) =>
            $"x{machines.Sum(static one => one.Income) / machines.Sum(one => one.Income / of(one.Mods)):0.00}";
    }

    private static void WriteHoldings(GameDriver game)
    {
        var posts = BlueprintLooks.All.Keys.Select(id => game.Get<IParkCityTradePosts>().GetTradePostCard(id)!.Post).ToArray();
        var office = ((PlayerOfficeController)game.Get<IPlayerOfficeInventory>()).Collection;
        // OfType also drops the slots that have nothing equipped, so the list may be shorter than
        // the number of slots.
        var modules = OfficeSlots.All.Select(office.EquippedIn).OfType<PlayerOfficeModuleItem>()
            .Select(static module => $"{module.Rarity} {module.Level}");
        // A post without a manager leaves an empty place between the slashes, as in "3//5", so
        // that managers still line up with their posts.
        Console.WriteLine($"  {game.Get<IWorkshop>().GetCompletedOrders} workshop orders, {game.Purse.Medals} medals, "
            + $"{game.Get<IParkSoftCurrency>().ParkSoftBalance:0} credits; "
            + $"posts {string.Join('/', posts.Select(static post => post.Level))}, "
            + $"their managers {string.Join('/', posts.Select(static post => post.Manager?.Level))}");
        // Managers at level 0 are left out, so the number of levels printed is also the number of
        // managers above that level.
        var managers = ((ManagersController)game.Get<IManagerController>()).All.Where(static manager => manager.Level > 0);
        Console.WriteLine($"  managers {string.Join('/', managers.Select(static manager => manager.Level).OrderDescending())}; "
            + $"{game.Purse.ManagerCoins} coins, {game.Purse.Crystals} crystals");
        Console.WriteLine($"  trees {string.Join('/', ((TreeController)game.Get<ITrees>()).All.Select(static tree => tree.Level))}; "
            + $"office {string.Join(", ", modules)}; {office.Pets.Count(static pet => pet.IsUnlocked)} pets");
    }
}
