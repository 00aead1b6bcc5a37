namespace Velmora.Game;

public enum CoroutineState
{
    ACTIVE,
    PAUSED,

    /// <summary>Over for good.</summary>
    DISPOSED,
}

/// <summary>Something that is called again and again, until it is disposed of.</summary>
public interface IUpdateCoroutine : IDisposable
{
    CoroutineState State { get; }

    /// <summary>False when it is over.</summary>
    bool Pause();

    /// <summary>False when it is over. What is due by time makes up for the pause.</summary>
    bool Resume();
}
