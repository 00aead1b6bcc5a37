namespace Velmora.Game;

/// <summary>What lies on the three stacks of the warehouse. Their piles in the town follow every change.</summary>
internal sealed class WarehouseStock
{
    public const int StackCount = 3;

    /// <summary>From this load on, in per cent, the player is warned.</summary>
    public const int NearlyFull = 90;

    private readonly WarehouseStack[] _warehouseStacks = new WarehouseStack[StackCount];
    private readonly Func<int, int> _capacityOf;
    private readonly ProductPrices _prices;
    private readonly WarehouseView _view;

    /// <param name="saved">A stack that is not among them begins empty.</param>
    public WarehouseStock(WarehouseSnapshot[] saved, Func<int, int> capacityOf, ProductPrices prices, WarehouseView view)
    {
        _capacityOf = capacityOf;
        _prices = prices;
        _view = view;
        for (int id = 0; id < StackCount; id++)
        {
            var content = Array.Find(saved, stack => stack?.ID == id);
            _warehouseStacks[id] = content is null ? new(id, capacityOf(id)) : new(content, capacityOf(id));
            Redraw(id);
        }
    }

    /// <summary>A piece came or left, or the stacks have grown.</summary>
    public event Action? Changed;

    /// <summary>Panels, slices and tempered slices.</summary>
    public static ReadOnlySpan<ProductType> Kinds => [ProductType.ProductType1, ProductType.ProductType2, ProductType.ProductType3];

    public int TotalCapacity
    {
        get
        {
            int capacity = 0;
            foreach (var stack in _warehouseStacks) capacity += stack.Capacity;
            return capacity;
        }
    }

    public float CurrentLoadWeight
    {
        get
        {
            float weight = 0;
            foreach (var stack in _warehouseStacks) weight += stack.LoadWeight;
            return weight;
        }
    }

    public int CurrentLoadPercent => (int)(CurrentLoadWeight * 100 / TotalCapacity);

    public int TotalStoredItems => Count(ProductType.ProductType1) + Count(ProductType.ProductType2) + Count(ProductType.ProductType3);

    public bool IsEmpty => TotalStoredItems == 0;

    public double EstimatedCostInStock => _prices.Sum(Pieces);

    /// <summary>To be read only: pieces come and go through <see cref="Add"/> and <see cref="Take"/>.</summary>
    public WarehouseStack this[int id] => _warehouseStacks[id];

    private IEnumerable<FinishedProduct> Pieces => _warehouseStacks.SelectMany(static stack => stack.StoredProduct);

    public static bool Holds(ProductType type) => type is >= ProductType.ProductType1 and <= ProductType.ProductType3;

    public int Count(ProductType type)
    {
        int count = 0;
        foreach (var stack in _warehouseStacks) count += stack.GetProductCountByType(type);
        return count;
    }

    public double GetEstimatedCostByType(ProductType type) => _prices.Sum(Pieces.Where(piece => piece.ProductType == type));

    /// <summary>That of the average piece in stock, or of a new one while there is none.</summary>
    public double PiecePrice(ProductType type) => Count(type) is > 0 and var count ? GetEstimatedCostByType(type) / count : _prices.OfNewPiece(type);

    /// <summary>The lightest stack with room; null when all are full.</summary>
    public int? GetStorageToAdd()
    {
        WarehouseStack? lightest = null;
        foreach (var stack in _warehouseStacks)
            if (stack.FreeSpace > 0 && (lightest is null || stack.LoadWeight < lightest.LoadWeight)) lightest = stack;
        return lightest?.Id;
    }

    /// <summary>Nothing happens when there is no room.</summary>
    public void Add(int stack, FinishedProduct piece)
    {
        _warehouseStacks[stack].AddProduct(piece);
        Redraw(stack);
    }

    /// <summary>Takes the newest pieces of a kind off a stack.</summary>
    public IReadOnlyList<FinishedProduct> Take(int stack, int count, ProductType type)
    {
        var taken = _warehouseStacks[stack].TakeProduct(count, type);
        Redraw(stack);
        return taken;
    }

    public void UpdateCapacity()
    {
        foreach (var stack in _warehouseStacks) stack.Capacity = _capacityOf(stack.Id);
        Changed?.Invoke();
    }

    public WarehouseSnapshot[] GetSnapshots() => [.. _warehouseStacks.Select(static stack => stack.GetSnapshot())];

    private void Redraw(int stack)
    {
        _view.UpdateView(stack, _warehouseStacks[stack].StorageContents);
        Changed?.Invoke();
    }
}
