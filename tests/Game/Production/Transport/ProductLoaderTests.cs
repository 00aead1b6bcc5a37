namespace Velmora.Game.Tests;

/// <summary>The fleets that carry products.</summary>
public sealed class ProductLoaderTests : IDisposable
{
    private readonly Yard yard = new();

    public ProductLoaderTests()
    {
        yard.HireManagers();
        yard.Neighbours.Answers["get_IsAnyTruckWaitingLoad"] = static _ => true;
        yard.Neighbours.Answers["get_State"] = static _ => WorkshopStage.Stage1WaitingMaterial;
    }

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData(TransportType.ProductToWarehouseTransport, ProductType.ProductType1)]
    [InlineData(TransportType.ProductToWarehouseTransport, ProductType.ProductType2)]
    [InlineData(TransportType.WarehouseToExitTransport, ProductType.ProductType1)]
    [InlineData(TransportType.WarehouseToExitTransport, ProductType.ProductType3)]
    [InlineData(TransportType.WarehouseToWorkshopTransport, ProductType.ProductType2)]
    public void Every_product_is_in_one_place_at_whatever_moment_the_game_ends(TransportType type, ProductType product)
    {
        const int Products = 9;
        yard.Warehouse.Loaders = type == TransportType.ProductToWarehouseTransport ? TransportType.None : type;
        (yard.Warehouse.State, yard.Warehouse.ProductType, yard.Warehouse.ProductCount) = (OrderState.Accepted, product, Products);
        var source = type != TransportType.ProductToWarehouseTransport ? yard.Warehouse.Stacks[1]
            : product == ProductType.ProductType1 ? yard.Ovens.Outputs[0] : yard.Slicers.Outputs[0];
        int length = 1;
        for (int end = 0; end < length; end++)
        {
            foreach (var stack in yard.Warehouse.Stacks) stack.Take(Products);
            source.Take(Products);
            yard.Warehouse.Sold.Clear();
            var made = Enumerable.Range(0, Products).Select(_ => new FinishedProduct { ProductType = product }).ToHashSet();
            source.Load(made);

            var fleet = Start(type);
            yard.Step(end);
            fleet.Save();
            yard.End();
            fleet = Start(type);
            int frames = end;
            for (; source.CurrentLoad > 1 || !fleet.Vehicles[0].IsIdle || fleet.Vehicles[0].CurrentLoad > 0; frames++)
            {
                yard.Step();
                var found = source.GetArray().Concat(yard.Warehouse.Stacks.Where(stack => stack != source).SelectMany(static stack => stack.GetArray()))
                    .Concat(yard.Warehouse.Sold).Concat(fleet.Vehicles.SelectMany(static vehicle => ((FinishedProductLoader)vehicle).Cargo.GetArray())).ToArray();
                Assert.Equal(Products, found.Length);
                Assert.True(made.SetEquals(found));
                Assert.True(frames < 3000, $"Ended at {end}, it does not go on: {fleet.Vehicles[0].Data.StateName}, {fleet.Vehicles[0].CurrentLoad}");
            }
            fleet.Reset();
            yard.End();
            if (end == 0) length = frames;
        }
        Assert.True(length > 20);
    }

    private TransportsController Start(TransportType type) => type switch
    {
        TransportType.ProductToWarehouseTransport => yard.Start<ManufacturingLineLoadingController>(),
        TransportType.WarehouseToExitTransport => yard.Start<OrderLoaderController>(),
        _ => yard.Start<WorkshopLoaderController>(),
    };
}
