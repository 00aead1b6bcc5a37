namespace Velmora.Engine;

/// <summary>Lends the art to one test of a process in which others run without it. It is laid out only once.</summary>
public sealed class BorrowedArt : IDisposable
{
    private static readonly Dictionary<Action, Action> LaidOut = [];

    private readonly Action _restore = Named.Remember();
    private readonly bool _wasComplete = MissingArt.IsAFault;

    private BorrowedArt() { }

    public static BorrowedArt Take(Action register)
    {
        var loan = new BorrowedArt();
        if (LaidOut.TryGetValue(register, out var bringBack))
        {
            bringBack();
            MissingArt.IsAFault = true;
            return loan;
        }
        register();
        LaidOut[register] = Named.Remember();
        return loan;
    }

    public void Dispose()
    {
        _restore();
        MissingArt.IsAFault = _wasComplete;
    }
}
