/*
 * Prices and carries out what the player buys: fields, workers and upgrades. Each purchase lets
 * SoftCurrencyPurchase decide, and only when it agrees changes the fields or brigades and saves
 * them. The panel is renewed either way. Workers and upgrades are tested against their limit
 * before any money is asked for, while a field relies on its price of 0 being refused.
 */
namespace Velmora.Game;

/// <summary>What the player buys for the fields. Who cannot pay, or has everything already, gets nothing.</summary>
public sealed partial class BrigadesCoordinationController
{
    private const int MaxFields = 4, MaxWorkers = 15;

    /// <summary>0 when there is none left, which nobody can pay.</summary>
    public double NextFieldPrice =>
        Fields.Count < MaxFields ? _gameData.BerryFieldPriceData[Fields.Count].FieldPriceByEvent(_cityEvents.CurrentCityEvent) : 0;

    public double NextPickerPrice => NextWorkerPrice("Pickers", PickersBrigades.Count);

    public double NextWatererPrice => NextWorkerPrice("Waterers", WateringManBrigades.Count);

    public void BuyField()
    {
        if (_softCurrency.SoftCurrencyPurchase(NextFieldPrice))
        {
            // The arguments are worked out before the field joins the list, so TreeOfNewField
            // still sees the new field's own number in Fields.Count.
            var field = AddField(_fieldsView!, null, TreeOfNewField());
            // Must follow AddField: RegisterField marks a field as owned when its id is below
            // Fields.Count.
            RegisterField(_fieldsView!, field.Id);
            _task.UpdateBuildingTask($"Field{Fields.Count}");
            Save();
            _cloudSave.SaveOnCloud();
            _analytics.OnFieldPurchase(Fields.Count, sendEvent: true);
        }
        UpdateUI();
        // In event cities the cards depend on the number of fields, so this purchase may unlock
        // one.
        if (_cityEvents.InEventCity) RefreshBushUIViews();
    }

    public void BuyPickers()
    {
        if (PickersBrigades.Count < MaxWorkers && _softCurrency.SoftCurrencyPurchase(NextPickerPrice))
        {
            PickersBrigades.BuyBrigade();
            OnHired();
        }
        UpdateUI();
    }

    public void BuyWateringMan()
    {
        if (WateringManBrigades.Count < MaxWorkers && _softCurrency.SoftCurrencyPurchase(NextWatererPrice))
        {
            WateringManBrigades.BuyBrigade();
            OnHired();
            if (!_tutorial.IsTutorialStepCompleted(TutorialStep.InvestorAndAdTickets)) _investor.Arrive();
        }
        UpdateUI();
    }

    public void UpgradePickers() => Upgrade(PickersBrigades);

    public void UpgradeWatering() => Upgrade(WateringManBrigades);

    private void Upgrade<T>(BrigadesController<T> brigade) where T : FieldWorker
    {
        if (!brigade.IsMaxLevel && _softCurrency.SoftCurrencyPurchase(brigade.UpgradePrice))
        {
            brigade.Upgrade();
            SaveWorkers();
        }
        UpdateUI();
    }

    private void OnHired()
    {
        SaveWorkers();
        _task.UpdateHireWorkersTask();
    }

    /// <summary>
    /// Prices are asked for by the number of the next worker: 4 when 3 are hired. At the limit it
    /// falls back to 1, which keeps the lookup in range; the buying methods test the limit first
    /// and do not charge it.
    /// </summary>
    private double NextWorkerPrice(string worker, int hired) =>
        _gameData.WorkersPriceData[worker].GetPrice(hired < MaxWorkers ? hired + 1 : 1, _cityEvents.CurrentCityEvent);

    /// <summary>The fields of event cities begin with trees of their own.</summary>
    private TreeParametersData TreeOfNewField()
    {
        var trees = _gameData.TreesData;
        return (_cityEvents.InEventCity ? Array.Find(trees, tree => tree.EventFieldDefaults.Contains(Fields.Count)) : null) ?? trees[0];
    }
}
