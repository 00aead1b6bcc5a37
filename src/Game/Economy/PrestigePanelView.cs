using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A tier in the list: built already, on offer, or still a mystery.</summary>
public sealed partial class PrestigePanelView : Component
{
    private TextLabel _headerText = null!, _descriptionText = null!;
    private Sign _incomeModifierText = null!;

    /// <summary>Only on the tier that is on offer.</summary>
    private Button? _buildButton;

    public int Tier { get; private set; }

    public void Initialize(PrestigeTier tier, int currentTier, Action build)
    {
        Tier = tier.Tier;
        if (Tier <= currentTier) LayOutPurchased();
        else if (Tier == currentTier + 1) LayOutInfo(tier);
        else LayOutLocked(tier.Rewards.Count);
        (_headerText.Text, _descriptionText.Text, _incomeModifierText.Text) = (tier.Name, tier.Description, tier.IncomeModifier);
        _buildButton?.Clicked.Add(build);
    }

    public void SetBuildButtonInteractable(bool value)
    {
        if (_buildButton is not null) _buildButton.Interactable = value;
    }
}
