namespace Velmora.Game;

/// <summary>Sells legendary cards to whoever has finished an event.</summary>
[Pending]
public sealed class BigLegendaryOfferFamily : OfferFamily
{
    public void Enable() { }
}
