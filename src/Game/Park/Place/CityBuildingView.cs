using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A building of the park that can be tapped.</summary>
public sealed class CityBuildingView : Component
{
    private readonly Listeners _tapCallback = new();

    public void SetTapCallback(Action listener) => _tapCallback.Add(listener);

    public void InvokeTapCallback() => _tapCallback.Raise();
}
