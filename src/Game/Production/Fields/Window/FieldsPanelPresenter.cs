namespace Velmora.Game;

/// <summary>Fills the window of the fields, and passes on what the player asks for there.</summary>
internal sealed class FieldsPanelPresenter
{
    private readonly BerryGenerationPanelView _panel;
    private readonly BrigadesCoordinationController _farm;
    private readonly TreeCards _trees;
    private bool _isInTutorial, _isOutdated;

    public FieldsPanelPresenter(BerryGenerationPanelView panel, BrigadesCoordinationController farm, TreeCards trees)
    {
        _panel = panel;
        _farm = farm;
        _trees = trees;
        panel.Pickers.Hire.BuyButton.onClick.Add(farm.BuyPickers);
        panel.Pickers.Upgrade.BuyButton.onClick.Add(farm.UpgradePickers);
        panel.Waterers.Hire.BuyButton.onClick.Add(farm.BuyWateringMan);
        panel.Waterers.Upgrade.BuyButton.onClick.Add(farm.UpgradeWatering);
        foreach (var (id, field) in panel.Fields.Index())
        {
            field.BuyButton.onClick.Add(farm.BuyField);
            field.ChooseBushMenuButton.Clicked.Add(() => OpenTreeChoice(id));
        }
        panel.TreeChoice.Confirmed += Plant;
        panel.SetOnOpenCallBack(Show);
        // Also while it is hidden, so that its pictures and letters are ready when it opens.
        Show();
        ShowTrees();
    }

    /// <summary>The player has clicked on a field: shows its people, or what it costs.</summary>
    /// <param name="number">From 1.</param>
    public void Tap(int number) =>
        _panel.Activate(!_isInTutorial && _farm.Fields.Count < number ? BerryGenerationTabType.Fields : BerryGenerationTabType.Workers);

    /// <summary>Renews all numbers of an open window.</summary>
    public void UpdateUI()
    {
        if (_panel.Activated) Show();
    }

    /// <summary>Renews the numbers once in this frame, however many bushes change.</summary>
    public void UpdateSoon() => _isOutdated = true;

    public void Tick()
    {
        if (_isOutdated) UpdateUI();
        _isOutdated = false;
    }

    public void EnableTutorial(TutorialStep step)
    {
        if (step is not (TutorialStep.HirePickers or TutorialStep.HireWaterers)) return;
        _isInTutorial = true;
        _panel.KeepOpen(true);
        _panel.SetTutorialActive(step == TutorialStep.HirePickers ? _panel.Pickers : _panel.Waterers);
    }

    public void DisableTutorial()
    {
        if (!_isInTutorial) return;
        _isInTutorial = false;
        _panel.SetTutorialActive(null);
        _panel.KeepOpen(false);
        UpdateUI();
    }

    /// <summary>Pickers are shown with the mean of what the trees take and pay.</summary>
    private void Show()
    {
        var fields = _farm.Fields;
        var (pickers, waterers) = (_farm.PickersBrigades, _farm.WateringManBrigades);
        _panel.Show(
            _farm.IncomeOfWorkers,
            StateOf(pickers, fields.Average(field => field.ActualWorkingTime(pickers.WorkingTime)), _farm.IncomeOfPicker),
            StateOf(waterers, waterers.WorkingTime, _farm.IncomeOfWaterer),
            [.. fields.Select(StateOf)],
            _farm.NextFieldPrice);
    }

    private void ShowTrees() => _panel.ShowTrees([.. _trees.All(_farm.Fields.Count)], _trees.Help);

    private void OpenTreeChoice(int field)
    {
        ShowTrees();
        _panel.TreeChoice.Open(field, _farm.Fields[field].CurrentTreeParameters);
    }

    private void Plant(int field, TreeParametersData tree)
    {
        _farm.Fields[field].UpdateBushModels(tree);
        AutoSaver.SaveSoon();
        UpdateUI();
    }

    /// <param name="seconds">What a bush takes them.</param>
    private static BrigadeState StateOf<T>(BrigadesController<T> brigade, float seconds, double income) where T : FieldWorker => new(
        brigade.Count, BrigadesController<T>.MaxWorkers, brigade.HirePrice,
        brigade.Level, brigade.IsMaxLevel ? null : brigade.UpgradePrice, income, seconds);

    private static FieldState StateOf(BerryFieldController field) => new(
        field.CurrentTreeParameters, field.GetBushesWithBerriesCount(), field.GetGrowingBushesCount(), field.BerryBushControllers.Length,
        field.GetBushesGrowthTime());
}
