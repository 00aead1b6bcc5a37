using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the money that is asked for less often below its button, until the player touches something else.</summary>
public sealed partial class CurrenciesDropdown : Component, ILayout
{
    private Button _dropdownButton = null!;
    private Area _dropdownMenu = null!;

    public void ToggleDropdown() => _dropdownMenu.Object.SetActive(!_dropdownMenu.Object.ActiveSelf);

    protected override void OnCreate() => _dropdownButton.Clicked.Add(ToggleDropdown);

    protected override void OnFrame()
    {
        if (!_dropdownMenu.Object.ActiveSelf) return;
        foreach (var touch in Touches.All)
            if (touch.Phase == TouchPhase.Began && !Holds(_dropdownButton.Rect, touch.Position) && !Holds(_dropdownMenu.Rect, touch.Position)) ToggleDropdown();
    }

    private static bool Holds(UiRect rect, Vector2 point)
    {
        var (at, low, high) = (rect.FromScreen(point), rect.Low, rect.High);
        return at.X >= low.X && at.Y >= low.Y && at.X <= high.X && at.Y <= high.Y;
    }
}
