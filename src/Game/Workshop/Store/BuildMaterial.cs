namespace Velmora.Game;

/// <summary>The stock of one building material: what the warehouse's orders have brought, and what was bought or won.</summary>
/// <param name="number">1 or 2.</param>
internal sealed class BuildMaterial(IDataBase db, int number)
{
    private readonly DbValue<int> _collected = new(db, $"workshop.buildMaterial{number}", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _purchased = new(db, $"workshop.purchasedBuildMaterial{number}", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _forOrder = new(db, $"workshop.orderCollectedBuildMaterial{number}", 0, SaveType.CityDependent);

    /// <summary>The name by which tasks count it.</summary>
    public string TaskName { get; } = $"buildmat{number}";

    public int Collected => _collected.Value;

    public int Stock => _collected.Value + _purchased.Value;

    /// <summary>How much the current order could use: what was there when it began, and all that has come since.</summary>
    public int ForOrder => _forOrder.Value;

    /// <summary>Stores what the warehouse has sent. What does not fit is lost; false when nothing does.</summary>
    public bool Collect(int count, int capacity)
    {
        if (Stock >= capacity) return false;
        int room = capacity - _purchased.Value;
        _collected.Save(Math.Min(_collected.Value + count, room));
        _forOrder.Save(Math.Max(_forOrder.Value, Math.Min(_forOrder.Value + count, capacity)));
        return true;
    }

    /// <summary>Takes from the stock, and first from what was bought.</summary>
    public void Spend(int count, int capacity)
    {
        int bought = Math.Min(count, _purchased.Value);
        _purchased.Save(_purchased.Value - bought);
        _collected.Save(Math.Clamp(_collected.Value - (count - bought), 0, capacity));
    }

    /// <summary>Stores what was bought or won, whether there is room or not.</summary>
    public void AddPurchased(int count)
    {
        _purchased.Save(Math.Max(0, _purchased.Value + count));
        _forOrder.Save(Math.Max(0, _forOrder.Value + count));
    }

    public void BeginOrder() => _forOrder.Save(Stock);

    public void ClearCollected() => _collected.Reset();
}

/// <summary>Both building materials. The player keeps them from the first gift on, also while there is no workshop.</summary>
internal sealed class BuildMaterials(IDataBase db)
{
    public BuildMaterial First { get; } = new(db, 1);

    public BuildMaterial Second { get; } = new(db, 2);

    /// <summary>Null for what is no building material.</summary>
    public BuildMaterial? this[ProductType type] => type switch
    {
        ProductType.BuildMaterial1 => First,
        ProductType.BuildMaterial2 => Second,
        _ => null,
    };
}
