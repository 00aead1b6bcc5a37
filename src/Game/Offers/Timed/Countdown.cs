using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Writes the time that an offer has left into a label, for as long as that is seen.</summary>
public sealed class Countdown : Component
{
    private const long Minute = 60, Hour = 60 * Minute;

    private Func<long, Phrase> _wording = null!;
    private GameTimestamp? _end;
    private long _shown = -1;

    /// <summary>The time alone, for places that are too narrow for minutes beside many hours. What can still be seen has a second left.</summary>
    public static Countdown Short(TextLabel label) => label.Object.Add(new Countdown
    {
        _wording = static seconds => Phrase.Time(Math.Max(1, seconds), units: seconds >= 10 * Hour ? 1 : 2),
    });

    /// <summary>The time in a sentence, and "Last chance" when it is over.</summary>
    public static Countdown Worded(TextLabel label) => label.Object.Add(new Countdown
    {
        _wording = static seconds => seconds > 0 ? Phrase.Of("offer.timer", Phrase.Time(seconds)) : "Reinforcement.Campaign.last",
    });

    /// <summary>Null empties the label.</summary>
    public void SetEndTime(GameTimestamp? end)
    {
        (_end, _shown) = (end, -1);
        if (end is null) Get<TextLabel>()!.Text = "";
        OnFrame();
    }

    protected override void OnEnable() => OnFrame();

    protected override void OnFrame()
    {
        if (_end is not { } end) return;
        long seconds = Math.Max(0, GameTime.Now.SecondsUntil(end));
        if (seconds > Hour) seconds -= seconds % Minute;
        if (seconds == _shown) return;
        _shown = seconds;
        Get<TextLabel>()!.Say(_wording(seconds));
    }
}
