/*
 * Builds the debug menu's tab for managers and acts on them directly, without the payment that
 * ManagerUpgrades asks for. The selectors share the field _selected, and the single buttons act on
 * whoever it holds when they are pressed. The "all" buttons run one action over the whole roster.
 * Adding cards goes through the inventory instead, so it also moves the collecting task on.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The managers' tab of the debug menu.</summary>
internal sealed class ManagerCheats(ManagerRoster roster, ICardInventory inventory, IAddCheatTab menu)
{
    private const string ForAll = "<i><b><color=#F8EFBA>";
    private const int Cards = 100;
    private static readonly Colour Yellow = new(255, 235, 4), Red = new(255, 0, 0);

    /// <summary>
    /// The roster must already hold a manager, since the first is taken as soon as this object is
    /// made.
    /// </summary>
    private IManager _selected = roster.All[0];

    public CheatTab Tab => new("Managers",
        Selector<IManufacturerManager>("Manufacturers"),
        Selector<IWorkshopManager>("Workshop"),
        Selector<ITransportationManager>("Transport"),
        Selector<IStorageManager>("Storage"),
        Selector<ISalesManager>("Sales"),
        Selector<IVipManager>("Vip"),
        Selector<IParkManager>("Park"),
        new ButtonCheatItem("Unlock", () => _selected.Unlock(), NiceColors.green),
        new ButtonCheatItem("Level up", () => _selected.Upgrade(force: true), Yellow),
        new ButtonCheatItem("Add 100 cards", () => inventory.CollectCards(_selected.ID, Cards), Yellow),
        new ButtonCheatItem("ClearTimer", ClearTimer, NiceColors.emerald),
        new ButtonCheatItem("Fire", () => _selected.Reset(silent: false), Red),
        OnAll("Unlock all", static manager => manager.Unlock(), NiceColors.blue),
        OnAll("Add 100 cards all", manager => inventory.CollectCards(manager.ID, Cards), NiceColors.blue),
        OnAll("Add level all", static manager => manager.Upgrade(force: true), NiceColors.blue),
        OnAll("Clear cards all", static manager => manager.ClearCards(), NiceColors.darkRed),
        OnAll("Fire all", static manager => manager.Reset(silent: false), NiceColors.darkRed));

    private SelectorCheatItem Selector<T>(string name) where T : IManager => new(
        name, [.. roster.All.OfType<T>().Select(static manager => manager.ID)], id => Select(id, name), _selected.ID);

    private void Select(string id, string selector)
    {
        // The id comes from a list made from this same roster, which does not change, so the
        // search finds a manager.
        _selected = roster.Find(id)!;
        menu.ClearSelectorsExcept(selector);
    }

    private ButtonCheatItem OnAll(string name, Action<IManager> act, Colour colour) =>
        new(ForAll + name, () => Array.ForEach(roster.All, act), colour);

    private void ClearTimer()
    {
        if (_selected is not IVipManager vip)
        {
            Journal.Log("This manager is not vip..");
        }
        else if (vip.CooldownEnd is null)
        {
            Journal.Log("This manager doesn't have timer");
        }
        else
        {
            // The cooldown is moved, not removed: with an hour left or one second left, three
            // seconds remain from now.
            vip.CooldownEnd = GameTime.Now.AddSeconds(3);
            Journal.Log("Timer cleared");
        }
    }
}
