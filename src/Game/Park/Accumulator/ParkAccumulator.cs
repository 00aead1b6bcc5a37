using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Counts the credits that come in during a day, and pays tickets for the game of chests at each stage that they reach.</summary>
internal sealed class ParkAccumulator(ParkCityDataContainer data, DbValue<ParkCurrencyAccumulator> saved)
{
    private const float EffectDelay = .5f;

    [Inject] private IParkSoftCurrency _parkSoftCurrency = null!;
    [Inject] private IMiniGameTicketsCurrency _miniGameTickets = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private IUpdateSubscription _subscription = null!;
    [Inject] private ParkAccumulatorView _view = null!;
    [Inject] private RewardEffectContainer _rewardEffect = null!;
    [Inject] private Component _routines = null!;

    private double _lastCurrencyBalance;

    public void Init()
    {
        _view.Object.SetActive(IsOpen);
        if (!data.IsAccumulatorInTest || Stages.Length == 0) return;

        if (Day.ResetDay is null)
        {
            Day.ResetDay = DayChecker.GetDayAfterTomorrowTimestamp();
            saved.Save();
        }

        _view.SetStages(Stages);
        _lastCurrencyBalance = _parkSoftCurrency.ParkSoftBalance;
        _parkSoftCurrency.AddParkSoftCurrencyListener(OnCurrencyUpdate);
        _park.AddOnParkActiveStateChangedListener(_ => AccumulatorEverySecond());
        _subscription.Every(1, AccumulatorEverySecond);
    }

    public void Empty()
    {
        Day.Accumulated = 0;
        Day.Stage = 0;
        saved.Save();
    }

    private ParkCurrencyAccumulator Day => saved.Value;

    private ParkAccumulatorStageData[] Stages => data.AccumulatorStageData.Array;

    private bool IsOpen => data.IsAccumulatorInTest && Stages.Length > 0 && _tutorial.IsTutorialStepCompleted(TutorialStep.ParkManagers);

    private void OnCurrencyUpdate(double balance)
    {
        double gain = balance - _lastCurrencyBalance;
        _lastCurrencyBalance = balance;
        if (gain <= 0 || !IsOpen) return;

        BeginDueDay();
        Day.Accumulated += gain;
        int tickets = 0;
        while (Stages.ElementAtOrDefault(Day.Stage) is { } stage && Day.Accumulated >= stage.Cost)
        {
            Day.Stage++;
            tickets += stage.Reward;
            _miniGameTickets.AddMiniGameTicketsCurrency("park accumulation", $"{Day.Stage}", "free", stage.Reward);
        }

        saved.Save();
        AccumulatorEverySecond();
        if (tickets > 0) _routines.Run(ShowTickets(tickets));
    }

    private void AccumulatorEverySecond()
    {
        _view.SetActiveOptimize(IsOpen);
        if (!IsOpen) return;

        BeginDueDay();
        if (_park.IsParkActive) _view.UpdateData(Day.Accumulated, Day.Stage, SecondsLeft);
    }

    private long SecondsLeft => GameTime.Now.SecondsUntil(Day.ResetDay!.Value);

    /// <summary>All days that have passed end at once, so that nothing is counted for one that is over.</summary>
    private void BeginDueDay()
    {
        if (SecondsLeft >= 0) return;

        Day.ResetDay = DayChecker.GetNextDayTimestamp();
        Empty();
    }

    private IEnumerator ShowTickets(int tickets)
    {
        yield return Wait.Seconds(EffectDelay);
        while (!QuietMoment.HasCome(_tutorial, _welcome)) yield return null;
        _rewardEffect.EnableRewardEffect(tickets, "MinigameTickets");
    }
}
