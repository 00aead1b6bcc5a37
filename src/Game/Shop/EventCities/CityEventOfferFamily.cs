namespace Velmora.Game;

/// <summary>The offers of the cities of events.</summary>
[Pending]
public sealed class CityEventOfferFamily : OfferFamily
{
    public override Cities SoldIn => Cities.Events;

    public int StartOfferOfflineMod => 0;

    public int StartOfferProductionMod => 1;

    public void StartSpecialOfferTimer() { }

    public void TriggerStartOffer() { }

    public void StartSetCubesTimer() { }

    public void Enable(string offerId) { }

    public void ResetSpecialOffer() { }

    public PanelBase? TryShowStartOffer() => null;
}
