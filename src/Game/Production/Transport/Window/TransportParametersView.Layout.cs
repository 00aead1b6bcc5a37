/*
 * Builds a fleet's row, which has to happen before Init and Show, because both write to the
 * widgets made here.
 */
namespace Velmora.Game;

public partial class TransportParametersView : ILayout
{
    private const float PriceWidth = 256, TickSize = 92;

    /// <summary>The row in which picture, words and button stand.</summary>
    protected Area Card { get; private set; } = null!;

    public virtual void Build(Area area)
    {
        _fxHighlight = ListRow.Frame(area.Sized(height: ListRow.Height));
        Card = area.ListRow(out _row).Inset();
        _levelText = _row.Tile.HudTag("").At(0, -Gap.Tight, from: Corner.Bottom);
        BuyButton = Card.Price<AutoTapSoftMoneyButton>(textSize: 42, iconSize: 58).Sized(PriceWidth);
        // ManagedTransportParametersView overrides SetActiveButton with an empty body, so there
        // the button stays as hidden as it is left here.
        BuyButton.Object.SetActive(false);
        _boughtIcon = Card.Icon("sign/tick", TickSize).Hidden();
    }
}
