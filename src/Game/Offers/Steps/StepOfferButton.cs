namespace Velmora.Game;

/// <summary>The button of an offer that is taken step by step; it calls while the next step costs nothing.</summary>
public abstract class StepOfferButton : TimedOfferButton
{
    private string? _cost;

    /// <summary>Who is spared all adverts gets for nothing what others watch one for.</summary>
    private bool IsFree => _cost == StepCosts.Free || (_cost == StepCosts.Advert && !AdController.AdsEnabled);

    /// <param name="step">The one that the player can take now; null for none.</param>
    public void ShowNext(CascadeOfferRewardsDataBase? step)
    {
        _cost = step?.TypeCost;
        ShowSticker(IsFree);
    }

    /// <summary>He may join the club meanwhile.</summary>
    protected override void OnFrame() => ShowSticker(IsFree);
}
