using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that the player has accepted, and can cancel.</summary>
public abstract class AcceptedOrderPanel : OrderPanel
{
    private Button _cancelOrderButton = null!;
    private SecondThoughts _doubts = null!;
    private IOrder? _order;

    /// <summary>What the order has got already would be lost, so that is asked about first.</summary>
    public void SetCancelCallBack(Action cancelCallBack) => _cancelOrderButton.Clicked.Add(() =>
    {
        if (_order is not IManagerOrder { CollectedProduct: > 0 }) cancelCallBack();
        else _doubts.Ask(() => Phrase.Of("lose.loaded.SnO", OrderLooks.ShortReward(_order)), cancelCallBack);
    });

    public void SetCancelOrderButtonActive(bool state) => _cancelOrderButton.Interactable = state;

    protected void AddCancelButton(Area card)
    {
        _cancelOrderButton = card.IconButton("line/close", size: ButtonSize.Small, iconSize: 41).Named("cancel");
        _doubts = new(TooltipButton.Hint(Area.On(_cancelOrderButton.Object, Theme.Factory), default));
    }

    protected override void Fill(IOrder order)
    {
        _order = order;
        _doubts.Drop();
    }
}
