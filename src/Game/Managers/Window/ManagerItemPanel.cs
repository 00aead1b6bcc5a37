using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A manager in a list: the card, and below it the way to the next level, or what the manager still waits for.</summary>
public sealed partial class ManagerItemPanel : Component
{
    private ManagerPanel _managerPanel = null!;
    private Button _unlockButton = null!;
    private Bar _levelProgress = null!;
    private TextLabel _parameterText = null!, _requirementText = null!;
    private Func<IManager, string?> _postAwaitedBy = null!;

    public IManager Manager { get; private set; } = null!;

    /// <summary>Where a lesson points.</summary>
    public UiRect HireButtonRect => _unlockButton.Rect;

    /// <inheritdoc cref="ManagersWindowTab.PostAwaitedBy"/>
    public void Initialize(IManager manager, Func<IManager, string?> postAwaitedBy)
    {
        Manager = manager;
        _postAwaitedBy = postAwaitedBy;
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
        if (Manager is not null) Refresh();
    }

    private void Refresh()
    {
        bool hired = Manager.Level > 0;
        string? post = _postAwaitedBy(Manager);
        bool canRise = Manager.CanUpgrade && post is null;
        var requirement = post is not null ? Phrase.Of("awaits.post.managers", Phrase.Of(post + ".name"))
            : Manager.IsUnlocked ? default : ManagerWords.RequirementOf(Manager);
        _managerPanel.Refresh();
        _unlockButton.Object.SetActive(!hired && requirement.IsEmpty);
        _unlockButton.Look.Tint = canRise ? Tint.Pink : Tint.White;
        if (canRise) _unlockButton.Say("meet.managers");
        else _unlockButton.Text = Price.Counted(ManagerWords.CardIconOf(Manager), Manager.CardsCollected, Manager.UpgradeCardCost);
        _levelProgress.Object.SetActive(hired);
        _levelProgress.Tint = canRise ? Tint.Green : Tint.Blue;
        _levelProgress.Show(Manager.CardProgress());
        _levelProgress.Label.Say(ManagerWords.CardsOf(Manager));
        _parameterText.Say(hired ? ManagerWords.SummaryOf(Manager) : default);
        _parameterText.Style = Get<Area>()!.Theme.Text(Manager is IAutomatingManager { IsAutomated: false } and not IParkManager ? "bad" : "good");
        _requirementText.Say(hired ? default : requirement);
    }
}
