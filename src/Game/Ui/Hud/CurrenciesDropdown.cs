using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the money that is asked for less often below its button.</summary>
public sealed partial class CurrenciesDropdown : Component, ILayout
{
    public void ToggleDropdown() => _dropdownMenu.Object.SetActive(!_dropdownMenu.Object.ActiveSelf);

    protected override void OnCreate() => _dropdownButton.Clicked.Add(ToggleDropdown);
}
