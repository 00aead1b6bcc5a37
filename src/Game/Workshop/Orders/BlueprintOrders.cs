namespace Velmora.Game;

/// <summary>The three orders on offer, of which the player may have accepted one.</summary>
internal sealed class BlueprintOrders(IDataBase db, WorkshopGameDataContainer data, BlueprintOrderGenerator generator)
{
    private readonly DbValue<WorkshopControllerSnapshot?> _saved = new(db, "workshop.orders", new(), SaveType.CityIndependent);
    private WorkshopBlueprintOrder[] _orders = [];

    public event Action? Changed;

    public IReadOnlyList<WorkshopBlueprintOrder> Offers => _orders;

    /// <summary>Accepted, or completed and not yet paid.</summary>
    public WorkshopBlueprintOrder? CurrentOrder =>
        Array.FindLast(_orders, static order => order.State is OrderState.Accepted or OrderState.Completed);

    /// <summary>False when the save has no set that can be gone on with.</summary>
    public bool TryRestore()
    {
        var saved = _saved.Value?.Snapshots ?? [];
        bool isWhole = saved.Length == BlueprintOrderGenerator.OrderCount
            && saved.All(order => order?.BlueprintID is { } id && data.Blueprints.ContainsKey(id));
        if (!isWhole || (generator.IsFirstOrderFast && saved.All(static order => order.OrderState == OrderState.Created))) return false;
        _orders = Array.ConvertAll(saved, generator.Restore);
        if (CurrentOrder is not { } current) return true;
        long longest = (long)TimeSpan.FromHours(data.Default.ExpressOrdersData.CompleteTime).TotalSeconds;
        current.Snapshot.AvailableLimitTimestamp = current.Snapshot.AvailableLimitTimestamp?.ClampFromNow(longest);
        current.RecalculateStageEndTimestamp();
        return true;
    }

    public void GenerateOrders()
    {
        if (generator.Generate() is not { } orders) return;
        _orders = orders;
        Save();
    }

    /// <summary>An express order that was not accepted in time makes room for an ordinary one.</summary>
    public void ReplaceExpiredOffer()
    {
        if (_orders is not [{ State: OrderState.Created, IsTimeUp: true }, ..]) return;
        _orders = [generator.CreateBeside(_orders), .. _orders[1..]];
        Save();
    }

    /// <summary>The offers of a blueprint that was secret can be accepted from now on.</summary>
    public void Reveal(Blueprint blueprint)
    {
        foreach (var order in _orders)
            if (order.BlueprintID == blueprint.ID) order.Snapshot.IsBlueprintLocked = false;
        Save();
    }

    public void Save()
    {
        _saved.Save(new()
        {
            Snapshots = Array.ConvertAll(_orders, static order => order.Snapshot), CurrentOrderIndex = Array.IndexOf(_orders, CurrentOrder),
        });
        Changed?.Invoke();
    }
}
