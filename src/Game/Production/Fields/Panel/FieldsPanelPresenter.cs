/*
 * Connects the window of the fields with the farm and the tree cards. The constructor hands the
 * farm's purchase methods and its own handlers to the panel; from then on Show copies the numbers
 * of farm, workers and fields into it, and ShowTrees renews the cards. A tree is planted in steps:
 * OnChoice notes the field's current tree, a click on a card replaces it in _chosen, and Plant
 * applies it to the selected field.
 */
namespace Velmora.Game;

/// <summary>Fills the window of the fields, and passes on what the player asks for there.</summary>
internal sealed class FieldsPanelPresenter
{
    private readonly BerryGenerationPanelView _panel;
    private readonly BrigadesCoordinationController _farm;
    private readonly TreeCards _trees;
    private TreeParametersData? _chosen;
    private bool _isInTutorial, _isOutdated;

    public FieldsPanelPresenter(BerryGenerationPanelView panel, BrigadesCoordinationController farm, TreeCards trees)
    {
        _panel = panel;
        _farm = farm;
        _trees = trees;
        panel.Initialize(farm.BuyPickers, farm.BuyWateringMan, farm.BuyField, farm.UpgradePickers, farm.UpgradeWatering, Plant, OnChoice, ShowTrees);
        panel.SetOnOpenCallBack(UpdateUI);
        panel.SetOnOpenCallBack(ShowTrees);
        // The cards are asked for anew at each click, with the number of fields at that time. An
        // ID that matches no tree sets _chosen to null, and Plant then does nothing.
        panel.SetOnClickCallback(id => _chosen = trees.All(farm.Fields.Count).FirstOrDefault(card => card.Data?.TreeID == id)?.Data);
        ShowTrees();
        // Stubs are made only here, once; ShowTrees leaves out cards without data.
        foreach (var stub in trees.All(farm.Fields.Count).Where(static card => card.Data is null)) panel.CreateStub(stub);
        LocalizationController.LocalizeOnDataLoaded(Show);
    }

    /// <summary>Renews all numbers of an open window.</summary>
    public void UpdateUI()
    {
        if (_panel.Activated) Show();
    }

    /// <summary>The same once in this frame, however many bushes change.</summary>
    public void UpdateSoon() => _isOutdated = true;

    public void Tick()
    {
        if (_isOutdated) UpdateUI();
        // Cleared even if the window is closed and UpdateUI did nothing, since UpdateUI is also
        // registered for the opening. Ten calls of UpdateSoon before a Tick cost one refresh.
        _isOutdated = false;
    }

    public void EnableTutorial(TutorialStep step)
    {
        if (step is not (TutorialStep.HirePickers or TutorialStep.HireWaterers)) return;
        _isInTutorial = true;
        _panel.ForbidClose(true);
        _panel.SetTutorialActive(step == TutorialStep.HirePickers ? 1 : 2);
    }

    public void DisableTutorial()
    {
        // Without a lesson started here nothing is touched, so a ban on closing that was set
        // elsewhere stays.
        if (!_isInTutorial) return;
        _isInTutorial = false;
        _panel.SetTutorialActive(0);
        _panel.ForbidClose(false);
        UpdateUI();
    }

    private void Show()
    {
        var (fields, pickers, waterers) = (_farm.Fields, _farm.PickersBrigades, _farm.WateringManBrigades);
        _panel.ShowPickersCount(pickers.Count, 15, pickers.Level, pickers.IsMaxLevel);
        _panel.ShowWateringCount(waterers.Count, 15, waterers.Level, waterers.IsMaxLevel);
        _panel.UpdateFieldTreeNames(fields.Select(static field => field.CurrentTreeParameters));
        foreach (var field in fields)
            _panel.SetFieldInfo(field.Id, field.GetBushesWithBerriesCount(), field.BerryBushControllers.Length, field.GetGrowingBushesCount(), field.GetBushesGrowthTime());
        _panel.UpdateFieldButtonsStates(fields.Count, sellsMore: true);
        // At the highest level -1 goes in place of the upgrade price, together with the flag that
        // says so.
        _panel.SetButtonPrices(pickers.HirePrice, waterers.HirePrice, _farm.NextFieldPrice, pickers.IsMaxLevel ? -1 : pickers.UpgradePrice,
            waterers.IsMaxLevel ? -1 : waterers.UpgradePrice, pickers.IsMaxLevel, waterers.IsMaxLevel);
        _panel.CheckStickers();
        // Income counts with the best field: 100 per minute and modifiers of 1 and 1.5 give 150.
        // The working time is the mean over the fields, so there must be at least one.
        _panel.SetWorkersInfo(pickers.Count > 0 ? pickers.IncomePerMinute * fields.Max(static field => field.CurrentTreeParameters.IncomeMod) : 0,
            fields.Average(field => field.ActualWorkingTime(pickers.WorkingTime)), waterers.IncomePerMinute, pickers.Level, waterers.Level);
    }

    private void ShowTrees()
    {
        foreach (var card in _trees.All(_farm.Fields.Count).Where(static card => card.Data is not null)) _panel.RefreshBushUIView(card);
        _panel.SortTrees();
        // The examples are flattened in pairs: with two trees, parameters 0 and 1 are growth and
        // collecting time of the first, 2 and 3 those of the second.
        _panel.SetTreesSelectionTooltip(LocalizationController.Localize("global.tooltip.field", [.. _trees.Examples.SelectMany(static tree => new object[] { tree.GrowthTime, tree.CollectTime })])!);
    }

    private void OnChoice(int field)
    {
        // Starting from the tree that grows there means that confirming without a click plants the
        // same one again, not one chosen earlier for another field.
        _chosen = _farm.Fields[field].CurrentTreeParameters;
        _panel.SetFieldCurrentTree(_chosen.TreeID);
    }

    private void Plant()
    {
        if (_chosen is null) return;
        _farm.Fields[_panel.CurrentSelectedField].UpdateBushModels(_chosen);
        UpdateUI();
    }
}
