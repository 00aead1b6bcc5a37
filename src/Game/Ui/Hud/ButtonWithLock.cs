using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A button of the HUD that tells whoever taps it what it waits for while it is locked.</summary>
public abstract class ButtonWithLock : ButtonWithAttentionSticker
{
    private string _tooltipLocaleID = "", _tooltipLocaleParameterID = "";

    /// <summary>Lies over the button while that is locked.</summary>
    public TooltipButton Tooltip { get; internal init; } = null!;

    /// <summary>The text says nothing without its parameter.</summary>
    protected virtual bool NeedsParameter => false;

    public override void Initialize()
    {
        base.Initialize();
        Tooltip.SetActiveOptimize(!IsInteractable);
        LocalizationController.LocalizeOnDataLoaded(Localize);
    }

    public override void SetInteractable(bool value)
    {
        base.SetInteractable(value);
        Tooltip.SetActiveOptimize(!value);
    }

    /// <param name="textID">A key of the game's texts, as is that of its parameter.</param>
    public void SetTooltipText(string textID, string parameterID)
    {
        (_tooltipLocaleID, _tooltipLocaleParameterID) = (textID, parameterID);
        Localize();
    }

    public void Localize()
    {
        if (_tooltipLocaleID.Length == 0 || (NeedsParameter && _tooltipLocaleParameterID.Length == 0)) return;
        string parameter = _tooltipLocaleParameterID.Length > 0 ? LocalizationController.Localize(_tooltipLocaleParameterID) : "";
        Tooltip.Text = LocalizationController.Localize(_tooltipLocaleID, parameter);
    }
}
