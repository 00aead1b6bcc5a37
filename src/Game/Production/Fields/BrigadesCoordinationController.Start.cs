/*
 * Sets up the fields, their buildings and the workers when a city starts. Init restores the fields
 * first, because building registration compares ids with Fields.Count and the workers are sent to
 * bushes by events of the fields. The brigades then get a way to make workers, a way to be paid
 * and their saved state, and only after that are free workers given. The panel starts last.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How the fields begin: as they were left, or with the one that everybody has.</summary>
public sealed partial class BrigadesCoordinationController
{
    /// <summary>From this tier on the first picker is a gift.</summary>
    private const int TierWithFreePicker = 2;

    public void Init()
    {
        if (_fieldsView is null) return;
        RestoreFields(_fieldsView);
        RegisterBuildings(_fieldsView);
        // Both templates are needed: if either is missing, neither brigade is initialised and no
        // free worker is given.
        if (_fieldWorkerLoader.GetPickerView() is { } picker && _fieldWorkerLoader.GetWatererView() is { } waterer)
        {
            PickersBrigades.Init(() => MakeWorker(picker), PayPicker, _pickersSnapshots.Value);
            WateringManBrigades.Init(() => MakeWorker(waterer), PayWaterer, _wateringManSnapshots.Value);
            GiveFreeWorkers();
        }
        _analytics.OnFieldPurchase(Fields.Count, sendEvent: false);
        StartPanel();
    }

    private void RestoreFields(FieldsView view)
    {
        foreach (var saved in _fieldsSnapshot.Value?.Snapshots ?? []) AddField(view, saved, _gameData.TreesData[0]);
        // With nothing saved there is still one field, so later code can read Fields[0].
        if (Fields.Count == 0) AddField(view, null, FirstFieldTree());
    }

    /// <summary>
    /// The current count becomes the field's number, so fields may only be added at the end: the
    /// first gets 0, the second 1.
    /// </summary>
    private BerryFieldController AddField(FieldsView view, FieldSnapshot? saved, TreeParametersData tree)
    {
        var field = new BerryFieldController(Fields.Count, saved, tree, _gameData, view, _effects, _task);
        field.FullBushEvent += PickersBrigades.SendToBush;
        field.NeedWateringEvent += WateringManBrigades.SendToBush;
        field.AnyBushStateChange += UpdateUI;
        Fields.Add(field);
        return field;
    }

    /// <summary>A factory that begins anew grows what it grew before.</summary>
    private TreeParametersData FirstFieldTree()
    {
        // A missing id is replaced by the first tree's and saved, so the lookup below has
        // something to find.
        if (string.IsNullOrEmpty(_firstFieldTrees.Value)) _firstFieldTrees.Save(_gameData.TreesData[0].TreeID);
        if (_gameData.FindTree(_firstFieldTrees.Value) is { } tree) return tree;

        // An unknown id is logged and reported, but the start goes on with the first tree.
        string message = $"Trees Data did not contain requested tree ID {_firstFieldTrees.Value}, how did this come to be?...";
        Log.EmptyTraceLog(message, JournalLevel.Error);
        Platform.CrashReporting.Report(message, new KeyNotFoundException(message));
        return _gameData.TreesData[0];
    }

    private void RegisterBuildings(FieldsView view)
    {
        // Fields not yet bought are registered too, marked as not owned.
        for (int i = 0; i < MaxFields; i++) RegisterField(view, i);
        _getBuilding.AddBuilding(new EmptyBuilding("Workers", true, view.Fields[0].CameraPosition, _ => OpenPanel(BerryGenerationTabType.Workers)));
    }

    private void RegisterField(FieldsView view, int id) => _getBuilding.AddBuilding(
        new EmptyBuilding(id, "Field", id < Fields.Count, view.Fields[id].CameraPosition, _ => OpenPanel(BerryGenerationTabType.Fields)));

    private SceneObject MakeWorker(SceneObject template) => SceneObject.Copy(template, _fieldsView!.WorkerBase.Object);

    private void GiveFreeWorkers()
    {
        bool isEvent = _cityEvents.InEventCity;
        // A null field save marks a fresh beginning. At tier 2 without one the picker is free;
        // with one it is not. Save writes that value, so this must be read before.
        bool isNewTier = _prestigeController.CurrentTier >= TierWithFreePicker && _fieldsSnapshot.Value is null;
        if (PickersBrigades.Count == 0 && (isEvent || isNewTier)) PickersBrigades.BuyBrigade();
        if (WateringManBrigades.Count == 0 && isEvent) WateringManBrigades.BuyBrigade();
    }

    /// <summary>
    /// The bush's tree scales the income, so the worker must still have its bush when this is
    /// called.
    /// </summary>
    private void PayPicker(FieldWorker worker, Vector3 position) =>
        Pay("picker", PickersBrigades.IncomeAfterWork * worker.CurrentBush!.CurrentTreeParameters.IncomeMod, position);

    private void PayWaterer(FieldWorker worker, Vector3 position) => Pay("watering", WateringManBrigades.IncomeAfterWork, position);

    private void Pay(string who, double amount, Vector3 position)
    {
        _softCurrency.AddSoftCurrency(who, "afterWork", amount);
        _fieldsView!.EnableMoneyEffect(amount, position);
    }
}
