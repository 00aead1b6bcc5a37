namespace Velmora.Engine;

/// <summary>Runs one unit of work, a hook or an event, so that whatever it throws ends nothing else. False when it threw.</summary>
public static class Isolated
{
    public static bool Run(Action work) => Run(work, static work => work());

    /// <summary>For work that comes every frame: it needs no closure.</summary>
    public static bool Run<T>(T subject, Action<T> work)
    {
        try
        {
            work(subject);
            return true;
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
            return false;
        }
    }
}
