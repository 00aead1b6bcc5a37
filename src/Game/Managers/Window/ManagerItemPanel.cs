using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager in a list: the card, and below it the way to the next level, or what the manager still waits for.</summary>
public sealed partial class ManagerItemPanel : Component
{
    private ManagerPanel _managerPanel = null!;
    private Button _unlockButton = null!;
    private Bar _levelProgress = null!;
    private TextLabel _parameterText = null!, _requirementText = null!;
    private IManager _manager = null!;

    public string MangerId => _manager.ID;

    /// <summary>Where a lesson points.</summary>
    public UiRect HireButtonRect => _unlockButton.Rect;

    public void Initialize(IManager manager)
    {
        _manager = manager;
        Object.Name = manager.ID;
        _managerPanel.Initialize(manager);
        _unlockButton.Clicked.Add(() => ManagerPanel.OpenWindowOf(manager));
        manager.AddOnManagerAnyStateChangeCallback(RefreshIfShown);
        (manager as IAutomatingManager)?.AddOnAutomationStateChangeCallback(_ => RefreshIfShown());
        RefreshIfShown();
    }

    public void RefreshIfShown()
    {
        if (Object.ActiveInScene) Refresh();
    }

    protected override void OnEnable()
    {
        if (_manager is not null) Refresh();
    }

    private void Refresh()
    {
        bool hired = _manager.Level > 0;
        var requirement = _manager.IsUnlocked ? default : ManagerWords.RequirementOf(_manager);
        _managerPanel.Refresh();
        _unlockButton.Object.SetActive(!hired && requirement.IsEmpty);
        _unlockButton.Look.Tint = _manager.CanUpgrade ? Tint.Pink : Tint.White;
        if (_manager.CanUpgrade) _unlockButton.Say("meet.managers");
        else _unlockButton.Text = Price.Counted(ManagerWords.CardIconOf(_manager), _manager.CardsCollected, _manager.UpgradeCardCost);
        _levelProgress.Object.SetActive(hired);
        _levelProgress.Tint = _manager.CanUpgrade ? Tint.Green : Tint.Blue;
        _levelProgress.Show(_manager.CardProgress());
        _levelProgress.Label.Say(ManagerWords.CardsOf(_manager));
        _parameterText.Say(hired ? ManagerWords.SummaryOf(_manager) : default);
        _parameterText.Style = Get<Area>()!.Theme.Text(_manager is IAutomatingManager { IsAutomated: false } and not IParkManager ? "bad" : "good");
        _requirementText.Say(hired ? default : requirement);
    }
}
