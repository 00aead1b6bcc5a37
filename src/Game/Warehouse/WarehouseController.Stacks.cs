/*
 * Holds the contents of the warehouse as a list of stacks and works out space, load, counts and
 * value from it. BuildStacks fills the list from the saved snapshot and subscribes UpdateCapacity
 * to both sources of capacity, so a change of manager rewrites the limits and refreshes the
 * window. The sums are not stored: they walk the list each time they are read. Methods that take a
 * stack number use it as a position in the list, so BuildStacks has to run before them.
 */
namespace Velmora.Game;

/// <summary>What lies in the warehouse, and what it is worth.</summary>
public sealed partial class WarehouseController
{
    private const int Stacks = 3;

    /// <summary>
    /// Both hold positions in _warehouseStacks, so their entries have to stay within 0 to Stacks -
    /// 1.
    /// </summary>
    private static readonly int[] _storagesOrder = [0, 1, 2], _storagesOrderInverted = [2, 1, 0];

    private readonly List<WarehouseStack> _warehouseStacks = [];

    /// <summary>What a piece of each line and level is worth; good for one sum.</summary>
    private readonly Dictionary<(ProductType Type, int Line, int Level, int OptimizationLevel), double> _prices = [];

    public int TotalCapacity
    {
        get
        {
            int capacity = 0;
            foreach (var stack in _warehouseStacks) capacity += stack.Capacity;
            return capacity;
        }
    }

    public float TotalFreeSpace
    {
        get
        {
            float space = 0;
            foreach (var stack in _warehouseStacks) space += stack.FreeSpace;
            return space;
        }
    }

    public int TotalStoredItems => CountProduct1 + CountProduct2 + CountProduct3;

    /// <summary>
    /// Load is what free space leaves over, by weight rather than by pieces. With a capacity of 200
    /// and 50 free it is 150 / 2 = 75; the cast drops a fraction, so 75.9 also shows as 75.
    /// </summary>
    public int CurrentLoadPercent => (int)((TotalCapacity - TotalFreeSpace) / (TotalCapacity / 100f));

    private int CountProduct1 => GetStoredProductTypeCount(ProductType.ProductType1);

    private int CountProduct2 => GetStoredProductTypeCount(ProductType.ProductType2);

    private int CountProduct3 => GetStoredProductTypeCount(ProductType.ProductType3);

    private double EstimatedCostInStock =>
        GetEstimatedCostByType(ProductType.ProductType1) + GetEstimatedCostByType(ProductType.ProductType2)
        + GetEstimatedCostByType(ProductType.ProductType3);

    /// <summary>
    /// Picks the stack with the least load among those that have room, or null when none has. The
    /// comparison is strict, so of two equally light stacks the one earlier in the list wins.
    /// </summary>
    public int? GetStorageToAdd()
    {
        WarehouseStack? lightest = null;
        foreach (var stack in _warehouseStacks)
            if (stack.FreeSpace > 0 && (lightest is null || stack.LoadWeight < lightest.LoadWeight)) lightest = stack;
        return lightest?.Id;
    }

    public IReadOnlyList<int> GetStorageToTakeList(bool fromTop) => fromTop ? _storagesOrder : _storagesOrderInverted;

    public float GetLoadWeight(int stack) => _warehouseStacks[stack].LoadWeight;

    public int GetStorageAvailableSpace(int stack, ProductType type) => _warehouseStacks[stack].GetAvailableSpaceByType(type);

    public int ItemsInStorage(int stack, ProductType type) => _warehouseStacks[stack].GetProductCountByType(type);

    public int GetStoredProductTypeCount(ProductType type)
    {
        int count = 0;
        foreach (var stack in _warehouseStacks) count += stack.GetProductCountByType(type);
        return count;
    }

    /// <summary>
    /// Prices are cleared first, since income or markup may have changed since the last sum; within
    /// one sum, pieces of the same line and levels share a single lookup.
    /// </summary>
    public double GetEstimatedCostByType(ProductType type)
    {
        _prices.Clear();
        double sum = 0;
        foreach (var stack in _warehouseStacks)
            foreach (var piece in stack.StorageContents[type]) sum += GetProductPrice(piece);
        return sum;
    }

    public bool LoadersHaveProductTypeLoaded(ProductType type) => Array.Exists(_carriers, fleet => fleet.AnyLoaderHasProductTypeLoaded(type));

    /// <summary>Those that are saved, and empty ones up to the full number.</summary>
    private void BuildStacks()
    {
        // Saved stacks are matched by ID, not by their place in the array, so gaps, nulls and
        // another order in the save do no harm. Adding them by rising id keeps list position and
        // id equal.
        _warehouseStacks.Clear();
        var saved = _snapshot.Value?.Snapshots ?? [];
        for (int id = 0; id < Stacks; id++)
        {
            int capacity = GetCapacity(id);
            _warehouseStacks.Add(Array.Find(saved, stack => stack?.ID == id) is { } content ? new(content, capacity) : new(id, capacity));
        }
        _warehouseManager.AddOnManagerAnyStateChangeCallback(UpdateCapacity);
        _vipManagers.GetVipManagerByType(VipManagerType.OrderStorage)?.AddOnManagerAnyStateChangeCallback(UpdateCapacity);
    }

    private int GetCapacity(int stack) => _warehouseManager.GetStorageCapacity(stack) + _vipManagers.GetWarehouseManagerStorageCapacityMod(stack);

    private void UpdateCapacity()
    {
        // Only the limits change here; the contents stay, and the window is redrawn because the
        // load percentage depends on capacity.
        foreach (var stack in _warehouseStacks) stack.Capacity = GetCapacity(stack.Id);
        UpdateLoadedView();
    }

    /// <summary>A piece is priced by the machine that made it, as it was then. Pieces of panels count for their share of one.</summary>
    private double GetProductPrice(FinishedProduct piece)
    {
        var (type, line) = (piece.ProductType, piece.ManufactureId);
        // A level below 1 is raised to 1 and written back into the piece, so pieces with levels 0
        // and 1 share one price key.
        int level = piece.CreatedAtLevel = Math.Max(piece.CreatedAtLevel, 1);
        int optimization = piece.CreatedAtOptimizationLevel = Math.Max(piece.CreatedAtOptimizationLevel, 1);
        if (_prices.TryGetValue((type, line, level, optimization), out double known)) return known;

        // A line that has no manufacturer gives 0, and that is remembered for the rest of the sum
        // as well.
        double income = _getManufacturer.GetManufactureController(type)?.Manufacturer(line)?.IncomeAtLevel(level, optimization) ?? 0;
        float share = type == ProductType.ProductType3 ? 1 : FinishedProductStorage.ConvertCountToWeight(1, type);
        return _prices[(type, line, level, optimization)] = income * Settings.StoredProductPriceMarkupData.PriceMarkup(type) * share;
    }

    /// <summary>Draws a stack that has changed.</summary>
    private void UpdateStackView(int stack) => _warehouseView.UpdateView(stack, _warehouseStacks[stack].StorageContents);
}
