/*
 * Connects the blueprint shelf with the window's list and the popup. On injection it adds a panel
 * for each blueprint and hands the popup the shelf's upgrade method. UpdateBlueprintInfo then
 * grants fragments and redraws what is open, while the panels' buttons either open a blueprint
 * directly or bring up its popup.
 */
namespace Velmora.Game;

/// <summary>Shows the list of blueprints and the popup of one, and leads their buttons to the shelf.</summary>
internal sealed class BlueprintsPresenter(CompletedWorkshop workshop, WorkshopWindow window) : IInjectable
{
    [Inject] private IMedalCurrency _medals = null!;
    [Inject] private IManagerPointCurrency _managerPoints = null!;
    [Inject] private WorkshopBlueprintFragmentPopup _popup = null!;

    private BlueprintShelf Shelf => workshop.Blueprints;

    private int CompletedOrders => workshop.History.CompletedOrders.Value;

    public void OnInjection()
    {
        // Each panel's handlers keep their own blueprint, and the panels are added in the order in
        // which the shelf shows them.
        foreach (var blueprint in Shelf.InShownOrder)
            window.AddBlueprintPanel(blueprint.ID).SetButtonListeners(() => OnUpgradeButton(blueprint), () => ActivateFragmentPopup(blueprint));
        _popup.SetOnUpgradeButtonCallback(Shelf.UpgradeBlueprint);
    }

    public void UpdateBlueprintInfo()
    {
        // Comes before the check of the tab, so fragments are granted whichever tab is active, and
        // the list below already counts them.
        Shelf.GrantEarnedFragments(CompletedOrders);
        if (window.ActiveTab != WorkshopTabType.BlueprintsTab) return;
        foreach (var blueprint in Shelf.All)
            window.ShowBlueprint(new(
                blueprint, workshop.ManagerMods, workshop.Rewards.Bonus,
                Shelf.CanUpgrade(blueprint), CompletedOrders, Shelf.OrdersToEarn(blueprint)));
        // An open popup is filled again, so that balances and fragments on it keep up.
        if (_popup.Activated) Fill(Shelf.Get(_popup.CurrentBlueprintID)!);
    }

    /// <summary>Opens a blueprint whose fragments are complete; any other shows its popup.</summary>
    private void OnUpgradeButton(Blueprint blueprint)
    {
        // Only the first opening skips the popup; an opened blueprint is upgraded from there.
        if (!blueprint.IsOpened && blueprint.IsFragmentsEnoughToUpgrade) Shelf.UpgradeBlueprint(blueprint.ID);
        else ActivateFragmentPopup(blueprint);
    }

    private void ActivateFragmentPopup(Blueprint blueprint)
    {
        // Filled before it is activated, so it does not appear with the blueprint shown last.
        Fill(blueprint);
        _popup.Activate();
    }

    private void Fill(Blueprint blueprint) => _popup.Show(blueprint, workshop.Rewards.Bonus, _medals.MedalBalance, _managerPoints.MangerPointBalance);
}
