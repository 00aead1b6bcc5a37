using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The rules of all trade posts: what they earn and add, and how they are built, upgraded and emptied.</summary>
internal sealed class TradePosts
{
    private const double MinutesAnHour = 60;

    /// <summary>What the park's advert campaign multiplies the reward of a cycle by.</summary>
    private const double CampaignRewardMod = 2;

    /// <summary>This blueprint comes one later than its number says.</summary>
    private const string LatePost = "print3";

    [Inject] private IParkSoftCurrency _parkSoftCurrency = null!;
    [Inject] private IParkManagers _parkManagers = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IWorkshopBlueprintExperience _blueprintExperience = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IEconomist _economist = null!;
    [Inject] private IPlayerOfficeModifiers _playerOfficeModifiers = null!;
    [Inject] private IAdCampaignsHolder _adCampaigns = null!;
    [Inject] private IAnalyticsController _analytics = null!;
    [Inject] private ICloudSave _cloudSave = null!;

    private ParkCityDataContainer _data = null!;
    private Action _save = null!;

    /// <summary>Saved posts whose rows have left the sheets; they may come back.</summary>
    private ParkTradePostSnapshot[] _unknown = [];

    /// <summary>In the order in which they are shown. None in the city of an event.</summary>
    public ParkTradePost[] All { get; private set; } = [];

    /// <summary>Hears of building, upgrading and clearing.</summary>
    public Listeners<ParkTradePost> LevelChanged { get; } = new();

    public Listeners Upgraded { get; } = new();

    /// <summary>Hears what managers have collected before the player's eyes.</summary>
    public Listeners<double> Earned { get; } = new();

    public double AutomatedIncomePerMinute => All.Where(static post => post.IsCollectionAutomated).Sum(IncomePerHour) / MinutesAnHour;

    /// <summary>What the campaign multiplies the income of time that is skipped by.</summary>
    public double CampaignIncomeMod => Campaign is { Active: true } ? _data.Basic.AdsCampaignData.IncomeMod : 1;

    public void Create(ParkCityDataContainer data, ParkTradePostSnapshot[]? snapshots, Action save)
    {
        _data = data;
        _save = save;
        ParkTradePostSnapshot[] saved = [.. (snapshots ?? []).OfType<ParkTradePostSnapshot>()];
        All = [.. InShownOrder(data.ParkTradePostData.Values).Select(row =>
            new ParkTradePost(row, _parkManagers.GetTradePostManager(row.PostID), Array.Find(saved, post => post.ID == row.PostID)))];
        _unknown = Array.FindAll(saved, post => Find(post.ID) is null);
    }

    public ParkTradePostSnapshot[] GetSnapshots() => [.. All.Select(static post => post.GetSnapshot()), .. _unknown];

    public ParkTradePost? Find(string? id)
    {
        foreach (var post in All)
            if (post.ID == id) return post;
        return null;
    }

    public IReadOnlyList<ParkTradePost> Affecting(ParkTradePostEffectType type, string entity)
    {
        List<ParkTradePost>? found = null;
        foreach (var post in All)
            if (post.Affects(type, entity)) (found ??= []).Add(post);
        return found ?? (IReadOnlyList<ParkTradePost>)[];
    }

    public float EffectOn(ParkTradePostEffectType type, string entity)
    {
        if (type == ParkTradePostEffectType.None) return 0;

        float effect = type.IsFactor() ? 1 : 0;
        foreach (var post in All)
            if (post.Affects(type, entity)) effect = type.IsFactor() ? effect * post.EffectValue : effect + post.EffectValue;
        return effect;
    }

    /// <summary>Credits of one cycle, if they are collected now: whole ones, as its sign shows them.</summary>
    public double RewardOf(ParkTradePost post) => Math.Round(
        IncomePerHour(post) * post.CycleLength / MinutesAnHour * (Campaign is { Active: true } ? CampaignRewardMod : 1),
        MidpointRounding.AwayFromZero);

    public bool CanUpgrade(ParkTradePost post) =>
        post is { IsBuilt: true, UpgradeCost: > 0 } && _blueprintExperience.BlueprintHasExperience(post.ID, post.UpgradeCost);

    public TradePostCard CardOf(ParkTradePost post) =>
        new(post, IncomePerHour(post) * CampaignIncomeMod, _blueprintExperience.GetBlueprintExperience(post.ID), ConditionOf(post));

    public void Build(string id)
    {
        if (Find(id) is not { CanBeBuilt: true } post || !ParkLocationView.TryGetParkBuildingView(id, out _)) return;

        post.Upgrade();
        LevelChanged.Raise(post);
        Record(post);
    }

    public void Upgrade(string id)
    {
        if (Find(id) is not { IsBuilt: true, UpgradeCost: > 0 } post) return;
        if (!_blueprintExperience.BlueprintExperiencePurchase(id, post.UpgradeCost)) return;

        AddLevel(id);
        Record(post);
    }

    /// <summary>Without a price.</summary>
    public void AddLevel(string id)
    {
        if (Find(id) is not { IsUnlocked: true, IsMaxLevel: false } post) return;

        post.Upgrade();
        LevelChanged.Raise(post);
        Upgraded.Raise();
    }

    public void Clear(string id)
    {
        if (Find(id) is not { } post) return;

        post.Clear();
        LevelChanged.Raise(post);
    }

    /// <returns>What it has paid.</returns>
    public double Collect(ParkTradePost post)
    {
        double reward = RewardOf(post);
        post.ResetRewardTimer();
        _parkSoftCurrency.AddParkSoftCurrency(reward);
        AutoSaver.SaveSoon();
        return reward;
    }

    public void CollectAutomated()
    {
        foreach (var post in All)
            if (post is { IsCollectionAutomated: true, IsRewardReady: true }) Earned.Raise(Collect(post));
    }

    /// <summary>An order of its blueprint, which the workshop keeps secret until the factory's tier has it.</summary>
    private Phrase ConditionOf(ParkTradePost post) =>
        _workshop.GetBlueprintCondition(post.ID) is { State: BlueprintState.Locked, Condition: var tier } ? tier : "order.print.park";

    private IAdCampaign? Campaign => _adCampaigns.AdCampaignAt(GameLocation.Park);

    private static List<ParkTradePostData> InShownOrder(List<ParkTradePostData> rows)
    {
        int late = rows.FindIndex(static row => row.PostID.Contains(LatePost, StringComparison.OrdinalIgnoreCase));
        if (late >= 0 && late < rows.Count - 1) rows.Reverse(late, 2);
        return rows;
    }

    private double IncomePerHour(ParkTradePost post) =>
        post.OwnIncomePerHour * _vipManagers.GetVipMangerEffect1ByType(VipManagerType.IncomePark) * _economist.GetEconomistMod
        * _playerOfficeModifiers.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomePark);

    private void Record(ParkTradePost post)
    {
        _analytics.OnParkTradePostAction(post.ID, post.Level);
        _save();
        _cloudSave.SaveOnCloud();
    }
}
