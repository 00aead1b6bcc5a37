/*
 * Links the brigades and fields to their panel, in both directions. StartPanel hands over the
 * callbacks for purchases and tree choice, and subscribes UpdateUI to opening and to changes of
 * speed and income. UpdateUI passes only an open panel on to ShowNumbers, which pushes all figures
 * in one go. The tutorial methods lock the panel for a hiring step and release it again. Without a
 * panel, the rest of the controller still works.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the fields' panel shows, and what it asks for.</summary>
public sealed partial class BrigadesCoordinationController
{
    [Inject] private IBerryTruckController _trucks = null!;
    [Inject] private BerryGenerationPanelView? _berryGenerationView = null;

    /// <summary>
    /// The last incomes worked out by UpdatePricesUI. They stay as they were while a brigade has no
    /// workers.
    /// </summary>
    private double _pickersIncome, _wateringIncome;
    private bool _isInTutorial;

    public void EnableTutorial(TutorialStep stepName)
    {
        if (stepName == TutorialStep.HireBerryTruck) PickersBrigades.SetTutorial(false);
        // HireBerryTruck ends here too: it has only switched the pickers' tutorial mode off, and
        // the panel stays untouched.
        if (stepName is not (TutorialStep.HirePickers or TutorialStep.HireWaterers)) return;
        bool picks = stepName == TutorialStep.HirePickers;
        _isInTutorial = true;
        _berryGenerationView?.ForbidClose(true);
        _berryGenerationView?.SetTutorialActive(picks ? 1 : 2);
        if (picks) PickersBrigades.SetTutorial(true);
    }

    public void DisableTutorial(TutorialStep stepName)
    {
        // Ends whichever hiring step is running, whatever stepName says; a second call does
        // nothing.
        if (!_isInTutorial) return;
        _isInTutorial = false;
        if (_berryGenerationView is not { } panel) return;
        panel.SetTutorialActive(0);
        panel.ForbidClose(false);
        UpdatePricesUI(panel);
    }

    /// <summary>The last part of the start: gives the panel its callbacks and its first numbers.</summary>
    private void StartPanel()
    {
        if (_berryGenerationView is not { } panel) return;
        panel.Initialize(
            buyPicker: BuyPickers, buyWaterer: BuyWateringMan, buyField: BuyField, upgradePickers: UpgradePickers, upgradeWaterers: UpgradeWatering,
            confirmTree: SetTreesOnField, treeSelectionOpened: OnTreeSelectionPopupOpen, fieldsTabOpened: RefreshBushUIViews);
        panel.SetOnOpenCallBack(() => panel.SetTreesSelectionTooltip(ExplainTrees()));
        panel.SetOnOpenCallBack(UpdateUI);
        panel.SetOnClickCallback(BushUIViewSelected);
        _softCurrency.AddSoftCurrencyListener(_ => panel.CheckStickers());
        _speedMod.SetOnSpeedModChange(UpdateUI);
        _incomeMod.SetOnIncomeModChange(GameLocation.Factory, UpdateUI);
        RefreshBushUIViews();
        AddStubs(panel);
        // In an event city, opening the panel does not renew the bush views; the call above has
        // filled them once.
        if (!_cityEvents.InEventCity) panel.SetOnOpenCallBack(RefreshBushUIViews);
        // Also while it is hidden, so that its pictures and letters are ready when it opens.
        LocalizationController.LocalizeOnDataLoaded(() => ShowNumbers(panel));
    }

    private void OpenPanel(BerryGenerationTabType tab) => _berryGenerationView?.Activate(tab);

    /// <summary>Renews all numbers of an open panel. Called when it opens, for every purchase and for every bush that changes.</summary>
    private void UpdateUI()
    {
        if (_berryGenerationView is { Activated: true } panel) ShowNumbers(panel);
    }

    private void ShowNumbers(BerryGenerationPanelView panel)
    {
        // A failure is logged and goes no further, so the purchase or bush change that led here
        // carries on, but the figures after the failing call keep their old values.
        try
        {
            ShowWorkersCount(panel);
            panel.UpdateFieldTreeNames(Fields.Select(static field => field.CurrentTreeParameters));
            foreach (var field in Fields)
                panel.SetFieldInfo(field.Id, field.GetBushesWithBerriesCount(), field.BerryBushControllers.Length, field.GetGrowingBushesCount(), field.GetBushesGrowthTime());
            // Pickers go on to the next field only while the boxes of the first are fetched.
            panel.UpdateFieldButtonsStates(Fields.Count, sellsMore: _trucks.IsInCity);
            // Must come before SetWorkersInfo, which shows the incomes that this call works out.
            UpdatePricesUI(panel);
            panel.CheckStickers();
            // The working time is the mean over all fields, as each tree has its own. Average
            // throws when there is no field.
            panel.SetWorkersInfo(
                _pickersIncome, Fields.Average(field => field.ActualWorkingTime(PickersBrigades.WorkingTime)), _wateringIncome, PickersBrigades.Level, WateringManBrigades.Level);
        }
        catch (Exception failure)
        {
            Journal.Error(failure.ToString());
        }
    }

    private void UpdatePricesUI(BerryGenerationPanelView panel)
    {
        // At the highest level -1 goes in place of a price, together with the flag that says so.
        panel.SetButtonPrices(
            NextPickerPrice, NextWatererPrice, NextFieldPrice, PickersBrigades.IsMaxLevel ? -1 : PickersBrigades.UpgradePrice,
            WateringManBrigades.IsMaxLevel ? -1 : WateringManBrigades.UpgradePrice, PickersBrigades.IsMaxLevel, WateringManBrigades.IsMaxLevel);
        // The best tree of any field counts for all pickers: 60 a minute with fields of 1 and 1.5
        // gives 90.
        if (PickersBrigades.Count > 0) _pickersIncome = PickersBrigades.IncomePerMinute * Fields.Max(static field => field.CurrentTreeParameters.IncomeMod);
        if (WateringManBrigades.Count > 0) _wateringIncome = WateringManBrigades.IncomePerMinute;
    }

    private void ShowWorkersCount(BerryGenerationPanelView panel)
    {
        panel.ShowPickersCount(PickersBrigades.Count, MaxWorkers, PickersBrigades.Level, PickersBrigades.IsMaxLevel);
        panel.ShowWateringCount(WateringManBrigades.Count, MaxWorkers, WateringManBrigades.Level, WateringManBrigades.IsMaxLevel);
    }
}
