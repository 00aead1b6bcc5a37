namespace Velmora.Game;

/// <summary>Shows what the warehouse's manager is selling, or what he lacks to begin, and how much room his next level makes.</summary>
internal sealed class ManagerOrdersPresenter(OrderBook book) : WindowPresenter
{
    [Inject] private IManagerController _managers = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IOrders _orders = null!;
    [Inject] private IManagerPointCurrency _coins = null!;

    private int _shownShare = -1, _shownSalesLeft = -1;
    private (int Places, bool IsUnlocked, int Cards, int Coins)? _shownRoom;

    private IWarehouseStorageManager Manager => book.ManagerSales.Manager;

    protected override void Connect()
    {
        Window.ManagerOrderLocked.SetButtonCallback(ShowManager);
        Window.MoreRoom.Clicked.Add(ShowManager);
        Window.ManagerOrderLocked.SetPortrait(Manager.IconID);
        Window.ManagerOrderState.SetPortrait(Manager.IconID);
        Window.AcceptedOrders.ManagerSale.SetPortrait(Manager.IconID);
        Window.AcceptedOrders.ManagerSale.SetAboutCallback(Window.ShowManagerOrders);
        Window.ManagerOrderState.SetOnAutomationToggle(isOn => Manager.IsAutomated = isOn);
    }

    protected override void Refresh()
    {
        bool knowsManagers = _tutorial.IsTutorialStepCompleted(TutorialStep.Managers);
        Window.SetManagerOrderBlockVisible(knowsManagers);
        ShowMoreRoom(knowsManagers ? Manager.NextLevelStorageModifier1 : 0);
        ShowShare((int)Math.Round(100 * Manager.Modifier));
        Window.ManagerOrderLocked.SetActiveOptimize(!Manager.CanBeAutomated);
        Window.ManagerOrderState.SetActiveOptimize(Manager.CanBeAutomated);
        if (Manager.CanBeAutomated) ShowState(Window.ManagerOrderState, book.ManagerSales);
        else ShowSalesLeft(Manager.UnlockConditionCountLeft);
    }

    /// <summary>Over the warehouse, where the player comes back to.</summary>
    private void ShowManager() => _managers.OpenManagerWindow(Manager.ID);

    private void ShowMoreRoom(int places)
    {
        var room = (places, Manager.IsUnlocked, Manager.CardsCollected, _coins.MangerPointBalance);
        if (room == _shownRoom) return;
        _shownRoom = room;
        Window.SetMoreRoom(places, Manager.IconID, WhatIsMissing());
    }

    /// <summary>The first thing that his next level lacks.</summary>
    private string WhatIsMissing()
    {
        if (!Manager.IsUnlocked) return Money.Icon("sign/lock");
        if (Manager.IsAffordable(_coins)) return "";
        var (icon, held, cost) = Manager.CanUpgrade
            ? ("currency/manager", _coins.MangerPointBalance, Manager.UpgradeCoinCost)
            : (ManagerWords.CardIconOf(Manager), Manager.CardsCollected, Manager.UpgradeCardCost);
        return Price.Counted(icon, held, cost);
    }

    /// <summary>Whoever sells by hand knows for how long.</summary>
    private void ShowSalesLeft(int count)
    {
        if (count == _shownSalesLeft) return;
        _shownSalesLeft = count;
        Window.ManagerOrderLocked.SetRequirementText(
            count > 0 ? Phrase.Of("autoorder.after.SnO", Phrase.Of(Manager.NameID), count) : Manager.AutomationRequirement);
    }

    /// <summary>His sales pay less than a customer would, so he says who gets what.</summary>
    private void ShowShare(int percent)
    {
        if (percent == _shownShare) return;
        _shownShare = percent;
        var share = Phrase.Of("autoorder.share.SnO", Phrase.Of(Manager.NameID), 100 - percent, percent);
        Window.ManagerOrderState.SetShare(share);
        Window.AcceptedOrders.ManagerSale.SetStatus(share);
    }

    private void ShowState(WaitNewManagerOrderPanel panel, ManagerOrders sales)
    {
        panel.SetAutomationEnabled(Manager.IsAutomated);
        if (sales.Running is { } order)
        {
            if (order != book.Line.Current) panel.SetInQueue();
            else if (_orders.IsHeldBack(order)) panel.SetLetsPlayerChoose();
            else panel.SetInProgress();
        }
        else if (sales.Wait.IsRunning) panel.SetTimeInSeconds(sales.Wait.SecondsLeft);
        else if (sales.LetsPlayerChoose) panel.SetLetsPlayerChoose();
        else panel.SetTurnedOn(Manager.IsAutomated);
    }
}
