namespace Velmora.Game.Tests;

public sealed class WorkerPayTests
{
    [Fact]
    public void A_switch_pays_workers_by_all_tiers_together()
    {
        double usual = PayOfWaterers(byAllTiers: false, out _);
        double together = PayOfWaterers(byAllTiers: true, out double factor);
        Assert.InRange(factor, 2, double.MaxValue);
        Assert.Equal(factor, together / usual, 6);
    }

    /// <param name="factor">What all tiers together multiply by, against the last one alone.</param>
    private static double PayOfWaterers(bool byAllTiers, out double factor)
    {
        using var game = new GameDriver(new GameSetup { Tier = 3 }.Switch("0.8.3", row => row.A4 = byAllTiers));
        var mods = game.Get<IIncomeMod>();
        factor = mods.IncomeModifierAccumulated(0) / mods.IncomeModifier(GameLocation.Factory, -1);
        return game.Get<IBrigadesController>().WateringManBrigades.IncomePerMinute;
    }
}
