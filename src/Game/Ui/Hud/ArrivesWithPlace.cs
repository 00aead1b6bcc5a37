using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Keeps what belongs to a place from the player until that is drawn: the last place stays in sight so long, and buttons over it would be in
/// the wrong one.
/// </summary>
public sealed class ArrivesWithPlace : Component
{
    /// <summary>Seconds after which it comes all the same.</summary>
    private const double Patience = 3;

    private CanvasGroup _group = null!;
    private long _shownInFrame;
    private double _latest;

    /// <summary>The frame in which it is switched on still tells of the last place.</summary>
    private bool IsPlaceDrawn => Clock.Frame > _shownInFrame && (!Host.IsWorldUnfinished || Clock.RealTime >= _latest);

    protected override void OnCreate() => _group = Object.Add<CanvasGroup>();

    protected override void OnEnable()
    {
        (_shownInFrame, _latest) = (Clock.Frame, Clock.RealTime + Patience);
        _group.IsAwaited = true;
    }

    protected override void OnFrame()
    {
        if (_group.IsAwaited && IsPlaceDrawn) _group.IsAwaited = false;
    }
}
