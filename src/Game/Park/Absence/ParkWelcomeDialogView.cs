namespace Velmora.Game;

/// <summary>Greets a player who comes back to the park, and offers what its managers have earned in the meantime.</summary>
[Window]
public sealed class ParkWelcomeDialogView : WelcomeDialogView
{
    private const string ParkManagerOffer = "Offline.Manager.Park", FactoryManagerOffer = "Offline.Manager";

    protected override bool IsOfTheCity => false;

    protected override Look Looks =>
        new("stage/park", "currency/park", "back.park", "offline.manager.park.des.popup", "offline.manager.short.park.des.popup", Theme.Park);

    /// <summary>Where the park has no manager of its own on sale, the factory's is offered.</summary>
    public void SetParkSpecificOfflineManagerOfferActive(bool isActive)
    {
        if (isActive) ShowManager("shop/keeper", "name.park.manager.shop");
        else ShowManager("person/clerk", "manager.back.window");
        SetBuyManagerOfferID(isActive ? ParkManagerOffer : FactoryManagerOffer);
    }
}
