using Velmora.Game;

namespace Velmora.Driver;

/// <summary>
/// Takes the offer that is worth most, doubled for an advert if the player watches any, and claims its reward. A person looks in every minute or two,
/// and goes by the money alone; the others also see to it that there is room.
/// </summary>
internal sealed class WarehouseHabit : PlayerHabit
{
    private const string ForBox = "order for a box", Doubled = "doubled sale";

    /// <summary>The share of the warehouse that the largest of the offers asks for, on average.</summary>
    private const double OrderShare = .6;

    /// <summary>With less free room than this share of the warehouse, everything before it stands before the next sale.</summary>
    private const double LeastRoom = .4;

    [Inject] private IWarehouse _warehouse = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IVipClub _club = null!;

    public override HabitTurn When => HabitTurn.Early;

    private bool MustMakeRoom => !Player.Manner.HasPersonsHands && _warehouse.TotalFreeSpace < LeastRoom * _warehouse.TotalCapacity;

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
        if (!_tutorial.IsTutorialStepCompleted(TutorialStep.Orders) || !Hands.TryLook("warehouse")) return;
        if (Sales.Completed is not null && Hands.TryAct())
        {
            Sales.ClaimManualOrderReward();
            Player.Diary.NoteFirst("order");
        }
        if (Sales.Offers.Count > 0 && !QuietMoment.IsRewardShowing && Hands.TryAct()) Take(Choose());
    }

    /// <summary>A box first, then what the workshop lacks, then the most money; but what makes most room if there must be some.</summary>
    private IOrder? Choose()
    {
        if (Sales.Offers.FirstOrDefault(offer => offer is VipOrder && Hands.TryAdvert(ForBox)) is { } box) return box;
        var others = Sales.Offers.Where(static offer => offer is not VipOrder);
        return MustMakeRoom
            ? others.MaxBy(Share)
            : others.OfType<WorkshopMaterialOrder>().FirstOrDefault(trade => Player.HabitOf<WorkshopHabit>().Lacks(trade.RewardProductType))
                ?? (IOrder?)others.OfType<SalesOrder>().MaxBy(static sale => sale.Reward);
    }

    /// <summary>Of the warehouse.</summary>
    private double Share(IOrder offer) =>
        FinishedProductStorage.ConvertCountToWeight(offer.ProductCount, offer.ProductType) / _warehouse.TotalCapacity;

    private void Take(IOrder? offer)
    {
        switch (offer)
        {
            case null:
                Sales.CancelOrders();
                break;
            case VipOrder:
                Player.WatchAdvert(ForBox, () => Sales.TakeSaleOrder(offer, doubled: false));
                break;
            case SalesOrder when !_club.Purchased && Hands.TryAdvert(Doubled):
                Player.WatchAdvert(Doubled, () => Sales.TakeSaleOrder(offer, doubled: true));
                break;
            default:
                Sales.TakeSaleOrder(offer, doubled: false);
                break;
        }
    }
}
