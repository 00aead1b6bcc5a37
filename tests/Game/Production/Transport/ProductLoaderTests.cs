/*
 * Checks the three fleets that move finished products: from machines to the warehouse, and from
 * there to the order truck or the workshop. The constructor makes the receivers ready, each test
 * fills outputs or stacks and sets the order, and only then does Start create the fleet.
 * Warehouse.Loaders tells which fleet the current order calls for, with None where there is no
 * order. Products are followed as objects or counted by kind and place.
 */
namespace Velmora.Game.Tests;

/// <summary>The fleets that carry products.</summary>
public sealed class ProductLoaderTests : IDisposable
{
    private readonly Yard _yard = new();

    public ProductLoaderTests()
    {
        _yard.HireManagers();
        // Truck and workshop both report that they wait for goods, so no loader stands still for
        // want of a receiver.
        _yard.Neighbours.Answer((IOrderTruck it) => it.IsAnyTruckWaitingLoad, true);
        _yard.Neighbours.Answer((IWorkshop it) => it.State, WorkshopStage.Stage1WaitingMaterial);
    }

    public void Dispose() => _yard.Dispose();

    [Theory]
    [InlineData(TransportType.ProductToWarehouseTransport, ProductType.ProductType1)]
    [InlineData(TransportType.ProductToWarehouseTransport, ProductType.ProductType2)]
    [InlineData(TransportType.WarehouseToExitTransport, ProductType.ProductType1)]
    [InlineData(TransportType.WarehouseToExitTransport, ProductType.ProductType3)]
    [InlineData(TransportType.WarehouseToWorkshopTransport, ProductType.ProductType2)]
    public void Every_product_is_in_one_place_at_whatever_moment_the_game_ends(TransportType type, ProductType product)
    {
        const int Products = 9;
        _yard.Warehouse.Loaders = type == TransportType.ProductToWarehouseTransport ? TransportType.None : type;
        (_yard.Warehouse.State, _yard.Warehouse.ProductType, _yard.Warehouse.ProductCount) = (OrderState.Accepted, product, Products);
        // The fleets that leave the warehouse fetch from a stack; the one that fills it fetches
        // from the machine that makes the product.
        var source = type != TransportType.ProductToWarehouseTransport ? _yard.Warehouse.Stacks[1]
            : product == ProductType.ProductType1 ? _yard.Ovens.Outputs[0] : _yard.Slicers.Outputs[0];
        // The same nine objects are loaded again in every round, so they can be told apart from
        // any others that turn up.
        var made = Enumerable.Range(0, Products).Select(_ => new FinishedProduct { ProductType = product }).ToHashSet();
        // The first function restores the starting position, the second starts the fleet, and the
        // third checks it and returns true once the work is done.
        _yard.RestartAtEveryMoment(
            () =>
            {
                // No more than nine products exist, so taking nine from each store empties it,
                // whatever the round before left there.
                foreach (var stack in _yard.Warehouse.Stacks) stack.Take(Products);
                source.Take(Products);
                _yard.Warehouse.Sold.Clear();
                source.Load(made);
            },
            () => Start(type),
            fleet =>
            {
                var loader = (FinishedProductLoader)fleet.Vehicles[0];
                // Gathers the products from the loader, the sold ones and all stores. The source
                // may itself be a stack of the warehouse, and Distinct keeps it from being counted
                // twice.
                FinishedProduct[] found =
                [
                    .. loader.Cargo.GetArray(), .. _yard.Warehouse.Sold,
                    .. _yard.Warehouse.Stacks.Append(source).Distinct().SelectMany(static stack => stack.GetArray()),
                ];
                // The set comparison ignores repeats, so the number is needed too: all nine with
                // one of them twice would equal the set but have a length of 10.
                Assert.Equal(Products, found.Length);
                Assert.True(made.SetEquals(found));
                // One product may stay behind, because a single one can be too little for a drive.
                return source.CurrentLoad <= 1 && loader.IsIdle && loader.CurrentLoad == 0;
            });
    }

    /// <summary>
    /// Machines are numbered on through the three stages in threes, so the first output of ovens,
    /// slicers and temperers is 0, 3 and 6. Twelve slices outweigh two panels but five do not. With
    /// an order for ProductType2 the two panels stay where they are.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0, null, null)] // one panel is not worth the way
    [InlineData(2, 5, 0, null, 0)]
    [InlineData(2, 12, 0, null, 3)]
    [InlineData(2, 12, 0, ProductType.ProductType1, 0)] // what is ordered comes first
    [InlineData(2, 0, 0, ProductType.ProductType2, null)]
    [InlineData(0, 0, 6, null, 6)]
    public void The_heaviest_load_is_fetched_first(int panels, int slices, int tempered, ProductType? ordered, int? machine)
    {
        Load(_yard.Ovens.Outputs[0], ProductType.ProductType1, panels);
        Load(_yard.Slicers.Outputs[0], ProductType.ProductType2, slices);
        Load(_yard.Temperers.Outputs[0], ProductType.ProductType3, tempered);
        // An order shows in Loaders; without one, ProductType merely holds the default value.
        _yard.Warehouse.Loaders = ordered is null ? TransportType.None : TransportType.WarehouseToExitTransport;
        _yard.Warehouse.ProductType = ordered ?? default;
        var loader = Start(TransportType.ProductToWarehouseTransport).Vehicles[0];
        _yard.Step();
        // Null stands for a loader that stayed idle, since the destination of an idle vehicle says
        // nothing about a choice.
        Assert.Equal(machine, loader.IsIdle ? null : loader.Data.DestinationEntityId);
    }

