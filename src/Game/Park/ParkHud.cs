namespace Velmora.Game;

/// <summary>The park's buttons on the HUD, and the change between its HUD and the factory's.</summary>
internal sealed class ParkHud
{
    [Inject] private IWorldTaps _taps = null!;
    [Inject] private CurrencyPanelView _currencyPanelView = null!;
    [Inject] private ActivateButtonsHolder _topPanelHolder = null!;
    [Inject] private BottomPanelHolder _bottomPanelHolder = null!;
    [Inject] private PanelHolder _windows = null!;
    [Inject] private GoToParkButton _goToParkButton = null!;
    [Inject] private GoHomeButton _goHomeButton = null!;
    [Inject] private ActivateTradePostsWindowButton _tradePostsWindowButton = null!;
    [Inject] private ActivateDecorationsWindowButton _decorationsWindowButton = null!;

    public void Init(Action goToPark, Action goHome, Action openTradePosts, Action openDecorations)
    {
        _goToParkButton.SetButtonCallback(goToPark);
        _taps.Listen(TapLayer.ParkGate, _ => WorldHint.Press(_goToParkButton, "park.hud"));
        _goHomeButton.SetButtonCallback(goHome);
        _tradePostsWindowButton.SetButtonCallback(openTradePosts);
        _decorationsWindowButton.SetButtonCallback(openDecorations);
    }

    public void ShowLock(bool isUnlocked)
    {
        _goToParkButton.SetInteractable(isUnlocked);
        if (isUnlocked) _goToParkButton.SetVisible(true);
    }

    public void Show(GameLocation location)
    {
        _currencyPanelView.SetLocation(location);
        _topPanelHolder.SetLocation(location);
        _bottomPanelHolder.SetLocation(location);
        _windows.SetLocation(location);
    }
}

/// <summary>Leads from the park's dock to the looks of the fountain.</summary>
public sealed class ActivateDecorationsWindowButton : ActivatePanelSimpleButton;
