/*
 * Supplies the workshop windows with blueprints, orders and progress, made from the game's own
 * data and an invented save. Fill sets what the states share, such as stock and storage manager,
 * and then goes by state to one view of the window. Order and Progress make the records for the
 * order views. Blueprint joins the sheet data of an id with what Held says about it, and serves
 * both the plans and the fragment popup.
 */
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Blueprints and orders of the real sheets, as a player at the seventh tier might have them.</summary>
internal sealed class WorkshopSample
{
    private const int Tier = 7;

    /// <summary>
    /// The third amount, 9, is below what Progress (12) and the offers (10) need, while the first
    /// two amounts cover both, so one material falls short.
    /// </summary>
    private static readonly MaterialAmounts Stock = new(180, 26, 9);

    /// <summary>Level 0 is not opened.</summary>
    private static readonly Dictionary<string, (int Level, int[] Fragments)> Held = new()
    {
        ["BasePrint"] = (10, [1, 0, 2]),
        ["Print2"] = (3, [1, 2, 1, 4, 1, 1]),
        ["Print4"] = (0, [1, 0, 3, 0, 1, 1]),
        ["Print3"] = (0, [1, 1, 1, 1, 1, 1, 1, 1]),
    };

    private readonly WorkshopGameDataContainer _data = GameDataBase.Load<GameData>(GameDataBase.GameDataID)
        .PrepareContainer<WorkshopGameDataContainer>();

    /// <summary>
    /// A level of 0 in Held becomes Opened = false with Level raised to 1. Print4, for example, is
    /// unopened at level 1, with fragment counts 1, 0, 3, 0, 1, 1 at grid positions 0 to 5. An id
    /// that Held lacks is treated as level 0 without fragments, but it must still exist in the game
    /// data, as the lookups there have no fallback.
    /// </summary>
    public Blueprint Blueprint(string id)
    {
        var (level, fragments) = Held.GetValueOrDefault(id, (0, []));
        var saved = new WorkshopBlueprintSnapshot
        {
            ID = id,
            Opened = level > 0,
            Level = Math.Max(1, level),
            ConditionPrestige = _data.BlueprintUpgradeData[id].ConditionPrestige,
            Fragments = [.. fragments.Select((count, position) => new BlueprintFragment { Count = count, GridPosition = position })],
        };
        saved.SetPrestige(Tier);
        return new(_data.Blueprints[id], _data.BlueprintUpgradeData[id], saved);
    }

    public void Fill(WorkshopWindow window, string state)
    {
        window.ShowStock(Stock, new(240, 30, 30));
        window.StorageMangerPanel.Initialize(SampleManagers.Roster().Find(ManagerIds.WorkshopStorage)!);
        window.SetSticker(WorkshopTabType.BlueprintsTab, true);
        window.VipClubOfferBanner.SetActive(state != "waiting");
        switch (state)
        {
            // 2900 lies between the first two values in Progress, 2400 and 3600; the waiting case
            // below stands exactly on the first.
            case "running": window.ShowCurrent(Progress(secondsDone: 2900) with { IsRunning = true, OffersAdvert = true, SkipPrice = 35 }); break;
            case "waiting":
                window.ShowCurrent(Progress(secondsDone: 2400, isExpress: true) with { CanCancel = true, Deadline = new(15000, 28800) });
                break;
            case "completed": window.ShowCompleted(Order("Print2")); break;
            case "time up": window.ShowTimeUp(Order("Print4", isExpress: true)); break;
            case "plans": ShowBlueprints(window); break;
            case "team": ShowTeam(window); break;
            default: ShowOffers(window, state); break;
        }
    }

    private static void ShowTeam(WorkshopWindow window)
    {
        window.WorkshopManagersTab.CreateBlock("head.workshop.order.managers", Tint.Pink, SampleManagers.Roster().All.OfType<IWorkshopManager>());
        window.ToggleTabs(WorkshopTabType.ManagersTab);
    }

    private OrderHeadline Order(string id, bool isExpress = false) =>
        new(_data.Blueprints[id], new(4_200_000, 12, 26, 30, ParkSoft: 100, ""), isExpress);

    private CurrentOrderStatus Progress(float secondsDone, bool isExpress = false) =>
        new(Order("Print6", isExpress), [2400, 3600, 4800, 7200], secondsDone, Batch: [1], Seconds: 3100)
        {
            Need = new(160, 18, 12), Stock = Stock, TotalNeed = new(700, 80, 58), Gathered = new(240, 40, 17),
        };

    private void ShowOffers(WorkshopWindow window, string state)
    {
        // Only the first offer depends on the state: "express" makes it express and changes its
        // client from 0 to 3, "secret" locks it.
        var first = Order("Print2", isExpress: state == "express") with { IsLocked = state == "secret" };
        window.ShowOffers([Offer(first, first.IsExpress ? 3 : 0), Offer(Order("BasePrint"), 1), Offer(Order("Print5"), 2)], isNewSet: true);

        static OfferStatus Offer(OrderHeadline order, int client) =>
            new(order, client, new(180, 18, 10), Stock, Duration: 12000) { Available = new(2500, 3600), CompletionTime = 28800 };
    }

    private void ShowBlueprints(WorkshopWindow window)
    {
        // Goes through all blueprints of the game data, not just those in Held; the others come
        // out unopened, at level 1 and without fragments. Each panel is added before ShowBlueprint
        // is called for it.
        foreach (var blueprint in _data.Blueprints.Keys.Select(Blueprint))
        {
            window.AddBlueprintPanel(blueprint.ID);
            window.ShowBlueprint(new(
                blueprint, OrderManagerMods.None, OrderBonus.None, blueprint.CanUpgrade(500, 500), 9, blueprint.ID == "Print4" ? 15 : null));
        }
        window.ToggleTabs(WorkshopTabType.BlueprintsTab);
    }
}
