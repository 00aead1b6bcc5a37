namespace Velmora.Game.Tests;

/// <summary>A workshop at any stage, with as much room as a test gives it.</summary>
internal sealed class WorkshopStandIn
{
    public WorkshopStage Stage { get; set; } = WorkshopStage.Completed;

    public bool TakesDeliveries { get; set; } = true;

    /// <summary>Of each material, and of products in quarters of a panel.</summary>
    public int Room { get; set; } = 20;

    public Dictionary<ProductType, int> Received { get; } = [];

    public GameSetup In(GameSetup setup) => setup.Replace(new StandIn<IWorkshop>()
        .Answer(workshop => workshop.State, _ => Stage)
        .Answer(workshop => workshop.IsCompleted, _ => Stage == WorkshopStage.Completed)
        .Answer(workshop => workshop.CanCreateWarehouseToWorkshopOrder, _ => TakesDeliveries)
        .Answer(workshop => workshop.GetStorageAvailableSpaceByType(default), _ => Room)
        .Instead(workshop => workshop.CollectMaterials(default, 0), given => Receive((ProductType)given[0]!, (int)given[1]!)));

    private void Receive(ProductType type, int count) => Received[type] = Received.GetValueOrDefault(type) + count;
}
