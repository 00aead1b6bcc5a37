namespace Velmora.Game;

/// <summary>The deliveries to the workshop: while it has room, the warehouse offers what it has most of.</summary>
internal sealed class WorkshopOrders(OrderLine line, WarehouseStock stock, int cooldown)
    : OrderCycle(line, static order => order.Type == OrderType.Workshop)
{
    /// <summary>In this tier the player hears of the workshop even while its site is closed.</summary>
    private const int TierOfAnnouncement = 3;

    [Inject] private IWorkshop _workshop = null!;
    [Inject] private ISpecialOffer _specialOffer = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    public bool AreKnown => _workshop.State != WorkshopStage.NonExists
        && (_workshop.State > WorkshopStage.Stage1Locked || _prestige.CurrentTier == TierOfAnnouncement)
        && _tutorial.IsTutorialStepStartedOrCompleted(TutorialStep.Workshop);

    /// <summary>Waits for the player to take it.</summary>
    public WorkshopOrder? Offer { get; set; }

    /// <summary>It is seen only while there are goods, but a lesson that leads the player to it does not wait for them.</summary>
    public WorkshopOrder? ShownOffer => AreKnown && (!stock.IsEmpty || _tutorial.CurrentStep == TutorialStep.Workshop) ? Offer : null;

    /// <summary>Nothing but the pause keeps the next one from coming.</summary>
    public bool CanCreateOrder => Order is null && _workshop.CanCreateWarehouseToWorkshopOrder && !stock.IsEmpty;

    /// <summary>Offered or running.</summary>
    public IOrder? Order => Offer ?? Running;

    protected override float Pause => cooldown;

    public override void Tick()
    {
        if ((CanCreateOrder && !Wait.IsRunning) || (Offer is { } offer && stock.Count(offer.ProductType) == 0)) GenerateWorkshopOrder();
        if (Order is { } order && (order.State == OrderState.Completed || !_workshop.CanCreateWarehouseToWorkshopOrder)) Finish();
    }

    public void TakeWorkshopOrder()
    {
        if (Offer is not { } order) return;
        Offer = null;
        _specialOffer.ActivateSpecialOffer();
        Accept(order);
    }

    public override void Finish()
    {
        Offer = null;
        base.Finish();
    }

    public override void PhaseOut(ProductType type)
    {
        if (Order?.ProductType == type) Finish();
    }

    private void GenerateWorkshopOrder()
    {
        var type = ProductType.ProductType1;
        foreach (var other in WarehouseStock.Kinds)
            if (Surplus(other) > Surplus(type)) type = other;
        if (Surplus(type) < 1) return;

        // A building site asks for all that it lacks; the finished workshop only for what can be spared.
        int count = FinishedProductStorage.ConvertUnifiedToCount(_workshop.GetStorageAvailableSpaceByType(ProductType.UnifiedProduct), type);
        if (_workshop.IsCompleted) count = Math.Min(count, Surplus(type));
        if (count < 1) return;
        Offer = new WorkshopOrder(count, type);
        _workshop.CollectMaterials(type, 0); // A building site counts in the pieces that are to come.
        OnChanged();
    }

    private int Surplus(ProductType type) => stock.Count(type) - (Line.Current is { } order && order.ProductType == type ? order.Missing() : 0);
}
