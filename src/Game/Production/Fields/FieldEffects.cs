namespace Velmora.Game;

/// <summary>What the rest of the game does for the fields: it makes the work shorter, the bushes faster and the pay better.</summary>
/// <param name="accumulated">The pay grows with all tiers of the factory together.</param>
public sealed class FieldEffects(
    ISpeedMod speedMod, IIncomeMod incomeMod, IParkCityTradePosts tradePosts, IVipManagers vipManagers, IPlayerOfficeModifiers office, ITrees trees,
    bool accumulated)
{
    private const string Pickers = "Pickers", Waterers = "Waterers";

    public double PickersIncome =>
        Income(Pickers) * office.GetOfficeEffectByType(PlayerOfficeItemEffectType.IncomePickers)
            * trees.GetTreeEffect(Pickers, TreeEffectType.Income);

    public double WaterersIncome => Income(Waterers);

    /// <summary>Seconds from watered to ripe.</summary>
    public float GrowthTime(TreeParametersData tree) => tree.GrowthTime * vipManagers.GetVipMangerEffect2ByType(VipManagerType.Fields);

    /// <summary>Seconds that a picker with the given skill needs to pick a bush.</summary>
    public float PickingTime(TreeParametersData tree, float skill) =>
        (tree.CollectTime - skill * tree.CollectMod)
        / speedMod.WorkingSpeed()
        / tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Speed, Pickers)
        * office.GetOfficeEffectByType(PlayerOfficeItemEffectType.SpeedPickers);

    /// <summary>Seconds for what usually takes the given ones.</summary>
    public float WateringTime(float usual) => usual / speedMod.WorkingSpeed();

    private double Income(string who) =>
        (accumulated ? incomeMod.IncomeModifierAccumulated(0) : incomeMod.IncomeModifier(GameLocation.Factory, -1))
        * tradePosts.GetTradePostEffectValue(ParkTradePostEffectType.Income, who)
        * vipManagers.GetVipMangerEffect1ByType(VipManagerType.Fields)
        * vipManagers.GetVipMangerEffect1ByType(VipManagerType.IncomeAndMedals);
}
