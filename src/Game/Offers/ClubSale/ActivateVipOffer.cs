namespace Velmora.Game;

/// <summary>Opens the club's window from the HUD; during the sale it has a sticker and counts down.</summary>
public sealed class ActivateVipOffer : TimedOfferButton
{
    private Sign? _sale;

    /// <param name="end">Null while there is no sale.</param>
    public void SetSale(GameTimestamp? end)
    {
        _sale ??= Get<HudTile>()!.Face.Sticker(default, textSize: TextSize.Small).At(0, -28, from: Corner.Top);
        _sale.Say(end is null ? default(Phrase) : "vip.sale.half");
        SetEndTime(end);
        if (end is null) Caption.Say("vip.hud");
    }
}
