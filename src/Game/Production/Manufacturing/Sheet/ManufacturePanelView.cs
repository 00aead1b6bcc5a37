using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The sheet of one tank or machine, below the view of it: it sells the machine, and then its levels and its speed.</summary>
[Window]
public sealed partial class ManufacturePanelView : BuildingCard
{
    private WindowFrame _frame = null!;
    private Image _buildingIcon = null!, _coin = null!, _takesIcon = null!, _makesIcon = null!, _stepIcon = null!;
    private TextLabel _incomeText = null!, _descriptionText = null!, _holdupText = null!;
    private Area _recipe = null!;
    private Button _holdupButton = null!;
    private TimerTag _productionSpeed = null!;

    private Area _buyBuildingPlate = null!;
    private Image _offerTakesIcon = null!, _offerIcon = null!, _offerMakesIcon = null!;
    private TextLabel _buyPlateDescriptionText = null!;

    private Area _mainBuildingPlate = null!, _modsPanel = null!, _modsHint = null!;
    private UpgradeCard _levelCard = null!, _speedCard = null!;
    private ManagerSlot _mainManagerPanel = null!, _vipManagerPanel = null!;
    private TextLabel _modsSum = null!;
    private ModsSummaryView _modsSummary = null!;

    public override bool KeepsMoneyInSight => true;

    /// <summary>What it shows; null before the first time.</summary>
    public MachineSheet? Sheet { get; private set; }

    public SoftMoneyButton BuyButton { get; private set; } = null!;

    public AutoTapSoftMoneyButton UpgradeButton => _levelCard.Button;

    public AutoTapSoftMoneyButton UpgradeOptimizationButton => _speedCard.Button;

    public Button ModsButton { get; private set; } = null!;

    /// <summary>The player wants to help the step for which the machine waits.</summary>
    public Listeners<Holdup> HoldupVisited { get; } = new();

