using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Why the coins stand still. What comes first has to be seen to before the rest helps.</summary>
public enum Standstill { FullWarehouse, SleepingDrivers }

/// <summary>
/// Tells over a window why the factory earns nothing, beside the coins: one reason at a time, never during a lesson, and not in the window that
/// tells it by itself. Over a window that lies on another one it would cover what hangs on that one's corner.
/// </summary>
/// <param name="window">The class of that window.</param>
internal sealed class StandstillWarning(Standstill reason, Type window)
{
    /// <summary>Seconds before it is told: it may pass by itself.</summary>
    private const float Patience = 5;

    /// <summary>Seconds in which a click still means what has just passed.</summary>
    private const double Reaction = .8;

    [Inject] private CurrencyPanelView _money = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private Button _sign = null!;
    private CanvasGroup _look = null!;
    private FirstGlance _gone;
    private float _seconds;

    public void Init(Phrase text, Action onClick)
    {
        _sign = _money.AddWarning(text);
        _sign.Clicked.Add(onClick);
        _look = _sign.Object.Add<CanvasGroup>();
    }

    /// <param name="holds">The reason is there.</param>
    public void Tick(bool holds)
    {
        _seconds = holds && _location.CurrentLocation == GameLocation.Factory ? _seconds + Clock.Delta : 0;
        bool isMostPressing = _money.IsMostPressing(reason, isDue: _seconds > Patience);
        bool isElsewhere = ViewHolder.CurrentPanel is { } open && open == ViewHolder.GetFarPanel && !window.IsInstanceOfType(open);
        Show(isMostPressing && !_tutorial.IsShowingTutorial, isElsewhere);
    }

    /// <summary>Once it has passed, its place still takes the click that was meant for it, which would close the window behind.</summary>
    private void Show(bool isDue, bool isElsewhere)
    {
        if (!isDue && _sign.Interactable) _gone.Begin(Reaction);
        _sign.Interactable = isDue;
        _look.Alpha = isDue ? 1 : 0;
        _sign.SetActiveOptimize(isElsewhere && (isDue || !_gone.IsOver));
    }
}
