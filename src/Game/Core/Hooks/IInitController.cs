namespace Velmora.Game;

/// <summary>Knows whether a session of play is running.</summary>
public interface IInitController
{
    /// <summary>The next scene begins a new session.</summary>
    void FlushSession();
}
