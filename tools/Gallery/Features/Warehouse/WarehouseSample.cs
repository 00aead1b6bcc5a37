using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>A warehouse with an order under way and others waiting.</summary>
internal static class WarehouseSample
{
    public static void Fill(WarehouseUiView window)
    {
        window.SetCurrentLoad(312, 78, 7_400_000);
        window.SetLoaded(148, ProductType.ProductType1);
        window.SetLoaded(96, ProductType.ProductType2);
        window.SetLoaded(68, ProductType.ProductType3);
        window.InitBoosters("<sprite=1>25", "for 10m", "<sprite=1>15", "for 10m");
        window.CurrentSaleOrder.SetOrderValue(new("person/banker", "Corner Shop", "product/slice", 40, "1.9M"));
        window.CurrentSaleOrder.SetDeliveredProductsCount(26, 40);
        window.NewOrders.SetTimerText("<sprite=0> 4m 10s");
        window.NewOrders.SetOrdersList(
            new OrderItem("person/grandmother", "Granny's Tea Room", "product/tempered", 60, "3.2M") { IsGoodDeal = true },
            new OrderItem("person/banker", "City Bank", "product/panel", 25, "1.1M"),
            new OrderItem("person/princess", "Royal Kitchen", "product/slice", 80, "4.8M", "VIP"),
            new OrderItem("person/redhead", "Ruby's Corner Shop", "product/panel", 40, "1.7M"),
            new OrderItem("person/painter", "Studio Cafe", "product/slice", 30, "900K", "+parts", Tint.Blue));
        window.WaitNewWorkshopOrder.SetTimerText("<sprite=0> 12m");
        window.SetActiveIdleLoaderButton(true);
        window.SetActiveIdleLoaderWorkshopButton(true);
    }
}
