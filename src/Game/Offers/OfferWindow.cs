namespace Velmora.Game;

/// <summary>The window of an offer is a popup: closing it leads back to the shop, or wherever it was opened.</summary>
public abstract class OfferWindow : PanelBase
{
    protected OfferWindow() => ReplaceOthers = false;

    protected override bool IsOffer => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);
}
