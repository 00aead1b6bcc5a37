using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Is called by the investor's clips when they end, and passes it on.</summary>
public sealed class InvestorAnimationsCallbackReceiver : Component
{
    public event Action? OnArriveAnimationEnd, OnDepartAnimationEnd;

    public void Event_ArriveAnimationEnd() => OnArriveAnimationEnd?.Invoke();

    public void Event_DepartAnimationEnd() => OnDepartAnimationEnd?.Invoke();
}
