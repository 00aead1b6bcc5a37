/*
 * Plays warehouse and order in one object, so that loaders can fill stacks, empty them and hand
 * products over without a real warehouse. AddToStorage, TakeFromStorage and SubmitProduct only
 * queue a move through Move; the products change hands later, in Tick, which the yard calls once a
 * frame. Tests set the order through Loaders, State, ProductType and ProductCount and read the
 * result from Stacks and Sold.
 */
namespace Velmora.Game.Tests;

/// <summary>Three stacks of products and the order that empties them. With every tick one product changes hands for each vehicle.</summary>
internal sealed class Warehouse : IStoreAtWork, IWarehouse, IOrders, IOrder
{
    private static readonly int[] Down = [0, 1, 2], Up = [2, 1, 0];

    /// <summary>
    /// Left counts the ticks still to go, Step does the work of one tick, and End is called once
    /// Left is 0.
    /// </summary>
    private readonly List<(int Left, Action Step, Action? End)> _moves = [];

    public FinishedProductStorage[] Stacks { get; } = [new() { Capacity = 8 }, new() { Capacity = 8 }, new() { Capacity = 8 }];

    public List<FinishedProduct> Sold { get; } = [];

    /// <summary>Whom the order is for; none when there is no order.</summary>
    public TransportType Loaders { get; set; } = TransportType.WarehouseToExitTransport;

    /// <summary>
    /// Nothing in this class changes it, not even a full delivery; the test decides when an order
    /// moves on.
    /// </summary>
    public OrderState State { get; set; }

    public ProductType ProductType { get; set; }

    public int ProductCount { get; set; }

    public int CollectedProduct => Sold.Count;

    public int TotalCapacity => Stacks.Sum(static stack => stack.Capacity);

    public float TotalFreeSpace => Stacks.Sum(static stack => stack.Capacity - stack.CurrentLoadWeight);

    public int TotalStoredItems => Stacks.Sum(static stack => stack.CurrentLoad);

    /// <summary>
    /// Callbacks of a move cut short are not called. Stacks and Sold keep what has already changed
    /// hands.
    /// </summary>
    public void Drop() => _moves.Clear();

    public void Tick()
    {
        // Goes by index because a callback may queue another move, which would break a foreach.
        // Such a move gets its first step in the same tick.
        for (int i = 0; i < _moves.Count; i++)
        {
            _moves[i].Step();
            _moves[i] = _moves[i] with { Left = _moves[i].Left - 1 };
        }
        foreach (var done in _moves.FindAll(static move => move.Left == 0))
        {
            // Removed before End is called, since End may queue the next move. FindAll has made a
            // list of its own, so changing _moves here is possible; what End queues waits for the
            // next tick.
            _moves.Remove(done);
            done.End?.Invoke();
        }
    }

    /// <summary>
    /// The first stack with weight to spare. With weights of 8, 3 and 0 and a capacity of 8 it is
    /// stack 1; when all are full FindIndex gives -1 and the answer is null.
    /// </summary>
    public int? GetStorageToAdd() =>
        Array.FindIndex(Stacks, static stack => stack.CurrentLoadWeight < stack.Capacity) is >= 0 and var stack ? stack : null;

    public IReadOnlyList<int> GetStorageToTakeList(bool fromTop) => fromTop ? Down : Up;

    public float GetLoadWeight(int stack) => Stacks[stack].CurrentLoadWeight;

    /// <summary>
    /// Capacity is a weight, so the free part has to be turned into a number of products of this
    /// type.
    /// </summary>
    public int GetStorageAvailableSpace(int stack, ProductType type) =>
        FinishedProductStorage.ConvertWeightToCount(Stacks[stack].Capacity - Stacks[stack].CurrentLoadWeight, type);

    public int ItemsInStorage(int stack, ProductType type) => Stacks[stack].ProductCount(type);

    public int GetStoredProductTypeCount(ProductType type) => Stacks.Sum(stack => stack.ProductCount(type));

    public double GetEstimatedCostByType(ProductType type) => 0;

    public bool LoadersHaveProductTypeLoaded(ProductType type) => false;

    public void AddToStorage(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        Move(products, product => Stacks[stack].Load(product), onEach, onCompleted);

    /// <summary>
    /// The products are chosen now but leave the stack tick by tick. If 2 of the type are there and
    /// 5 are asked for, the move has 2 ticks.
    /// </summary>
    public void TakeFromStorage(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        Move([.. Stacks[stack].GetArray().Where(product => product.ProductType == type).TakeLast(count)], Stacks[stack].Take, onEach, onCompleted);

    /// <summary>
    /// The warehouse is its own order; loaders of another type than Loaders get null.
    /// </summary>
    public IOrder? GetCurrentOrderFor(TransportType loaders) => loaders == Loaders ? this : null;

    public ProductType? GetCurrentOrderProductType() => Loaders == TransportType.None ? null : ProductType;

    public void SubmitProduct(
        IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        Move(products, Sold.Add, onEach, onCompleted);

    // What no loader asks for.
    public event Action? OnOrderComplete { add { } remove { } }
    public IOrder? CurrentOrder => this;
    public bool ManualOrderIsAvailable => false;
    public bool HasOpenSale => false;

    public bool HasUnclaimedSale => false;
    public bool IsWorkshopOrderGenerated => false;
    public OrderType Type => OrderType.ManualSale;
    /// <summary>
    /// Throwing makes a test fail as soon as a fleet begins to use one of these, instead of going
    /// on with an invented answer.
    /// </summary>
    public void RemoveProductType(params IReadOnlyList<ProductType> types) => throw new NotSupportedException();
    public void PrepareForFullWorkshopTutorialStep() => throw new NotSupportedException();
    public void CollectItem() => throw new NotSupportedException();
    public void CancelOrder() => throw new NotSupportedException();
    public OrderSnapshot GetSnapshot() => throw new NotSupportedException();
    public string GetRewardString(bool withoutDescription) => throw new NotSupportedException();
    public string GetRewardStringForNewOrdersBlock() => throw new NotSupportedException();

    private void Move(IReadOnlyList<FinishedProduct> products, Action<FinishedProduct> step, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        int next = 0;
        _moves.Add((products.Count, () =>
        {
            // The product changes hands before onEach hears of it, so the callback finds the stack
            // or Sold already up to date.
            step(products[next]);
            onEach?.Invoke(products[next++]);
        }, onCompleted));
    }
}
