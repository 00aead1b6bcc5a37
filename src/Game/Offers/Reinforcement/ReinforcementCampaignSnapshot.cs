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

    public bool IsCurrentVariationActive =>
        Activated && CurrentVariation > 0 && !IsCurrentVariationPurchased && VariationRefreshTimestamp?.IsAfter(GameTime.Now) == true;

    public void SetCurrentPurchased() => PurchasedVariations!.Add(CurrentVariation);

    public void ClearPurchased() => PurchasedVariations!.Clear();
}
