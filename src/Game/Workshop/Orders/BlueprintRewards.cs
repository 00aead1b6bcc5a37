using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What an order brings. Before it is paid, the crystals and the box are what luck may add.</summary>
/// <param name="Lootbox">Empty for none.</param>
public readonly record struct BlueprintReward(double Soft, int Hard, int Medals, int Exp, double ParkSoft, string Lootbox);

/// <summary>What managers, office and trees multiply the reward of every order by.</summary>
/// <param name="Income">Also counts for medals.</param>
public readonly record struct OrderBonus(double Income, float Medals, float Exp)
{
    public static readonly OrderBonus None = new(1, 1, 1);

    /// <param name="express">What an express order is multiplied by besides.</param>
    public int MedalsOf(WorkshopBlueprintData blueprint, BlueprintLevelUpgradeData level, float express = 1) =>
        (int)MathF.Round(blueprint.PrestigeMedalsReward * level.MedalMod * express * (float)Income * Medals);

    /// <param name="express">What an express order is multiplied by besides.</param>
    public int ExpOf(BlueprintLevelUpgradeData level, float express = 1) => (int)MathF.Round(level.Exp * express * Exp);
}

/// <summary>Works out what the workshop's orders bring, and pays it.</summary>
internal sealed class BlueprintRewards(WorkshopGameDataContainer data, BlueprintShelf shelf, IOrderConditions conditions)
{
    /// <summary>Luck is a number from 0 to 100.</summary>
    private const int LuckyNumbers = 101;

    /// <summary>The legends whose first effect multiplies medals, and those whose second does.</summary>
    private static readonly VipManagerType[] MedalsByFirstEffect =
        [VipManagerType.PrestigeMedals, VipManagerType.MedalOrderStorage, VipManagerType.MedalExp];

    private static readonly VipManagerType[] MedalsBySecondEffect =
    [
        VipManagerType.IncomeAndMedals, VipManagerType.SyrupMedal, VipManagerType.FurnaceMedal, VipManagerType.SlicingMedal,
        VipManagerType.TemperingMedal,
    ];

    [Inject] private ISoftCurrency _softCurrency = null!;
    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private IMedalCurrency _medalCurrency = null!;
    [Inject] private IParkSoftCurrency _parkSoftCurrency = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IPlayerOfficeModifiers _office = null!;
    [Inject] private ITrees _trees = null!;
    [Inject] private IVipManagers _vipManagers = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    public bool ForceLootbox { get; set; }

    public bool ForceHard { get; set; }

    public OrderBonus Bonus => new(conditions.ManagerMods.IncomeMod, MedalFactor, ExpFactor);

    private float MedalFactor
    {
        get
        {
            float factor = _office.GetOfficeEffectByType(PlayerOfficeItemEffectType.MedalWorkshop)
                * _trees.GetTreeEffect("WorkshopOrder", TreeEffectType.MedalPrestige);
            foreach (var legend in MedalsByFirstEffect) factor *= _vipManagers.GetVipMangerEffect1ByType(legend);
            foreach (var legend in MedalsBySecondEffect) factor *= _vipManagers.GetVipMangerEffect2ByType(legend);
            return factor;
        }
    }

    private float ExpFactor =>
        _office.GetOfficeEffectByType(PlayerOfficeItemEffectType.ExpWorkshop) * _vipManagers.GetVipMangerEffect2ByType(VipManagerType.MedalExp);

    public BlueprintReward Of(WorkshopBlueprintOrder order)
    {
        var blueprint = shelf.Get(order.BlueprintID)!;
        var level = blueprint.CurrentLevel;
        var drawn = order.Snapshot;
        var bonus = Bonus;
        double income = bonus.Income;
        float express = order.IsExpress ? data.Default.ExpressOrdersData.RewardMod : 1;
        float expressOffice = order.IsExpress ? _office.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomeExpress) : 1;
        bool paysPark = data.IsParkRewardForFirstOrderInTest && blueprint.Snapshot.BuiltCount <= 1;
        return new(
            Soft: drawn.ProductIncome * drawn.SoftRewardRandomRange * level.SoftMod * express * income * expressOffice,
            Hard: (int)(income * (drawn.HardRewardRandomRange * level.HardMod * express)),
            Medals: bonus.MedalsOf(order.Data, level, express * expressOffice),
            Exp: bonus.ExpOf(level, express * expressOffice),
            ParkSoft: paysPark ? data.Default.CapacityData.ParkSoftReward : 0,
            order.Data.LootboxReward);
    }

    /// <summary>Answers what was paid; its box, if there is one, is still to be handed over.</summary>
    public BlueprintReward Pay(WorkshopBlueprintOrder order)
    {
        string id = order.BlueprintID;
        var reward = Draw(order);
        if (reward.Hard > 0) _hardCurrency.AddHardCurrency("workshop", "order reward", "order", reward.Hard, "free");
        _softCurrency.AddSoftCurrency("", "", reward.Soft);
        _medalCurrency.AddMedalCurrency("workshop", id, $"{shelf.Get(id)!.Snapshot.BuiltCount}", reward.Medals);
        if (reward.ParkSoft > 0) _parkSoftCurrency.AddParkSoftCurrency(reward.ParkSoft);
        _tradePosts.UnlockTradePost(id);
        if (reward.Lootbox.Length > 0) _analytics.OnLootboxAction("workshop", "order", "order", reward.Lootbox, 1, "free");
        shelf.Change(id, snapshot =>
        {
            snapshot.CurrentExp += reward.Exp;
            snapshot.BuiltCount++;
        });
        return reward;
    }

    private BlueprintReward Draw(WorkshopBlueprintOrder order)
    {
        var reward = Of(order);
        bool hasLootbox = ForceLootbox || order.Data.LootboxDropChance >= Chance.Shared.Range(0, LuckyNumbers);
        bool hasHard = ForceHard || Chance.Shared.Range(0, LuckyNumbers) < order.Data.PercentHard;
        return reward with { Hard = hasHard ? reward.Hard : 0, Lootbox = hasLootbox ? reward.Lootbox : "" };
    }
}
