using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A clock and the time that is left.</summary>
public sealed class TimerTag : Component
{
    private long? shownSeconds;

    [field: SceneData] public TextLabel Label { get; internal init; } = null!;

    /// <summary>The text that the time stands in; null for the time alone.</summary>
    [field: SceneData] internal string? Key { get; init; }

    /// <summary>May be called every frame: it costs nothing within the same second.</summary>
    public void Show(long seconds)
    {
        if (seconds == shownSeconds) return;
        Show(Phrase.Time(Math.Max(0, seconds)));
        shownSeconds = seconds;
    }

    /// <summary>A time that is written in another way.</summary>
    public void Show(Phrase time)
    {
        shownSeconds = null;
        Label.Say(Key is null ? time : Phrase.Of(Key, time));
    }
}
