namespace Velmora.Game;

/// <summary>The button of an offer that is taken step by step; it calls while the next step costs nothing.</summary>
public abstract class StepOfferButton : TimedOfferButton
{
    /// <param name="step">The one that the player can take now; null for none.</param>
    public void ShowNext(CascadeOfferRewardsDataBase? step) => ShowSticker(step?.TypeCost == StepCosts.Free);
}
