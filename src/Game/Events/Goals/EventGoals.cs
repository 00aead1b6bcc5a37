namespace Velmora.Game;

/// <summary>Counts the money that is earned in a city towards the goals of its event, and shows how far the next one is.</summary>
internal sealed class EventGoals(EventRecords records, ICityEventsProgressBar bar)
{
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IAnalyticsController _analytics = null!;

    private int? _goalsInTown;

    /// <summary>One gain may pass several goals.</summary>
    public void SoftCurrencyIncrease(ICityEvent cityEvent, double amount)
    {
        cityEvent.AccumulateSoft(amount);
        if (cityEvent.EventRewards is not { Length: > 0 } goals) return;
        while (cityEvent.CurrentRewardsStage < goals.Length && cityEvent.AccumulatedSoft >= goals[cityEvent.CurrentRewardsStage].SoftGoal)
        {
            cityEvent.IncrementRewardsStage();
            _analytics.OnEventGoalReached(cityEvent.Type, records.EventNumber.Value, cityEvent.GetPlayerStartDay, cityEvent.CurrentRewardsStage);
        }
        if (cityEvent.Type == _cityEvents.CurrentCityEvent) Show(cityEvent, goals);
    }

    private void Show(ICityEvent cityEvent, EventRewards[] goals)
    {
        int reached = cityEvent.CurrentRewardsStage;
        var next = goals[Math.Min(reached, goals.Length - 1)];
        bar.SetProgression(next.TypeReward1 ?? "", cityEvent.AccumulatedSoft, next.SoftGoal, next.RewardIndex, goals[^1].RewardIndex);
        if (_goalsInTown == reached) return;
        _goalsInTown = reached;
        ViewHolder.GetView<LocationView>()?.SetEventProgressView(reached);
    }
}
