using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CurrencyPanelView
{
    public void Build(Area area)
    {
        (_softText, _softCurrencyAddButton) = Add(area.Pill("currency/soft").At(42, 34));
        (_hardText, _hardCurrencyAddButton) = Add(area.Pill("currency/hard").At(452, 34, 350));
        var dropdown = area.Add<CurrenciesDropdown>().At(838, 30);
        _managerCoinText = dropdown.Add("currency/manager");
        _medalText = dropdown.Add("currency/medal");
        _ticketsText = dropdown.Add("ticket/advert");
    }

    private static (TextLabel, Button) Add(Pill pill) => (pill.Amount, pill.Plus);
}
