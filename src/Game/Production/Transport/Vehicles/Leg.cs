namespace Velmora.Game;

/// <summary>
/// A vehicle's way from one stop to the next. A way that no vehicle has driven yet is searched in the background and taken up exactly one
/// frame later, so a game runs the same however busy the machine is.
/// </summary>
internal sealed class Leg
{
    private Task? _search;
    private bool _isKnown, _wasAsked;

    public Leg(RoadPath path, int start, int destination, Action onEnd)
    {
        OnEnd = onEnd;
        _search = path.CalculatePath(start, destination, () => _isKnown = true);
    }

    public Action OnEnd { get; }

    /// <summary>Asked once a frame. Stays false when there is no such way.</summary>
    public bool IsReady()
    {
        if (_search is null) return _isKnown;
        if (!_wasAsked)
        {
            _wasAsked = true;
            return false;
        }
        _search.Wait();
        _search = null;
        return _isKnown;
    }
}
