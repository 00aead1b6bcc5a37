namespace Velmora.Game;

/// <summary>One stack of the warehouse. A panel takes as much room as four slices; of each kind the newest piece is on top.</summary>
public sealed class WarehouseStack(int id, int capacity)
{
    private readonly Dictionary<ProductType, List<FinishedProduct>> _products = new()
    {
        [ProductType.ProductType1] = [],
        [ProductType.ProductType2] = [],
        [ProductType.ProductType3] = [],
    };

    /// <summary>What no longer fits, or is of no known kind, is left out.</summary>
    public WarehouseStack(WarehouseSnapshot saved, int capacity) : this(saved.ID, capacity)
    {
        foreach (var piece in saved.StackContent ?? [])
            if (piece is not null && _products.ContainsKey(piece.ProductType)) AddProduct(piece);
    }

    public int Id => id;

    /// <summary>What lies there stays when it shrinks.</summary>
    public int Capacity { get; set; } = capacity;

    public float LoadWeight
    {
        get
        {
            float weight = 0;
            foreach (var (type, pieces) in _products) weight += FinishedProductStorage.ConvertCountToWeight(pieces.Count, type);
            return weight;
        }
    }

    public float FreeSpace => Capacity - LoadWeight;

    public IReadOnlyDictionary<ProductType, List<FinishedProduct>> StorageContents => _products;

    /// <summary>Panels, slices and tempered slices, each kind with the oldest first.</summary>
    public IEnumerable<FinishedProduct> StoredProduct => _products.Values.SelectMany(static pieces => pieces);

    /// <summary>Nothing happens when there is no room.</summary>
    public void AddProduct(FinishedProduct piece)
    {
        if (FinishedProductStorage.ConvertCountToWeight(1, piece.ProductType) <= FreeSpace) _products[piece.ProductType].Add(piece);
    }

    /// <summary>The newest first; fewer when the kind runs out.</summary>
    public IReadOnlyList<FinishedProduct> TakeProduct(int count, ProductType type)
    {
        var pieces = _products[type];
        var taken = new FinishedProduct[Math.Min(count, pieces.Count)];
        for (int i = 0; i < taken.Length; i++) taken[i] = pieces.PopAtIndex(pieces.Count - 1);
        return taken;
    }

    public int GetProductCountByType(ProductType type) => _products[type].Count;

    public int GetAvailableSpaceByType(ProductType type) => FinishedProductStorage.ConvertWeightToCount(FreeSpace, type);

    public WarehouseSnapshot GetSnapshot() => new() { ID = id, StackContent = [.. StoredProduct] };
}
