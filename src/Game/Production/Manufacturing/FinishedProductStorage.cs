namespace Velmora.Game;

/// <summary>A stack of products, and how much room they take: a panel as much as four slices.</summary>
public sealed class FinishedProductStorage : IFinishedProductStorage
{
    private readonly List<FinishedProduct> _items = [];

    public int Capacity { get; set; }

    public int CurrentLoad => _items.Count;

    public bool IsSpaceAvailable => CurrentLoad < Capacity;

    public float CurrentLoadWeight
    {
        get
        {
            float weight = 0;
            foreach (var item in _items) weight += ConvertCountToWeight(1, item.ProductType);
            return weight;
        }
    }

    /// <summary>The type of the lowest product; that of a panel when the stack is empty.</summary>
    public ProductType BottomType => _items.Count > 0 ? _items[0].ProductType : ProductType.ProductType1;

    public static float ConvertCountToWeight(int count, ProductType type) => PiecesPerWeight(type) is > 0 and var pieces ? (float)count / pieces : 0;

    /// <summary>How many whole pieces fit into a weight.</summary>
    public static int ConvertWeightToCount(float weight, ProductType type) => (int)MathF.Floor(weight * PiecesPerWeight(type));

    /// <summary>How many pieces it takes to cover so many units, of which a panel has four and a slice one.</summary>
    public static int ConvertUnifiedToCount(int units, ProductType type) => (int)Math.Ceiling((double)units / UnitsPerPiece(type));

    /// <summary>How many whole pieces are in so many units.</summary>
    public static int ConvertUnifiedToCountFloor(int units, ProductType type) => (int)Math.Floor((double)units / UnitsPerPiece(type));

    public void Load(params IEnumerable<FinishedProduct> products) => _items.AddRange(products);

    public int ProductCount(ProductType type)
    {
        int count = 0;
        foreach (var item in _items)
            if (item.ProductType == type) count++;
        return count;
    }

    public FinishedProduct? Take() => Take(1) is [var top] ? top : null;

    public void Take(FinishedProduct product) => _items.Remove(product);

    public IReadOnlyList<FinishedProduct> Take(int count)
    {
        var taken = Peek(count);
        _items.RemoveRange(_items.Count - taken.Count, taken.Count);
        return taken;
    }

    public IReadOnlyList<FinishedProduct> Peek(int count) => [.. _items.TakeLast(count)];

    public FinishedProduct[] GetArray() => [.. _items];

    private static int UnitsPerPiece(ProductType type) => type == ProductType.ProductType1 ? 4 : 1;

    private static int PiecesPerWeight(ProductType type) => type switch
    {
        ProductType.ProductType1 => 1,
        ProductType.ProductType2 or ProductType.ProductType3 => 4,
        _ => 0,
    };
}
