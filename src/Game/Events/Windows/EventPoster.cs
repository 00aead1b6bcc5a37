/*
 * Switches the parts of an event window according to the state of the city's event and writes its
 * time. ShowState decides which timer, sign, preview and button are active; ShowTime fills just
 * the timer that belongs to the state it is given, so both should be called with the same state.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The events' window in the colours of one city: a view of it, its time, and all that can be won there.</summary>
internal sealed partial class EventPoster : Component
{
    private TimerTag _startTimer = null!, _endTimer = null!;
    private Sign _overSign = null!;
    private TextLabel _previewText = null!;

    public Button ActionButton { get; private set; } = null!;

    public UniqueCardReward Card { get; private set; } = null!;

    public RewardShelf Goals { get; private set; } = null!;

    public RewardShelf Ranks { get; private set; } = null!;

    public void ShowState(CityEventState state, bool hasPlayerParticipated)
    {
        bool isOver = state == CityEventState.Completed;
        _startTimer.Object.SetActive(state == CityEventState.Available);
        _previewText.Object.SetActive(state == CityEventState.Available);
        _endTimer.Object.SetActive(state == CityEventState.Running);
        _overSign.Object.SetActive(isOver);
        // In other states the button is hidden, though its tint and words are still set below.
        ActionButton.Object.SetActive(isOver || state == CityEventState.Running);
        ActionButton.Look.Tint = isOver ? Tint.Yellow : Tint.Green;
        // Completion outranks participation: a finished event says collect even to a player who
        // did not take part.
        ActionButton.Say(isOver ? "button.collect" : hasPlayerParticipated ? "button.enter" : "button.participate");
    }

    public void ShowTime(CityEventState state, Phrase time)
    {
        if (state == CityEventState.Available) _startTimer.Show(time);
        if (state == CityEventState.Running) _endTimer.Show(time);
    }
}
