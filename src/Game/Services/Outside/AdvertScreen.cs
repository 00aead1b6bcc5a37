using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An advert over the whole screen: a film with the town's own people. It ends by itself, or when the player closes it.</summary>
public sealed partial class AdvertScreen : Component
{
    /// <summary>Seconds that a film waits for its pictures. They are drawn in spare time, so mostly it is a frame or two.</summary>
    private const double Patience = .3;

    /// <summary>Seconds in which a click still means a film that has just ended.</summary>
    private const double TimeToSee = .5;

    private Action<bool> _onClosed = null!;
    private bool _isRewarded;
    private long _openedIn;
    private double _latestStart;

    /// <summary>Seconds until it has been watched.</summary>
    private double _left = Film.Length;

    private bool IsDrawn => Clock.Frame > _openedIn && (!_picture.IsWaiting || Clock.RealTime >= _latestStart);

    /// <summary>Builds a screen that waits, so that what it needs can be drawn before it opens.</summary>
    public static AdvertScreen Prepare(Film film)
    {
        var screen = Build(film);
        screen.Object.SetActive(false);
        Scenes.Enter(Scenes.Active, screen.Object);
        return screen;
    }

    /// <param name="onClosed">Is told whether the player has seen it to its end.</param>
    public void Open(bool isRewarded, Action<bool> onClosed)
    {
        (_isRewarded, _onClosed) = (isRewarded, onClosed);
        (_openedIn, _latestStart) = (Clock.Frame, Clock.RealTime + Patience);
        AddCountdown();
        Object.SetActive(true);
    }

    protected override void OnCreate() => _closeButton.Clicked.Add(Close);

    protected override void OnFrame()
    {
        if (_picture.IsAwaited)
        {
            if (!IsDrawn) return;
            _picture.IsAwaited = false;
            _set.Play();
        }
        else
        {
            _left -= Clock.RealDelta;
        }
        _countdown.Show((long)Math.Ceiling(_left));
        if (_left > 0) return;
        InputFeed.Ignore(TimeToSee); // a click that was meant for the cross hits no button behind it
        Close();
    }

    private void Close()
    {
        Object.Destroy();
        if (_isRewarded && _left > 0) SayBriefly("early.advert.UI");
        _onClosed(_left <= 0);
    }
}
