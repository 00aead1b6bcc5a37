namespace Velmora.Game;

/// <summary>The card of the crystals that are free once a day.</summary>
public sealed class FreeOfferWithTimerPanel : OfferTile
{
    private Cooldown _cooldown = null!;

    public void Show(ShopOfferData offer, Action take)
    {
        Card.Recolour(Tint.Yellow);
        ShowHeap("currency/hard", Tint.Blue);
        NameText.Text = $"{offer.Amount:N0}";
        _cooldown = Prices.Add<Cooldown>();
        _cooldown.Button = AddFreeButton(take);
    }

    public void SetEndTime(GameTimestamp? end) => _cooldown.SetEndTime(end);
}
