namespace Velmora.Game;

/// <summary>The ways into the shop.</summary>
internal sealed class ShopEntrances
{
    [Inject] private ActivateShopWindowButton _shopButton = null!;
    [Inject] private ShopWindow _window = null!;
    [Inject] private CurrencyPanelView _currencyPanel = null!;

    public void Start()
    {
        _shopButton.SetButtonCallback(_window.Activate);
        _currencyPanel.SetSoftCurrencyAddButtonCallback(_window.Activate);
        _currencyPanel.SetHardCurrencyAddButtonCallback(_window.Activate);
    }

    public void EverySecond() { }
}
