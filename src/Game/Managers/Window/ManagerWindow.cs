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
    private Area _automationPanel = null!, _maxLevelText = null!, _boxes = null!, _lead = null!;
    private Toggle _automationToggle = null!;
    private Button _upgradeButton = null!, _claimButton = null!, _boxesBeside = null!;
    private int _coins;

    /// <summary>What the claim button says: the seconds left, 0 for a reward that is due.</summary>
    private long? _shownCooldown;

    public ManagerWindow() => ReplaceOthers = false;

    public event Action<string>? UpgradePressed;
    public event Action<VipManagerType>? ClaimPressed;

    /// <summary>The player wants to see the boxes that hold the manager's cards.</summary>
    public event Action<IManager>? BoxesPressed;

    public IManager? Manager { get; private set; }

    /// <summary>Where it is not, a level can only be bought with all its cards and coins.</summary>
    public bool AreMissingResourcesBuyable { get; set; } = true;

    /// <summary>Tells whether a box of the shop can hold a manager's cards.</summary>
    public Func<IManager, bool> AreCardsInShop { get; set; } = static _ => true;

    /// <inheritdoc cref="ManagersWindowTab.PostAwaitedBy"/>
    public Func<IManager, string?> PostAwaitedBy { get; set; } = static _ => null;

    /// <summary>Tells whether a task that the player has now, or has already done, pays with cards of a manager.</summary>
    public Func<IManager, bool> IsPaidByTask { get; set; } = static _ => false;

    /// <summary>What the machine of a manager earns in a minute; 0 while it does not stand.</summary>
    public Func<IManufacturerManager, double> IncomeOf { get; set; } = static _ => 0;

    /// <summary>Leads to what a locked manager waits for; null while the player cannot get it.</summary>
    public Func<IManager, Action?> WayToRequirementOf { get; set; } = static _ => null;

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
        _coins = balance;
        _managerPoints.Text = Utils.ShortBalance(balance);
        if (Activated) Refresh();
    }

    public void Refresh()
    {
        if (Manager is null) return;
        ShowCard(Manager);
        ShowDuty(Manager);
        ShowAutomation(Manager as IAutomatingManager);
        ShowUpgrade(Manager);
        _claimButton.Object.SetActive(Manager is IVipManager { IsGiver: true });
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
        _effects.ShowEach([.. duty.Effects, .. GainOf(manager)], static (row, effect) => row.Show(effect));
    }

    /// <summary>A factor says little: the money that the next one makes is shown, too.</summary>
    private IEnumerable<ManagerEffect> GainOf(IManager manager) =>
        manager is IManufacturerManager { IsMaxLevel: false } machine && IncomeOf(machine) is > 0 and var income
            ? [ManagerWords.GainOf(machine, income)] : [];

    private void ShowAutomation(IAutomatingManager? manager)
    {
        _automationPanel.Object.SetActive(manager is not null);
        if (manager is null) return;
        var (name, whenOn, whenOff) = manager switch
        {
            ITransportationManager => ("transportation.popup2.managers", "transport.tooltip.managers", "transport.off.managers"),
            IParkManager => ("auto.managers.park", "tooltip.managers.park", "off.managers.park"),
            _ => ("storage.noparam.managers", "storage.tooltip.managers", "storage.off.managers"),
        };
        _automationText.Say(name);
        _automationHint.Say(!manager.CanBeAutomated ? manager.AutomationRequirement : manager.IsAutomated ? whenOn : whenOff);
        _automationToggle.Interactable = manager.CanBeAutomated;
        _automationToggle.SetSilently(manager.IsAutomated);
    }

    private void ShowUpgrade(IManager manager)
    {
        Phrase requirement = RequirementOf(manager), uselessness = UselessnessOf(manager);
        bool hasCards = manager.CardsCollected >= manager.UpgradeCardCost, hasCoins = _coins >= manager.UpgradeCoinCost;
        bool areInShop = AreCardsInShop(manager);
        Phrase whereCardsAre = !requirement.IsEmpty || manager.IsMaxLevel ? default
            : IsPaidByTask(manager) ? "task.cards.managers"
            : !areInShop && manager is IVipManager ? "require.legendary.managers"
            : !AreMissingResourcesBuyable || (manager.Level == 0 && !hasCards) ? "require.cards.managers" : default;
        // Its line stays while he has his cards: a click that spends them is not to make the window grow, and move its cross.
        var news = requirement.IsEmpty ? uselessness : requirement;
        _unlockConditionText.Object.SetActive(!news.IsEmpty || !whereCardsAre.IsEmpty);
        _unlockConditionText.Say(!news.IsEmpty ? news : hasCards ? Phrase.Plain(" ") : whereCardsAre);
        // Beside the upgrade and a gift there is no room for the way to the boxes.
        bool canRise = requirement.IsEmpty && !manager.IsMaxLevel, hasGift = manager is IVipManager { IsGiver: true };
        _boxes.Object.SetActive(areInShop && (IsAboutCards(requirement) || (canRise && hasGift)));
        _boxesBeside.Object.SetActive(areInShop && canRise && !hasGift);
        _lead.Object.SetActive(!requirement.IsEmpty && WayToRequirementOf(manager) is not null);
        _maxLevelText.Object.SetActive(manager.IsMaxLevel);
        _upgradeButton.Object.SetActive(requirement.IsEmpty && !manager.IsMaxLevel);
        bool canPay = hasCards && hasCoins;
        bool leadsToOffer = !canPay && AreMissingResourcesBuyable && (hasCards || manager.CardRarity != ManagerCardRarity.Legendary);
        _upgradeButton.Interactable = canPay || leadsToOffer;
        _upgradeButton.Look.Tint = leadsToOffer ? Tint.Blue : !uselessness.IsEmpty ? Tint.White : manager.Level == 0 ? Tint.Pink : Tint.Green;
        _upgradeButton.Verb.Say(leadsToOffer ? "buy.missing.managers"
            : manager.Level == 0 ? "unlock.managers" : Phrase.Of("newLevel.managers", manager.Level + 1));
        _upgradeSticker.Object.SetActive(canPay && uselessness.IsEmpty);
        string cards = Price.Counted(ManagerWords.CardIconOf(manager), manager.CardsCollected, manager.UpgradeCardCost);
        _upgradeButton.Text = manager.UpgradeCoinCost > 0
            ? Price.Sum(cards, Price.Of("currency/manager", _coins, manager.UpgradeCoinCost)) : cards;
    }

    /// <summary>Empty for who can be hired or raised. The cards of legends and of the park cannot be bought, so they are asked for.</summary>
    private Phrase RequirementOf(IManager manager) => manager switch
    {
        IParkManager { CanUpgrade: false } => UselessnessOf(manager) is { IsEmpty: false } reason ? reason : "require.open.park.managers",
        IVipManager { CanUpgrade: false, Level: 0 } or { IsUnlocked: false } => ManagerWords.RequirementOf(manager),
        _ => default,
    };

    /// <summary>Whoever waits for his trade post can be hired already, but nothing asks the player to do so.</summary>
    private Phrase UselessnessOf(IManager manager) =>
        PostAwaitedBy(manager) is { } post ? Phrase.Of("require.build.park.managers", Phrase.Of(post + ".name")) : default;

    private static bool IsAboutCards(Phrase requirement) => requirement.Key is "require.open.park.managers" or "require.legendary.managers";

    /// <summary>Who is yet to be hired promises his first one: the button has its place from the start.</summary>
    private void ShowReward()
    {
        if (Manager is not IVipManager { IsGiver: true } giver) return;
        bool isHired = giver.Level > 0;
        long left = giver.IsRewardDue || !isHired ? 0 : Math.Max(1, GameTime.Now.SecondsUntil(giver.CooldownEnd!.Value));
        if (left == _shownCooldown) return;
        _shownCooldown = left;
        _claimButton.Interactable = giver.IsRewardDue;
        _claimButton.Say(left == 0
            ? Phrase.Plain(Money.Of(ManagerWords.GiftOf(giver), (int)(isHired ? giver.CurrentReward : giver.NextLevelEffect1)))
            : Phrase.Time(left, TimeFormatter.TimeType.Hours));
    }
}
