namespace Velmora.Game;

/// <summary>What is saved of the campaign that offers manager cards, one variation after the other.</summary>
public sealed class ReinforcementCampaignSnapshot
{
    public bool Activated;

    /// <summary>0 for none.</summary>
    public int CurrentVariation;
    public List<string>? CurrentVariationManagers = [];
    public List<int>? PurchasedVariations = [];

    /// <summary>Players from before this campaign were looked at once.</summary>
    public bool UpdatedPlayerChecked;
    public bool LastChanceTriggered;
    public GameTimestamp? VariationRefreshTimestamp;

    public bool IsCurrentVariationPurchased => PurchasedVariations!.Contains(CurrentVariation);

    public void SetCurrentPurchased() => PurchasedVariations!.Add(CurrentVariation);

    public void ClearPurchased() => PurchasedVariations!.Clear();
}
