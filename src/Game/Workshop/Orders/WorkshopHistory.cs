namespace Velmora.Game;

/// <summary>What the workshop has done so far; its offers grow with it.</summary>
internal sealed class WorkshopHistory(IDataBase db)
{
    public DbValue<bool> AnyOrderDone { get; } = new(db, "workshop.anyOrderDone", false, SaveType.CityIndependent);

    public DbValue<bool> ExpressOrderDone { get; } = new(db, "workshop.expressOrderDone", false, SaveType.CityIndependent);

    public DbValue<int> CompletedOrders { get; } = new(db, "workshop.completed.orders", 0, SaveType.CityDependent);

    /// <summary>Sets of offers since the first reward.</summary>
    public DbValue<int> Generations { get; } = new(db, "workshop.generate.orders", 0, SaveType.CityDependent);

    public void Forget()
    {
        foreach (var value in (ISavable[])[AnyOrderDone, ExpressOrderDone, CompletedOrders, Generations]) value.Reset();
    }
}
