namespace Velmora.Game;

/// <summary>The button of the HUD that calls when the next tier can be paid, and the one in the window that builds it.</summary>
public sealed partial class PrestigeController
{
    [Inject] private ActivatePrestigeWindowButton? _activateButton = null;
    [Inject] private PrestigeWindow? _window = null;

    private void PrepareWindow()
    {
        _activateButton?.SetButtonCallback(() => _window?.Activate());
        _window?.SetBuildButtonCallback(UpgradePrestige);
        _softCurrency.AddSoftCurrencyListener(_ => CheckBuildButtonInteractable());
        _medalCurrency.AddMedalCurrencyListener(_ => CheckBuildButtonInteractable());
    }

    private void CheckBuildButtonInteractable()
    {
        int tier = _savedTier.Value + 1;
        bool isAffordable = tier <= MAX_PRESTIGE && TierData(tier) is { } next && CanPay(next);
        _window?.SetBuildButtonInteractable(tier, isAffordable);
        _activateButton?.ShowSticker(isAffordable);
    }
}
