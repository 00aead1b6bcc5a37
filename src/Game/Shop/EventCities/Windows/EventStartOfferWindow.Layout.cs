using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class EventStartOfferWindow : ILayout
{
    private CityOfferStage _stage = null!;
    private Perk _income = null!, _offline = null!, _dice = null!;
    private RealMoneyButton _purchaseButton = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("StartOfferEvents.name");
        _stage = new CityOfferStage(frame, height: 520, isPerson: true);
        var body = frame.Content.Body(Gap.Medium);
        _income = AddPerk(body, "currency/soft", Tint.Yellow);
        _offline = AddPerk(body, "shop/night", Tint.White);
        _dice = AddPerk(body, "dice/move", Tint.White);
        body.Description("StartOfferEvents.lasts", TextSize.Medium, TextAlign.Middle);
        _purchaseButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
        _purchaseButton.Caption = "hire.back.window";
    }

    private static Perk AddPerk(Area body, string icon, Tint tint)
    {
        var card = body.CardRow(tint);
        card.Tile(icon);
        var texts = card.Column(Gap.Tight).Fill();
        return new Perk(texts.Heading(on: tint), texts.Description(on: tint));
    }

    private sealed record Perk(TextLabel Name, TextLabel Explanation)
    {
        public void Show(string key, int value)
        {
            Name.Say(key, value);
            Explanation.Say($"{key}.tooltip", value);
        }
    }
}
