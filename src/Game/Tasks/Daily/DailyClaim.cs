using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pays a task of the day, and the rewards of the week that are reached; their cards come up together.</summary>
internal sealed class DailyClaim(DailyWeek week)
{
    private const string Free = "free", OfTask = "daily reward", OfWeek = "week reward";

    [Inject] private IManufacturerManagers _manufacturers = null!;
    [Inject] private ISalesManagers _sales = null!;
    [Inject] private IVipManagers _legends = null!;
    [Inject] private IGetProductionIncome _income = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private readonly Payout _payout = Payout.From(new(OfWeek, OfWeek, "", Free));

    public static DailyClaim For(DailyWeek week) => EntryPoint.DirectInject(new DailyClaim(week));

    /// <param name="number">What the reports call the task.</param>
    public void PayTask(DailyTaskType task, string number)
    {
        _analytics.OnDailyTaskComplete(number);
        foreach (var reward in task.Rewards) Pay(reward, OfTask, number);
        _payout.Show();
    }

    public void PayWeek()
    {
        while (week.ClaimNext() is { } row)
        {
            string number = $"{row.Number}";
            _analytics.OnDailyTasksWeekRewardGet(number, row.RequiredWeekPoint, week.Cycle);
            foreach (var reward in row.Rewards) Pay(reward, OfWeek, number);
            AutoSaver.SaveSoon();
        }
    }

    private void Pay(DailyReward reward, string origin, string number)
    {
        var (key, count) = (reward.Key, reward.Count);
        _payout.Source = SourceOf(key, origin, number);
        switch (key)
        {
            case "WeekPoint":
                week.Points += count;
                PayWeek();
                _payout.Note(key, count);
                break;
            case "MinigameTickets":
                _payout.AddChestTickets(count);
                break;
            case "ManagerCoins":
                _payout.AddManagerCoins(count);
                break;
            case "BM1" or "BM2":
                _payout.AddMaterial(key, count);
                break;
            case "SkipTime1" or "SkipTime2" or "SkipTime3":
                _payout.AddHeld(key, count);
                break;
            case "CardManagersProduction":
                PayCards(_manufacturers.GetUnlockedManufacturerManagerStrArr, count);
                break;
            case "CardManagersSales":
                PayCards(_sales.GetActiveSalesManagersStr, count);
                break;
            case "CardManagersLegendary":
                PayCards([.. _legends.GetAllAvailableVipManagers.Select(static manager => manager.ID)], count);
                break;
            default:
                _payout.Skip(key);
                break;
        }
    }

    /// <summary>Tickets and materials are reported alike, whether a task or the week pays them.</summary>
    private static PayoutSource SourceOf(string key, string origin, string number) => key switch
    {
        "MinigameTickets" => new("daily task", number, number, Free),
        "BM1" or "BM2" => new(OfWeek, OfWeek, number, Free),
        _ => new(origin, origin, number, Free) { CoinsGroup = origin },
    };

    /// <summary>While there is no such manager, each card is a minute of the factory's income.</summary>
    private void PayCards(string[] managers, int count)
    {
        if (managers.Length > 0) _payout.AddDrawnCards(managers, count);
        else _payout.AddMoney(count * Math.Max(1, _income.ProductionIncomeWithoutSpeedMod));
    }
}
