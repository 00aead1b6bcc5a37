using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CurrenciesDropdown
{
    public void Build(Area area)
    {
        _dropdownButton = area.HudButton("line/down", 46).At(0, 0);
        _dropdownMenu = area.Column(22).At(-200, 118, 268);
        _dropdownMenu.Object.SetActive(false);
    }

    /// <summary>Adds a balance to the menu.</summary>
    public TextLabel Add(string icon) => _dropdownMenu.Pill(icon, plus: false).Amount;
}
