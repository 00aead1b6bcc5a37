using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Notices when a price comes to lie under a resting mouse, whose next click was meant for what was there before. Then the price stirs, and
/// is deaf at first.
/// </summary>
internal sealed class PriceArrival(BaseMoneyButton price)
{
    private FirstGlance _firstGlance;
    private Vector2 _mouse;
    private bool _isReached;

    public bool IsOver => _firstGlance.IsOver;

    private Button Button => price.ActualButton!;

    /// <summary>It has only just been switched on.</summary>
    public void Expect() => (_isReached, _mouse) = (false, Touches.Pointer);

    /// <summary>Wherever the mouse is, the player has to read it first.</summary>
    public void LookAnew()
    {
        _firstGlance.Begin();
        Expect();
    }

    /// <summary>Called in every frame.</summary>
    public void Follow()
    {
        bool wasReached = _isReached;
        _isReached = price.CanPress && IsReachedBy(Touches.Pointer);
        if (_isReached && !wasReached && Button.Rect.Covers(_mouse)) Announce();
        _mouse = Touches.Pointer;
    }

    private void Announce()
    {
        _firstGlance.Begin();
        Button.Face?.Pose.PopUp();
    }

    private bool IsReachedBy(Vector2 mouse) =>
        Button.Rect.Covers(mouse) && Pointer.HitAll(mouse) is [var front, ..] && front.GetAbove<Button>() == Button;
}
