namespace Velmora.Engine;

/// <summary>Runs one unit of work, a hook or an event, so that whatever it throws ends nothing else.</summary>
internal static class Isolated
{
    public static void Run(Action work) => Run(work, static work => work());

    /// <summary>The same without a closure, for work that comes every frame.</summary>
    public static void Run<T>(T subject, Action<T> work)
    {
        try
        {
            work(subject);
        }
        catch (Exception error)
        {
            Journal.Unhandled(error);
        }
    }
}
