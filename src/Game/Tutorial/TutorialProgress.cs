namespace Velmora.Game;

/// <summary>What is saved of the lessons: which are finished, which one runs in this city, and what has been reported.</summary>
internal sealed class TutorialProgress(IDataBase db, IAnalyticsController analytics)
{
    /// <summary>All but <see cref="TutorialStep.None"/>, in their order.</summary>
    public static readonly TutorialStep[] Steps = [.. Enum.GetValues<TutorialStep>().Where(static step => step != TutorialStep.None)];

    private readonly Flags _finished = new(db, "tutorialFinished");
    private readonly Flags _startEventSent = new(db, "tutorialStepStartEventSent"), _endEventSent = new(db, "tutorialStepEndEventSent");

    /// <summary>The step that begins anew after a restart.</summary>
    public DbValue<TutorialStep> Current { get; } = new(db, "currentTutorialStep", TutorialStep.None, SaveType.CityDependent);

    /// <summary>The step that is chosen in the debug menu.</summary>
    public DbValue<TutorialStep> Selected { get; } = new(db, "selectedTutorialCheat", TutorialStep.HirePickers, SaveType.CityDependent);

    public bool IsFinished(TutorialStep step) => _finished[step].Value;

    public bool HasBegun(TutorialStep step) => _startEventSent[step].Value;

    public void SetFinished(TutorialStep step, bool value) => _finished[step].Save(value);

    /// <summary>A lesson that the end of an event has cut off waits for its moment again: the city's next event begins with nothing.</summary>
    public void ForgetCurrentIn(CityEventType city) => Current.SaveIn(city, TutorialStep.None);

    /// <summary>Once for each step.</summary>
    public void ReportStart(TutorialStep step)
    {
        if (_startEventSent[step].Value) return;
        analytics.OnTutorialStepStart($"{step}");
        _startEventSent[step].Save(true);
    }

    /// <param name="again">Also when it has been reported before.</param>
    public void ReportEnd(TutorialStep step, bool again = false)
    {
        if (_endEventSent[step].Value && !again) return;
        analytics.OnTutorialStepEnd($"{step}");
        _endEventSent[step].Save(true);
    }

    /// <summary>One saved switch for each step.</summary>
    private sealed class Flags(IDataBase db, string key)
    {
        private readonly Dictionary<TutorialStep, DbValue<bool>> _values =
            Steps.ToDictionary(static step => step, step => new DbValue<bool>(db, $"{key}.{step}", false, SaveType.CityIndependent));

        public DbValue<bool> this[TutorialStep stepName] =>
            _values.GetValueOrDefault(stepName) ?? throw new ArgumentOutOfRangeException(nameof(stepName), stepName, null);
    }
}
