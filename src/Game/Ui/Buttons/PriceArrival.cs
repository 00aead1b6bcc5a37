using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Notices when a price comes to lie under a resting mouse, whose next click was meant for what was there before. Then the price stirs, and
/// is deaf at first. One that appears there unasked stays so until the player moves the mouse, or has had time to read.
/// </summary>
internal sealed class PriceArrival(BaseMoneyButton price)
{
    /// <summary>In seconds; somebody who clicks at the same place again and again does so every few seconds.</summary>
    private const double ReadingTime = 4;

    /// <summary>Seconds in which a window opens. What moves under the mouse later is scrolled there.</summary>
    private const double Opening = 1;

    private FirstGlance _firstGlance, _reading;
    private Vector2 _mouse, _place;
    private double _announcedAt, _expectedAt;
    private bool _isReached, _isUnasked, _isUnsought;

    /// <summary>It has appeared under the mouse, which still lies where the player has clicked on something else.</summary>
    public bool IsUnsought => _isUnsought && !QuietMoment.HasMouseMovedSince(_announcedAt);

    public bool IsOver => _firstGlance.IsOver && (_reading.IsOver || QuietMoment.HasMouseMovedSince(_announcedAt));

    private Button Button => price.ActualButton!;

    /// <summary>It has only just been switched on.</summary>
    public void Expect()
    {
        (_isReached, _isUnsought, _isUnasked) = (false, false, QuietMoment.IsUnasked);
        (_mouse, _expectedAt) = (Touches.Pointer, Clock.RealTime);
    }

    /// <summary>The player has been told what it costs.</summary>
    public void Introduce() => _isUnsought = false;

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
        var before = _place;
        _place = Button.Rect.ScreenMiddle();
        if (_isReached && !wasReached)
        {
            if (Button.Rect.Covers(_mouse)) Announce(isScrolled: before != _place && Clock.RealTime - _expectedAt > Opening);
            _isUnasked = false;
        }
        _mouse = Touches.Pointer;
    }

    private void Announce(bool isScrolled)
    {
        _firstGlance.Begin();
        (_announcedAt, _isUnsought) = (Clock.RealTime, !isScrolled);
        if (_isUnasked) _reading.Begin(ReadingTime);
        Button.Face?.Pose.PopUp();
    }

    private bool IsReachedBy(Vector2 mouse) =>
        Button.Rect.Covers(mouse) && Pointer.HitAll(mouse) is [var front, ..] && front.GetAbove<Button>() == Button;
}
