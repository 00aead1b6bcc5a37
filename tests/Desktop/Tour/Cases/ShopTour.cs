using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class ShopTour() : TourCase(typeof(ShopWindow))
{
    protected override void Play() => Visit<ShopWindow>(nameof(ActivateShopWindowButton));
}
