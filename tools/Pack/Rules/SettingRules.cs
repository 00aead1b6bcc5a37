/*
 * Checks the settings that hold for the whole game: the time away, the held button, the investor,
 * the price of the tripled income and the club. They are read from the first row of their sheet,
 * which must therefore exist. CheckAbsence takes the part about the time away, and the rest is
 * checked in Check. Most rules keep a number above 0 or two limits in order.
 */
using Velmora.Game;

namespace Velmora.Pack;

/// <summary>The settings that concern the whole game.</summary>
internal static class SettingRules
{
    /// <summary>
    /// The times below are in minutes.
    /// </summary>
    private const int Hour = 60;

    public static void Check(Inspector tables)
    {
        var settings = tables.Settings<BasicGameData>();
        CheckAbsence(tables, settings.OfflineIncomeData);

        var tap = settings.AutoTapData;
        tables.Expect(tap.MaxTapCount >= 1, tap, nameof(tap.MaxTapCount), "A held button must press itself at least once.");
        // The three limits must not fall, and the first must be at least 1: 10, 10, 25 passes,
        // while 10, 5, 25 is a fault at the second.
        tables.Expect(tap.IntervalMod0MacroLevels >= 1, tap, nameof(tap.IntervalMod0MacroLevels), "The wait is divided by this: 1 or more.");
        tables.Expect(tap.IntervalMod1MacroLevels >= tap.IntervalMod0MacroLevels, tap, nameof(tap.IntervalMod1MacroLevels), "It is below that.");
        tables.Expect(tap.IntervalMod2MacroLevels >= tap.IntervalMod1MacroLevels, tap, nameof(tap.IntervalMod2MacroLevels), "It is below that.");

        var investor = settings.InvestorDataData;
        // Equal limits are allowed; the bonus then has just one value.
        tables.Expect(investor.MinMod <= investor.MaxMod, investor, nameof(investor.MaxMod), $"It is below {nameof(investor.MinMod)}.");
        tables.Expect(investor.AdCounterMaxValue >= 1, investor, nameof(investor.AdCounterMaxValue), "The bonus takes at least one offer.");

        var triple = settings.OfflineMultPriceData;
        tables.Expect(triple.HardPrice >= 1, triple, nameof(triple.HardPrice), "A price of 0 can never be paid.");
        var club = settings.VipClubVersionData;
        // A cast to an enum takes any number, so only IsDefined shows whether the club exists.
        tables.Expect(Enum.IsDefined((VipClubType)club.VipClubVersion), club, nameof(club.VipClubVersion), "The club is 0, 1 or 2.");
    }

    private static void CheckAbsence(Inspector tables, BasicGameData.OfflineIncome away)
    {
        // 120 minutes pass and 90 do not, as 30 are left over. The test for more than 0 is needed
        // as well, because 0 and -60 also leave nothing over.
        foreach (var (minutes, setting) in new[]
        {
            (away.OfflineIncomeMaximumTime, nameof(away.OfflineIncomeMaximumTime)),
            (away.OfflineIncomeMaximumTimeWithManager, nameof(away.OfflineIncomeMaximumTimeWithManager)),
            (away.ParkOfflineIncomeMaximumTime, nameof(away.ParkOfflineIncomeMaximumTime)),
            (away.ParkOfflineIncomeMaximumTimeWithManager, nameof(away.ParkOfflineIncomeMaximumTimeWithManager)),
        }) tables.Expect(minutes > 0 && minutes % Hour == 0, away, setting, "The player is shown whole hours.");

        // Equal times are a fault here, since the manager would then add nothing.
        tables.Expect(away.OfflineIncomeMaximumTimeWithManager > away.OfflineIncomeMaximumTime,
            away, nameof(away.OfflineIncomeMaximumTimeWithManager), "The manager must be worth his price.");
        tables.Expect(away.OfflineIncomeCalcMod > 0, away, nameof(away.OfflineIncomeCalcMod), "The income away is divided by this.");
        tables.Expect(away.ParkOfflineIncomeCoefficient > 0, away, nameof(away.ParkOfflineIncomeCoefficient), "The income away is divided by this.");
        // The two limits must differ, so that there is a span of time between them.
        tables.Expect(away.LeaveAppMaxAbsentTime < away.ResetOnLeaveAppMaxAbsentTime,
            away, nameof(away.ResetOnLeaveAppMaxAbsentTime), $"It must lie above {nameof(away.LeaveAppMaxAbsentTime)}.");
    }
}
