using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Takes the sale that pays most, and claims its reward.</summary>
internal sealed class WarehouseHabit : PlayerHabit
{
    /// <summary>The share of the warehouse that the largest of the offers asks for, on average.</summary>
    private const double OrderShare = .6;

    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private ManualOrders Sales => ((WarehouseController)_warehouse).Sales;

    /// <summary>Boxes a minute that leave in orders, when the loaders could carry so many.</summary>
    public double SalesRate(double loaderRate)
    {
        double order = OrderShare * _warehouse.TotalCapacity;
        double pause = Game.Tables<WarehouseDataContainer>().OrdersBasicGameData[0].OrderTimersData.NewOrderCooldown;
        return order / (pause / 60 + order / loaderRate);
    }

    public override void Act()
    {
        if (!_tutorial.IsTutorialStepCompleted(TutorialStep.Orders)) return;
        if (Sales.Completed is not null)
        {
            Sales.ClaimManualOrderReward();
            Player.Diary.NoteFirst("order");
        }
        if (Sales.Offers.Count == 0) return;
        var workshop = Player.HabitOf<WorkshopHabit>();
        if (Sales.Offers.OfType<WorkshopMaterialOrder>().FirstOrDefault(trade => workshop.Lacks(trade.RewardProductType)) is { } material)
            Sales.TakeSaleOrder(material, doubled: false);
        else if (Sales.Offers.OfType<SalesOrder>().MaxBy(static sale => sale.Reward) is { } best) Sales.TakeSaleOrder(best, doubled: false);
        else Sales.CancelOrders();
    }
}
