using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A clock and the time that is left.</summary>
public sealed class TimerTag : Component
{
    private long? _shownSeconds;

    [field: SceneData] public TextLabel Label { get; internal init; } = null!;

    /// <summary>The text that the time stands in; null for the time alone.</summary>
    [field: SceneData] internal string? Key { get; init; }

    /// <summary>May be called every frame: it costs nothing within the same second.</summary>
    public void Show(long seconds)
    {
        if (seconds == _shownSeconds) return;
        Show(Phrase.Time(Math.Max(0, seconds)));
        _shownSeconds = seconds;
    }

    /// <summary>A time that is written in another way.</summary>
    public void Show(Phrase time)
    {
        _shownSeconds = null;
        Label.Say(Key is null ? time : Phrase.Of(Key, time));
    }
}
