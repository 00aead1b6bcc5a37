namespace Velmora.Engine.Desktop;

/// <summary>Keeps how the player leaves the window, so that the next one opens like it.</summary>
internal sealed class LastWindow(string folder)
{
    private const double SecondsBetweenLooks = .5;

    private readonly string _file = Path.Combine(folder, "window");
    private WindowShape? _kept, _seen;
    private double _nextLook;

    public WindowShape? Read() => _kept = WindowShape.Read(_file);

    /// <summary>While a window changes, the desktop tells of its size and of its state one after the other: what counts is what lasts.</summary>
    public void Follow(GameWindow window)
    {
        if (Clock.RealTime < _nextLook || !window.IsShown || window.IsFullScreen) return;
        _nextLook = Clock.RealTime + SecondsBetweenLooks;
        var now = window.Shape;
        bool lasts = now == _seen;
        _seen = now;
        if (!lasts) return;
        var left = now.IsMaximised && _kept is { } before ? before with { IsMaximised = true } : now;
        if (left == _kept) return;
        _kept = left;
        DiskWork.Add(() => WholeFile.Try(() => left.Write(_file)));
    }
}
