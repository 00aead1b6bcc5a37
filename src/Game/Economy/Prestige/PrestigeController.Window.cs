namespace Velmora.Game;

/// <summary>The button of the HUD that calls when the next tier can be paid, and the window where it is built.</summary>
public sealed partial class PrestigeController
{
    /// <summary>From this tier on, the player knows what medals are for.</summary>
    private const int MedalsKnownTier = 6;

    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ActivatePrestigeWindowButton? _activateButton = null;
    [Inject] private ActivateButtonsHolder? _buttonsHolder = null;
    [Inject] private PrestigeWindow? _window = null;

    private void PrepareWindow()
    {
        if (_window is not null) FillWindow(_window);
        _activateButton?.SetButtonCallback(OpenWindow);
        _buttonsHolder?.PrestigeMedalsTooltipImage.SetActive(CurrentTier < MedalsKnownTier);
        _softCurrency.AddSoftCurrencyListener(_ => CheckBuildButtonInteractable());
        _medalCurrency.AddMedalCurrencyListener(_ => CheckBuildButtonInteractable());
    }

    /// <summary>The cities of events have no tiers to show.</summary>
    private void FillWindow(PrestigeWindow window)
    {
        window.Workshop = _workshop;
        if (!_cityEvents.InEventCity)
        {
            foreach (var tier in _data.Locations.Values)
                window.AddItem(tier.LocationTier, CurrentTier, tier.PriceSoft, tier.PriceMedals, tier.ModWindow, _data);
            window.AddItem(MaxPrestige + 1, CurrentTier, 0, 0, 0, _data);
        }
        window.AddComingSoonItem();
        window.SetBuildButtonCallback(UpgradePrestige);
    }

    private void OpenWindow()
    {
        if (_window is null) return;
        _window.Activate();
        if (_window.Activated) _window.SelectPrestigePanel(Math.Min(CurrentTier + 1, MaxPrestige), focusOnTwo: true);
    }

    private void CheckBuildButtonInteractable()
    {
        int tier = _savedTier.Value + 1;
        bool isAffordable = tier <= MAX_PRESTIGE && TierData(tier) is { } next && CanPay(next);
        _window?.SetBuildButtonInteractable(tier, isAffordable);
        _activateButton?.ShowSticker(isAffordable);
    }
}
