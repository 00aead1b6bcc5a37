/*
 * Lays out the window of a season's bundle: pictures on a stage, the pitch, an empty row for
 * prizes and the price button. Show fills the row through AddItem and gives the button its offer,
 * so Build must have run before it.
 */
using Velmora.Engine;

namespace Velmora.Game;

public abstract partial class PassOfferWindow : ILayout
{
    private const float TileWidth = 224, ItemWidth = 280;

    private Area _items = null!;
    private RealMoneyButton _buyButton = null!;

    public void Build(Area area)
    {
        var content = area.Dialog(Look.Title).Content;
        var stage = content.Stage(Backdrop, 520);
        // Both looks declared for these windows set Props; a look without them would hand null to
        // the stage.
        stage.Prop(Look.Props.Left!, -300, 90, 220, -12);
        stage.Hero(Look.Hero);
        stage.Prop(Look.Props.Right!, 300, 100, 190, 14);
        stage.Deal("pass.offer.once");

        var body = content.Body(edge: Gap.Wide);
        body.Message(Pitch);
        _items = body.Centred(Gap.Small).Sized(height: 330);
        _buyButton = body.Price<RealMoneyButton>(ButtonSize.Main).Named("buy");
    }

    private void AddItem(Prize prize, Phrase name)
    {
        var item = _items.Box("item").Sized(ItemWidth, 330);
        item.RewardTile(TileWidth).At(0, 0, from: Corner.Top).Show(prize);
        item.Description(name, TextSize.Body, TextAlign.Middle).Across(0, 0, 0, 80, Corner.Bottom);
    }
}