    /// <summary>Hears the id of a manager.</summary>
    public Listeners<string> ManagerClicked { get; } = new();

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _holdupButton.Clicked.Add(() => HoldupVisited.Raise(Sheet!.Figures!.Holdup!.Value));
        _mainManagerPanel.Cell.Clicked.Add(ManagerClicked.Raise);
        _vipManagerPanel.Cell.Clicked.Add(ManagerClicked.Raise);
    }

    public void Show(MachineSheet sheet)
    {
        var before = Sheet;
        Sheet = sheet;
        var name = MachineTexts.NameOf(sheet.Type, sheet.Id);
        _frame.Title.Say(name);
        ShowStage(sheet);
        _buyBuildingPlate.Object.SetActive(sheet.Figures is null);
        _mainBuildingPlate.Object.SetActive(sheet.Figures is not null);
        ShowLesson(sheet);
        if (sheet.Figures is not { } figures)
        {
            ShowOffer(sheet);
            return;
        }

        ShowUpgrades(figures, name);
        _mainManagerPanel.Show(sheet.Manager);
        _vipManagerPanel.Show(sheet.VipManager);
        ShowMods(figures.Mods, sheet.InEventCity);
        if (Activated && before is { Figures: { } earlier } && (before.Type, before.Id) == (sheet.Type, sheet.Id)) Celebrate(earlier, figures);
    }

    private void ShowStage(MachineSheet sheet)
    {
        var figures = sheet.Figures;
        // The machines of event cities have one look only.
        ShowIcon(_buildingIcon, MachineTexts.IconOf(sheet.Type, sheet.InEventCity ? 0 : figures?.Grade ?? 0));
        ShowIcon(_coin, Money.CoinOf(SoftMoneyButton.CityEvent));
        _incomeText.Text = figures is null ? Multiplier.None : Utils.ShortString(figures.IncomePerMinute);
        _productionSpeed.Show(Phrase.Plain("{0}{1}", figures is null ? Multiplier.None : Utils.ShortString(figures.Seconds), Phrase.Of("seconds")));
        ShowWork(sheet.Type, figures?.Holdup);
    }

    /// <summary>What it makes of what; or the step for which it waits.</summary>
    private void ShowWork(ManufacturingType type, Holdup? holdup)
    {
        var (takes, makes, work) = MachineTexts.RecipeOf(type);
        ShowIcon(_takesIcon, takes);
        ShowIcon(_makesIcon, makes);
        _descriptionText.Say(work);
        _recipe.Object.SetActive(holdup is null);
        _holdupButton.Object.SetActive(holdup is not null);
        if (holdup is not { } wait) return;

        ShowIcon(_stepIcon, wait.Step.Icon);
        _holdupText.Say(wait.News);
    }

    private void ShowOffer(MachineSheet sheet)
    {
        _offerTakesIcon.Sprite = _takesIcon.Sprite;
        _offerIcon.Sprite = _buildingIcon.Sprite;
        _offerMakesIcon.Sprite = _makesIcon.Sprite;
        _buyPlateDescriptionText.Say(MachineTexts.UseOf(sheet.Type, sheet.Id));
        BuyButton.SetPrice(sheet.Price);
    }

    private void ShowUpgrades(MachineFigures figures, Phrase name)
    {
        string bonus = figures.Bonus > 1 ? Multiplier.Always(figures.Bonus) : "";
        _levelCard.Show(figures.Level, Phrase.Of("head.upgrade1.description.builds", name), "upgrade1.description.builds",
            new Prize("", "", Rarity.Excellent), bonus);
        // The machines of event cities have no other look to reach.
        var speed = Sheet!.InEventCity ? figures.Optimization with { Goal = 0 } : figures.Optimization;
        _speedCard.Show(speed, Phrase.Of("head.upgrade2.description.builds", name), "upgrade2.description.builds", new Prize("sign/star", ""));
        (UpgradeButton.MacroLevel, UpgradeOptimizationButton.MacroLevel) = (figures.Level.Goal, speed.Goal);
    }

    /// <summary>No post, office or tree reaches into an event city: there is nothing to explain.</summary>
    private void ShowMods(ModsSummary mods, bool inEventCity)
    {
        var tint = mods.Overall > 1 && !inEventCity ? Tint.Violet : Tint.Blue;
        _modsPanel.Get<Image>()!.Sprite = _modsPanel.Theme.Sprite($"banner/{tint.Name()}.small");
        _modsSummary.Tint = tint;
        _modsSummary.Show(mods);
        _modsSum.Text = Multiplier.Total(mods.Overall);
        _modsSum.Style = _modsPanel.Theme.Text($"stage/{tint.Name()}");
        _modsSum.Colour = _modsSum.Style.Colour.WithAlpha(mods.Overall > 1 ? 1 : ModsSummaryView.PaleAlpha);
        ModsButton.Interactable = !inEventCity;
        _modsHint.Object.SetActive(!inEventCity);
    }

    private void ShowLesson(MachineSheet sheet)
    {
        var upgrades = sheet.IsInLesson ? BaseMoneyButton.ForcedState.Disabled : BaseMoneyButton.ForcedState.No;
        UpgradeButton.ForceState(upgrades);
        UpgradeButton.IsAutoTapable = UpgradeOptimizationButton.IsAutoTapable = !sheet.IsInLesson;
        UpgradeOptimizationButton.ForceState(upgrades);
        BuyButton.ForceState(sheet is { IsInLesson: true, Id: 0 } ? BaseMoneyButton.ForcedState.Enabled : upgrades);
    }

    private void Celebrate(MachineFigures before, MachineFigures now)
    {
        bool isGoalReached = now.Level.From > before.Level.From;
        if (now.Level.Level > before.Level.Level) _levelCard.Celebrate(isGoalReached);
        if (now.Optimization.Level > before.Optimization.Level) _speedCard.Celebrate(now.Grade > before.Grade);
        if (now.IncomePerMinute > before.IncomePerMinute) Pulse.Play(_incomeText, isGoalReached ? Pulse.Goal : Pulse.Step);
        if (isGoalReached || now.Grade > before.Grade) Pulse.Play(_buildingIcon, Pulse.Goal);
    }

    private void ShowIcon(Image image, string icon) => image.Sprite = _frame.Content.Theme.Sprite(icon);
}
