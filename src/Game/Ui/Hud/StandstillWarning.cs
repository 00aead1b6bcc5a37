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

    [Inject] private CurrencyPanelView _money = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private Button _sign = null!;
    private float _seconds;

    public void Init(Phrase text, Action onClick)
    {
        _sign = _money.AddWarning(text);
        _sign.Clicked.Add(onClick);
    }

    /// <param name="holds">The reason is there.</param>
    public void Tick(bool holds)
    {
        _seconds = holds && _location.CurrentLocation == GameLocation.Factory ? _seconds + Clock.Delta : 0;
        bool isMostPressing = _money.IsMostPressing(reason, isDue: _seconds > Patience);
        bool isElsewhere = ViewHolder.CurrentPanel is { } open && open == ViewHolder.GetFarPanel && !window.IsInstanceOfType(open);
        _sign.SetActiveOptimize(isMostPressing && isElsewhere && !_tutorial.IsShowingTutorial);
    }
}
