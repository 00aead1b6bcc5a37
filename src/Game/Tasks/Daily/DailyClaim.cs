using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pays a task of the day, and the rewards of the week that are reached; their cards come up together.</summary>
internal sealed class DailyClaim(DailyWeek week)
{
    private const string Free = "free", OfTask = "daily reward", OfWeek = "week reward";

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

    /// <summary>While there is no manager to get a card, each is a minute of the factory's income.</summary>
    private void Pay(DailyReward reward, string origin, string number)
    {
        var (key, count) = (reward.Key, reward.Count);
        if (key == DailyReward.WeekPoint)
        {
            week.Points += count;
            PayWeek();
            _payout.Note(Reward.Parse(key), count);
            return;
        }
        var known = EntryPoint.DirectInject(Reward.Parse(key));
        _payout.Source = SourceOf(known, origin, number);
        if (known is DrawnCardReward { CanPay: false })
            _payout.AddMoney(count * Math.Max(1, _income.ProductionIncomeWithoutSpeedMod));
        else _payout.Add(known, count);
    }

    /// <summary>Tickets and materials are reported alike, whether a task or the week pays them.</summary>
    private static PayoutSource SourceOf(Reward reward, string origin, string number) => reward switch
    {
        ChestTicketReward => new("daily task", number, number, Free),
        MaterialReward => new(OfWeek, OfWeek, number, Free),
        _ => new(origin, origin, number, Free) { CoinsGroup = origin },
    };
}
