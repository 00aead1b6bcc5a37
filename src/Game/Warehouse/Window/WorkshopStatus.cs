namespace Velmora.Game;

/// <summary>What the warehouse window says of a workshop that orders nothing at the moment.</summary>
/// <param name="Text">A key.</param>
/// <param name="Deed">The key of what the player can do there now, if anything.</param>
public readonly record struct WorkshopStatus(string Text, string? Deed = null)
{
    private static readonly WorkshopStatus Queued = new("status.order1.workshop.SnO");
    private static readonly WorkshopStatus Locked = new("status.order3.workshop.SnO");
    private static readonly WorkshopStatus Supplied = new("status.order4.workshop.SnO");
    private static readonly WorkshopStatus NothingToBring = new("status.order.current.SnO");
    private static readonly Site Stage1 = new(1), Stage2 = new(2);

    /// <param name="isQueued">A delivery waits in the queue.</param>
    /// <param name="isIdle">The warehouse has no current order.</param>
    public static WorkshopStatus Of(IWorkshop workshop, bool isQueued, bool isEmpty, bool isIdle)
    {
        if (isQueued) return Queued;
        return isEmpty && !SpeaksForItself(workshop, isIdle) ? NothingToBring : OfStage(workshop);
    }

    private static WorkshopStatus OfStage(IWorkshop workshop) => workshop.State switch
    {
        WorkshopStage.Stage1WaitingMaterial => workshop.CollectedEqualsRequired ? Stage1.Ready : Stage1.Underway,
        WorkshopStage.Stage1Building => workshop.TimeIsUp ? Stage1.Done : Stage1.Underway,
        WorkshopStage.Stage2WaitingMaterial => workshop.CollectedEqualsRequired ? Stage2.Ready : Stage2.Underway,
        WorkshopStage.Stage2Building => workshop.TimeIsUp ? Stage2.Done : Stage2.Underway,
        WorkshopStage.Completed => Supplied,
        _ => Locked,
    };

    /// <summary>Its stage tells the player more than that the warehouse is empty.</summary>
    private static bool SpeaksForItself(IWorkshop workshop, bool isIdle) => workshop.State switch
    {
        WorkshopStage.Stage1WaitingMaterial or WorkshopStage.Stage2WaitingMaterial =>
            workshop.GetCollectedMaterialByType(ProductType.UnifiedProduct) > 0 && (workshop.CollectedEqualsRequired || !isIdle),
        WorkshopStage.Stage1Building or WorkshopStage.Stage2Building => true,
        WorkshopStage.Completed => !workshop.CanCreateWarehouseToWorkshopOrder,
        _ => false,
    };

    private sealed class Site(int stage)
    {
        public WorkshopStatus Underway { get; } = new($"wait.stage{stage}.workshop.SnO");

        public WorkshopStatus Ready { get; } = new($"start.stage{stage}.workshop.SnO", "start.button.workshop");

        public WorkshopStatus Done { get; } = new($"end.stage{stage}.workshop.SnO", "end.button.workshop");
    }
}
