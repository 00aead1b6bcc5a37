namespace Velmora.Game;

/// <summary>The factors of a machine's income, by where they come from.</summary>
/// <param name="Managers">Its own manager and those of the club together.</param>
public readonly record struct ModsSummary(double Overall, double Managers, float TradePosts, float Office, float Trees)
{
    public static ModsSummary Of(IManufacturerMods mods) =>
        new(mods.OverallMod, mods.ManagerMod * mods.VipManagersMod, mods.TradePostsMod, mods.PlayerOfficeMod, mods.TreesMod);
}