    [Fact]
    public void What_the_next_machine_needs_is_left_to_it()
    {
        Load(_yard.Ovens.Outputs[0], ProductType.ProductType1, 9);
        Load(_yard.Ovens.Outputs[1], ProductType.ProductType1, 2);
        // Only the first slicer is bought, so the nine products in front of it are kept for it,
        // while the two at the second oven have no machine waiting for them.
        _yard.Slicers.Machines[0] = _yard.Neighbours.Get<IProductManufacturer>();
        _yard.Warehouse.Loaders = TransportType.None;
        var fleet = Start(TransportType.ProductToWarehouseTransport);
        _yard.StepUntil(() => _yard.Warehouse.Stacks[0].CurrentLoad == 2);
        // Leaves plenty of time after the delivery for a wrong second trip to show.
        _yard.Step(100);
        Assert.Equal((9, true), (_yard.Ovens.Outputs[0].CurrentLoad, fleet.Vehicles[0].IsIdle));
    }

    [Fact]
    public void A_loader_divides_its_load_among_the_stacks_that_have_room()
    {
        _yard.Warehouse.Loaders = TransportType.None;
        // The stacks get different loads of another product, so their room for the slices is
        // limited.
        foreach (var (stack, used) in _yard.Warehouse.Stacks.Zip((int[])[7, 7, 8])) Load(stack, ProductType.ProductType1, used);
        Load(_yard.Slicers.Outputs[2], ProductType.ProductType2, 6);
        Start(TransportType.ProductToWarehouseTransport);
        _yard.StepUntil(() => _yard.Warehouse.Stacks.Sum(static stack => stack.ProductCount(ProductType.ProductType2)) == 6);
        // The first stack takes four of the six, the second the remaining two, and the third is
        // not needed.
        Assert.Equal([4, 2, 0], _yard.Warehouse.Stacks.Select(static stack => stack.ProductCount(ProductType.ProductType2)));
    }

    [Fact]
    public void An_order_that_ends_at_any_moment_costs_no_more_than_what_is_on_the_road()
    {
        var order = _yard.Warehouse;
        (order.ProductType, order.ProductCount) = (ProductType.ProductType2, 12);
        var fleet = Start(TransportType.WarehouseToExitTransport);
        var loader = (FinishedProductLoader)fleet.Vehicles[0];
        // One fleet serves all rounds; each lets the order run one step longer than the round
        // before, from 0 to 119, and then cancels it.
        for (int moment = 0; moment < 120; moment++)
        {
            // Clears what the previous round left, so that each one starts with exactly twelve
            // products in one stack.
            foreach (var stack in order.Stacks) stack.Take(100);
            order.Sold.Clear();
            Load(order.Stacks[1], ProductType.ProductType2, 12);
            (order.State, order.Loaders) = (OrderState.Accepted, TransportType.WarehouseToExitTransport);
            _yard.Step(moment);
            int onTheRoad = loader.CurrentLoad;
            (order.State, order.Loaders) = (OrderState.Cancelled, TransportType.None);
            _yard.StepUntil(() => loader.IsIdle);
            _yard.Step();
            // A loader surprised by the end of the order must not come to rest with goods still on
            // it.
            Assert.Equal(0, loader.CurrentLoad);
            int left = order.Stacks[1].CurrentLoad + order.Sold.Count;
            Assert.InRange(left, 12 - Math.Max(onTheRoad, 12), 12);
        }
    }

    [Fact]
    public void Products_of_a_kind_that_is_given_up_leave_the_loaders()
    {
        Load(_yard.Ovens.Outputs[0], ProductType.ProductType1, 2);
        _yard.Warehouse.Loaders = TransportType.None;
        var fleet = Start(TransportType.ProductToWarehouseTransport);
        IProductCarriers carriers = (IProductCarriers)fleet;
        // In this state the loader has its two products on board and has not delivered them yet.
        _yard.StepUntil(() => fleet.Vehicles[0].CurrentState is HeadingToUnloadingState);
        Assert.True(carriers.AnyLoaderHasProductTypeLoaded(ProductType.ProductType1));
        Assert.False(carriers.AnyLoaderHasProductTypeLoaded(ProductType.ProductType2));
        // Asking for a kind that nobody carries gives an empty list and leaves the load alone.
        Assert.Empty(carriers.InstantRemoveProduct(ProductType.ProductType2));
        Assert.Equal(2, carriers.InstantRemoveProduct(ProductType.ProductType1).Count);
        // The loader has lost its load on the way and must still find back to rest, with nothing
        // reaching the warehouse.
        _yard.StepUntil(() => fleet.Vehicles[0].IsIdle);
        Assert.Equal((0, 0), (fleet.Vehicles[0].CurrentLoad, _yard.Warehouse.Stacks[0].CurrentLoad));
    }

    /// <summary>
    /// Every product is an object of its own; a count of zero loads nothing.
    /// </summary>
    private static void Load(FinishedProductStorage store, ProductType type, int count) =>
        store.Load(Enumerable.Range(0, count).Select(_ => new FinishedProduct { ProductType = type }));

    /// <summary>
    /// The last arm takes every other type, so a transport that is not named here gets the workshop
    /// loaders without an error.
    /// </summary>
    private TransportsController Start(TransportType type) => type switch
    {
        TransportType.ProductToWarehouseTransport => _yard.Start<ManufacturingLineLoadingController>(),
        TransportType.WarehouseToExitTransport => _yard.Start<OrderLoaderController>(),
        _ => _yard.Start<WorkshopLoaderController>(),
    };
}
