/*
 * Builds the row for the two main balances and the menu for the others, and fills the fields on
 * which OnCreate, Init and the setters rely. The order given to the menu here is only a start,
 * since Init moves the entries.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CurrencyPanelView
{
    public void Build(Area area)
    {
        _layout = area.Row(38).At(42, 34);
        _softItem = _layout.Pill("currency/soft");
        _hardItem = _layout.Pill("currency/hard").Sized(350);
        _currenciesDropdown = area.Add<CurrenciesDropdown>().At(838, 30);
        _miniGameTicketsItem = _currenciesDropdown.Add("ticket/minigame", isShown: false);
        _managerCoinsItem = _currenciesDropdown.Add("currency/manager");
        _medalsItem = _currenciesDropdown.Add("currency/medal", plus: false);
        MedalsHint = _medalsItem.Get<Area>()!.Icon("menu/prestige", 54).At(16, 0, from: Corner.Right).Object;
        // As wide as the soft money, whose place in the row it takes in the park.
        _parkSoftItem = _currenciesDropdown.Add("currency/park", isShown: false).Sized(_softItem.Rect.Size.X);
        _buildMat1Item = _currenciesDropdown.Add("material/wood", plus: false, isShown: false);
        _buildMat2Item = _currenciesDropdown.Add("material/bricks", plus: false, isShown: false);
        _dicesItem = _currenciesDropdown.Add("dice/move", isShown: false);
        _ticketsItem = _currenciesDropdown.Add("ticket/advert");
    }
}
