namespace Velmora.Game.Tests;

/// <summary>What lies in the warehouse.</summary>
public sealed class StackTests : IDisposable
{
    private const ProductType Panel = ProductType.ProductType1, Slice = ProductType.ProductType2, Tempered = ProductType.ProductType3;

    private readonly Depository place = new();

    private WarehouseController Warehouse => place.Warehouse;

    public void Dispose() => place.Dispose();

    [Fact]
    public void A_stack_is_full_by_weight_and_gives_the_newest_piece_of_a_kind_first()
    {
        var stack = new WarehouseStack(0, 10);
        Fill(stack, Panel, 9);
        Fill(stack, Slice, 3);
        Assert.Equal((0, 1), (stack.GetAvailableSpaceByType(Panel), stack.GetAvailableSpaceByType(Tempered)));
        Fill(stack, Panel, 1);
        var last = new FinishedProduct { ProductType = Slice };
        stack.AddProduct(last);
        Fill(stack, Slice, 1);
        Assert.Equal((9, 4, 0f), (stack.GetProductCountByType(Panel), stack.GetProductCountByType(Slice), stack.FreeSpace));
        Assert.Equal([last], stack.TakeProduct(1, Slice));
        Assert.Empty(stack.TakeProduct(5, Tempered));

        Assert.Equal(8, new WarehouseStack(stack.GetSnapshot(), 8).GetProductCountByType(Panel));
    }

    [Fact]
    public void Loaders_are_sent_to_the_lightest_stack_with_room()
    {
        Assert.Equal((25, 0, 0), (Warehouse.TotalCapacity, Warehouse.CurrentLoadPercent, Warehouse.GetStorageToAdd()));
        place.Store(0, Panel, 10);
        Assert.Equal(1, Warehouse.GetStorageToAdd());
        place.Store(1, Panel, 5);
        place.Store(2, Panel, 5);
        Assert.Equal(1, Warehouse.GetStorageToAdd());
        place.Store(1, Slice, 20);
        Assert.Null(Warehouse.GetStorageToAdd());
        Assert.Equal((100, 40, 0f), (Warehouse.CurrentLoadPercent, Warehouse.TotalStoredItems, Warehouse.TotalFreeSpace));
    }

    [Fact]
    public void A_piece_belongs_to_the_stack_in_the_moment_in_which_the_loader_lets_go_of_it()
    {
        var loader = new Depository.Loader();
        var pieces = Enumerable.Range(0, 3).Select(_ => new FinishedProduct { ProductType = Panel }).ToArray();
        foreach (var piece in pieces) loader.AddProduct(piece);
        int carried = pieces.Length;
        bool done = false;
        Warehouse.AddToStorage(0, pieces, loader, _ => carried--, () => done = true);
        for (int frames = 0; !done; frames++)
        {
            Assert.Equal(pieces.Length, carried + Warehouse.ItemsInStorage(0, Panel));
            Assert.InRange(frames, 0, 70);
            place.Step();
        }
        Assert.Equal((0, 3, 3), (loader.Products.Count, Warehouse.ItemsInStorage(0, Panel), place.View.Object.GetAllBelow<FinishedProductStorageItemView>().Length));

        done = false;
        Warehouse.TakeFromStorage(0, 5, Panel, loader, _ => carried++, () => done = true);
        while (!done) place.Step();
        Assert.Equal((3, 0), (carried, Warehouse.TotalStoredItems));
        Assert.Equal(pieces.Reverse(), loader.Products);
    }

    [Fact]
    public void Pieces_are_worth_a_share_of_what_their_machine_earned()
    {
        place.Store(0, Panel, 1);
        place.Store(0, Slice, 4);
        place.Store(1, Tempered, 1);
        Assert.Equal([6, 5, 4], Depository.Products.Select(type => Math.Round(Warehouse.GetEstimatedCostByType(type), 5)));
    }

    [Fact]
    public void The_stock_outlives_a_restart_unless_the_factory_begins_anew()
    {
        place.Store(2, Slice, 7);
        place.Store(1, Panel, 2);
        Warehouse.Save();
        place.Restart();
        Assert.Equal((7, 2, 9), (Warehouse.ItemsInStorage(2, Slice), Warehouse.ItemsInStorage(1, Panel), Warehouse.TotalStoredItems));
        Warehouse.Reset();
        place.Restart();
        Assert.Equal((25, 0), (Warehouse.TotalCapacity, Warehouse.TotalStoredItems));
    }

    [Fact]
    public void A_sudden_sale_ends_by_itself_even_after_a_restart()
    {
        Warehouse.SetActiveSuddenSale(true, 20);
        place.Restart();
        place.Pass(19);
        Assert.True(Warehouse.IsSuddenSaleActive);
        place.Neighbours.Told();
        place.Pass(2);
        Assert.False(Warehouse.IsSuddenSaleActive);
        Assert.Single(place.Neighbours.Told(), nameof(ISpeedMod.InvokeOnSpeedModChange));
    }

    private static void Fill(WarehouseStack stack, ProductType type, int count)
    {
        for (int i = 0; i < count; i++) stack.AddProduct(new FinishedProduct { ProductType = type });
    }
}
