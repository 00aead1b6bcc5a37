namespace Velmora.Engine.Desktop;

/// <summary>Keeps how the player leaves the window, so that the next one opens like it.</summary>
internal sealed class LastWindow(string folder)
{
    private const double SecondsBetweenLooks = .5;

    private readonly string file = Path.Combine(folder, "window");
    private WindowShape? kept, seen;
    private double nextLook;

    public WindowShape? Read() => kept = WindowShape.Read(file);

    /// <summary>While a window changes, the desktop tells of its size and of its state one after the other: what counts is what lasts.</summary>
    public void Follow(GameWindow window)
    {
        if (Clock.RealTime < nextLook || !window.IsShown) return;
        nextLook = Clock.RealTime + SecondsBetweenLooks;
        var now = window.Shape;
        bool lasts = now == seen;
        seen = now;
        if (!lasts) return;
        var left = now.IsMaximised && kept is { } before ? before with { IsMaximised = true } : now;
        if (left == kept) return;
        kept = left;
        DiskWork.Add(() => WholeFile.Try(() => left.Write(file)));
    }
}
