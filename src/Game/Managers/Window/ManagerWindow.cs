using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One manager: what the next level brings and costs, the switch of those who automate, and the reward of those who give.</summary>
[Window]
public sealed partial class ManagerWindow : PanelBase
{
    private StageBand _stage = null!;
    private PortraitCard _card = null!;
    private Image _leftPicture = null!, _rightPicture = null!, _cardIcon = null!;
    private Sign _rarityBadge = null!, _managerPoints = null!, _upgradeSticker = null!;
    private Bar _cardProgress = null!;
    private TextLabel _header = null!, _automationText = null!, _automationHint = null!, _unlockConditionText = null!;
    private ManagerEffectRow[] _effects = null!;
    private Area _automationPanel = null!, _maxLevelText = null!;
    private Toggle _automationToggle = null!;
    private Button _upgradeButton = null!, _claimButton = null!;

    /// <summary>What the claim button says: the seconds left, 0 for a reward that is due.</summary>
    private long? _shownCooldown;

    public ManagerWindow() => ReplaceOthers = false;

    public event Action<string>? UpgradePressed;
    public event Action<VipManagerType>? ClaimPressed;

    public IManager? Manager { get; private set; }

    public Func<IManager, ManagerSheet> SheetOf { private get; set; } = static manager => new(manager, Coins: 0);

    /// <summary>Where a lesson points.</summary>
    public UiRect UpgradeButtonRect => _upgradeButton.Rect;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetOnOpenCallBack(Refresh);
        _upgradeButton.Clicked.Add(Upgrade);
        _claimButton.Clicked.Add(() => ClaimPressed?.Invoke(((IVipManager)Manager!).ManagerType));
        _automationToggle.Changed.Add(Automate);
    }

    public void Activate(IManager manager)
    {
        Manager = manager;
        if (Activated) Refresh();
        else Activate();
    }

    public void SetManagerPoints(int balance)
    {
        _managerPoints.Text = Utils.ShortBalance(balance);
        if (Activated) Refresh();
    }

    public void Refresh()
    {
        if (Manager is null) return;
        ShowCard(Manager);
        ShowDuty(Manager);
        ShowAutomation(Manager as IAutomatingManager);
        ShowUpgrade(SheetOf(Manager));
        _claimButton.Object.SetActive(Manager is IVipManager { IsGiver: true, Level: > 0 });
        _shownCooldown = null;
        ShowReward();
    }

    protected override void OnFrame() => ShowReward();

    private void Upgrade()
    {
        UpgradePressed?.Invoke(Manager!.ID);
        Refresh();
    }

    private void Automate(bool on)
    {
        if (Manager is IAutomatingManager { CanBeAutomated: true } manager) manager.IsAutomated = on;
        Refresh();
    }

    private void ShowCard(IManager manager)
    {
        var rarity = manager.CardRarity.Look();
        _stage.Backdrop = StageBand.Behind(rarity);
        _card.Show(manager, "full.lvl.managers");
        _card.Portrait.SetGrayscale(false);
        _rarityBadge.Get<Image>()!.Sprite = rarity.Sticker();
        _rarityBadge.Say($"{rarity.Name()}.rarity.managers");
        _cardIcon.Sprite = Sprites.Get(ManagerWords.CardIconOf(manager));
        _cardProgress.Tint = manager.CanUpgrade ? Tint.Green : Tint.Blue;
        _cardProgress.Show(manager.CardProgress());
        _cardProgress.Label.Say(ManagerWords.CardsOf(manager));
    }

    private void ShowDuty(IManager manager)
    {
        var duty = ManagerWords.DutyOf(manager);
        _header.Say(duty.Heading);
        _leftPicture.Sprite = _stage.Area.Theme.Sprite(duty.Left);
        _rightPicture.Sprite = _stage.Area.Theme.Sprite(duty.Right);
        _effects.ShowEach(duty.Effects, static (row, effect) => row.Show(effect));
    }

    private void ShowAutomation(IAutomatingManager? manager)
    {
        _automationPanel.Object.SetActive(manager is not null);
        if (manager is null) return;
        var (name, hint) = manager switch
        {
            ITransportationManager => ("transportation.popup2.managers", "transport.tooltip.managers"),
            IParkManager => ("auto.managers.park", "tooltip.managers.park"),
            _ => ("storage.noparam.managers", "storage.tooltip.managers"),
        };
        _automationText.Say(name);
        _automationHint.Say(manager.CanBeAutomated ? hint : manager.AutomationRequirement);
        _automationToggle.Interactable = manager.CanBeAutomated;
        _automationToggle.SetSilently(manager.IsAutomated);
    }

    private void ShowUpgrade(ManagerSheet sheet)
    {
        int level = sheet.Manager.Level;
        bool isMaxLevel = sheet.Manager.IsMaxLevel;
        _unlockConditionText.Object.SetActive(!sheet.Requirement.IsEmpty);
        _unlockConditionText.Say(sheet.Requirement);
        _maxLevelText.Object.SetActive(isMaxLevel);
        _upgradeButton.Object.SetActive(sheet.Requirement.IsEmpty && !isMaxLevel);
        _upgradeButton.Interactable = sheet.CanUpgrade;
        _upgradeButton.Look.Tint = !sheet.IsPaid ? Tint.Blue : level == 0 ? Tint.Pink : Tint.Green;
        _upgradeButton.Verb.Say(level == 0 ? "unlock.managers" : Phrase.Of("newLevel.managers", level + 1));
        _upgradeButton.Text = sheet.Cost;
        _upgradeSticker.Object.SetActive(sheet.IsPaid);
    }

    private void ShowReward()
    {
        if (Manager is not IVipManager { IsGiver: true, Level: > 0 } giver) return;
        long left = giver.IsRewardDue ? 0 : Math.Max(1, GameTime.Now.SecondsUntil(giver.CooldownEnd!.Value));
        if (left == _shownCooldown) return;
        _shownCooldown = left;
        _claimButton.Interactable = giver.IsRewardDue;
        _claimButton.Say(left == 0
            ? Phrase.Plain(Money.Of(ManagerWords.GiftOf(giver), (int)giver.CurrentReward))
            : Phrase.Time(left, TimeFormatter.TimeType.Hours));
    }
}
