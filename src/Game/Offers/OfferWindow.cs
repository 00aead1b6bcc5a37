namespace Velmora.Game;

/// <summary>The window of an offer is a popup: whoever closes it is back in the shop, or wherever it was opened.</summary>
public abstract class OfferWindow : PanelBase
{
    protected OfferWindow() => ReplaceOthers = false;

    protected override bool IsOffer => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);
}
