namespace Velmora.Game;

/// <summary>A controller that is told when a session of play begins; a change of scenes within one is none.</summary>
public interface ISessionInit
{
    void SessionInit();
}
