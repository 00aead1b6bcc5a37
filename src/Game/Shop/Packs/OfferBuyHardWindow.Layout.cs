using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class OfferBuyHardWindow : ILayout
{
    private const float CardWidth = 272;

    private TextLabel _header = null!;
    private Area _packs = null!;
    private Button _toShopButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog("head.hard.shop").Content;
        var stage = content.Stage(Backdrop.Violet, height: 400, words: 110);
        stage.Hero("currency/hard");
        stage.Prop("currency/hard", -200, 40, 120, -14);
        stage.Prop("currency/hard", 200, 40, 120, 14);
        _header = stage.Label(size: TextSize.Headline);
        var body = content.Body();
        _packs = body.Centred().Grid(3, CardWidth, OfferTile.Height, Gap.Small);
        _toShopButton = body.Button("toshop.shop", Tint.Blue, "menu/shop", ButtonSize.Large).Named("shop");
    }
}
