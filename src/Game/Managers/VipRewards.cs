/*
 * Claims the timed rewards of the legendary givers and lights the effect over a giver whose reward
 * is due. FindEffects links givers to their figures, ShowWhatIsDue then switches the effects at
 * each tick, and TryClaim pays, starts the next cooldown and saves. Claims do not need the
 * figures: without a location, rewards are still paid.
 */
namespace Velmora.Game;

/// <summary>Pays what the legendary givers have to give, and shows over their heads when they have something.</summary>
internal sealed class VipRewards(ManagerRoster roster)
{
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IWorkshopManagers _workshopManagers = null!;
    [Inject] private ISalesManagers _salesManagers = null!;
    [Inject] private IManagersSaveOnUnlocked _saver = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IPlayerOfficeInventory _playerOffice = null!;
    [Inject] private RewardEffectContainer? _rewardEffect = null;

    private readonly Dictionary<IVipManager, ManagerModelEffect> _effects = [];

    /// <summary>Each has a layer for the taps on him.</summary>
    public static IReadOnlyList<(int Layer, VipManagerType Type)> Givers { get; } =
    [
        (TapLayer.HardManager, VipManagerType.Hard),
        (TapLayer.TreeManager, VipManagerType.CardTrees),
        (TapLayer.WorkshopManager, VipManagerType.CardWorkshop),
        (TapLayer.ModuleManager, VipManagerType.Module),
        (TapLayer.SalesManager, VipManagerType.CardSales),
    ];

    /// <summary>
    /// A giver without a figure is logged and gets no effect, but his reward can still be claimed.
    /// </summary>
    public void FindEffects(IManagerViews views)
    {
        foreach (var giver in roster.All.OfType<IVipManager>().Where(static manager => manager.IsGiver))
            if (views.HasManagerView(giver.ID)) _effects[giver] = views.ManagerEffect(giver.ID);
            else Engine.Journal.Error($"Manager effect not found for {giver.ID}");
    }

    public void ShowWhatIsDue()
    {
        foreach (var (giver, effect) in _effects)
            if (giver.Level > 0) effect.SetActive(giver.IsRewardDue);
    }

    /// <summary>A reward that cannot be taken yet stays due.</summary>
    public void TryClaim(VipManagerType type)
    {
        if (roster.Find(type) is not { IsRewardDue: true } giver) return;
        // The cast drops the fraction: a reward of 3.9 pays 3.
        int amount = (int)giver.CurrentReward;
        // Paying comes before the cooldown: when Grant returns null, the method ends with no
        // cooldown set, and the player can try again later.
        if (Grant(giver, amount) is not { } reward) return;
        // Effect2 is read as minutes: 90 puts the end of the cooldown an hour and a half from now.
        giver.CooldownEnd = GameTime.Now.AddMinutes(giver.Effect2);
        giver.ClearCache();
        // The save follows both the payment and the new cooldown, so that it holds them together.
        _saver.SaveOnUnlocked();
        giver.TriggerAnyStateChangeCallback();
        _rewardEffect?.EnableRewardEffect(amount, reward);
        _effects.GetValueOrDefault(giver)?.OnClaim(amount);
    }

    /// <summary>The name of what was given; null when nothing could be.</summary>
    private string? Grant(IVipManager giver, int amount) => giver.ManagerType switch
    {
        VipManagerType.Hard => GrantCrystals(giver, amount),
        VipManagerType.CardWorkshop => GrantCards(_workshopManagers.GetAllWorkshopManagers, amount),
        VipManagerType.CardSales => GrantCards(_salesManagers.GetActiveSalesManagers, amount),
        VipManagerType.CardTrees => "treeCard#" + _trees.RandomTreeCollectCards(TreeRarity.Rare, amount),
        _ => OfficeRewards.Prefix + _playerOffice.CollectRandomModuleItem(PlayerOfficeItemRarity.Common, amount),
    };

    private string GrantCrystals(IVipManager giver, int amount)
    {
        _hardCurrency.AddHardCurrency("manager", "manager", giver.ID, amount, "cash");
        return "hard";
    }

    private static string? GrantCards(IReadOnlyList<IManager> candidates, int amount)
    {
        // Checked first because a random pick needs someone to pick; for CardSales the list is
        // empty until a sales manager is unlocked.
        if (candidates.Count == 0) return null;
        var manager = candidates.RandomElement();
        manager.CollectCards(amount);
        return "managerCard#" + manager.ID;
    }
}
