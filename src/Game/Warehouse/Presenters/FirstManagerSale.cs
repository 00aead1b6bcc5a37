using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Tells once in a game, on the HUD's button, that the warehouse's manager is selling: goods that vanish by themselves look like a loss.
/// </summary>
internal sealed class FirstManagerSale(ManagerOrders sales, DbValue<bool> isTold)
{
    [Inject] private ActivateWarehousePanelButton _button = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;

    private TooltipButton? _bubble;

    public void Tick()
    {
        if (isTold.Value || sales.Running is null || _location.CurrentLocation != GameLocation.Factory) return;
        if (!QuietMoment.HasCome(_tutorial, _welcome)) return;

        _bubble ??= TooltipButton.Hint(_button.Get<HudTile>()!.Face, default, width: TooltipButton.Usual);
        _bubble.SayOnce(Phrase.Of("autoorder.first.SnO", Phrase.Of(sales.Manager.NameID)));
        isTold.Save(true);
    }
}
