using static Velmora.Game.PlayerOfficeItemEffectType;

namespace Velmora.Game.Tests;

public sealed class OfficeRulesTests
{
    private static readonly StringKeyArray<PlayerOfficeModuleUpgradeData> Costs =
        new([new() { Level = 2, CommonCost = 10 }, new() { Level = 3, CommonCost = 20 }, new() { Level = 4, CommonCost = 30 }]);

    [Theory]
    [InlineData(4, 1, 9, 5)]
    [InlineData(30, 3, 5, 9)]
    [InlineData(100, 4, 0, 11)]
    public void Points_carry_over_and_are_lost_at_the_top(int points, int level, int left, int effect)
    {
        var row = new PlayerOfficeModuleData { MaximumLevel = 4, Effect2Type = IncomePark, Effect2BaseValue = 5, Effect2UpgradeValue = 2 };
        var module = new PlayerOfficeModuleItem(row, Costs, new() { Level = 1, UpgradePoints = 5 });
        Assert.Equal((55, level), (module.MaximumUpgradePointsTaken, module.GetLevelReachedWithPoints(points)));

        module.CollectUpgradePoints(points);

        Assert.Equal((level, left, effect, 0),
            (module.Level, module.UpgradePoints, module.GetEffectValue(IncomePark), module.GetEffectValue(TimeADS)));
    }

    [Theory]
    [InlineData(IncomeFactory, 1.15f)]
    [InlineData(SpeedPickers, .85f)]
    [InlineData(TimeADS, 15)]
    public void A_sum_becomes_a_factor_or_a_time(PlayerOfficeItemEffectType type, float strength) => Assert.Equal(strength, type.StrengthOf(15), 4);
}
