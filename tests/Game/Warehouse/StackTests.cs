/*
 * Checks what the warehouse holds, from a single WarehouseStack to the whole store with its
 * loaders, its pointer and its manager. Room is counted by weight: a panel weighs 1 and a slice a
 * quarter, so counts of pieces and free space differ. The whole-store tests work through a
 * Depository, whose Store brings goods to a numbered stack and returns the loader with what found
 * no room. Restarts and a change of tier show what is kept.
 */
using Velmora.Engine;
using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>What lies in the warehouse.</summary>
public sealed class StackTests
{
    [Fact]
    public void A_stack_is_full_by_weight_and_gives_the_newest_piece_of_a_kind_first()
    {
        var stack = new WarehouseStack(0, 10);
        Fill(stack, Panel, 9);
        Fill(stack, Slice, 3);
        // Nine panels and three slices weigh 9.75 of 10. The quarter left is too small for a panel
        // but takes one tempered piece.
        Assert.Equal((0, 1), (stack.GetAvailableSpaceByType(Panel), stack.GetAvailableSpaceByType(Tempered)));
        // This panel is refused, and so is the slice after the marked one, which fills the stack
        // to exactly 10.
        Fill(stack, Panel, 1);
        var last = new FinishedProduct { ProductType = Slice };
        stack.AddProduct(last);
        Fill(stack, Slice, 1);
        Assert.Equal((9, 4, 0f), (stack.GetProductCountByType(Panel), stack.GetProductCountByType(Slice), stack.FreeSpace));
        Assert.Equal([last], stack.TakeProduct(1, Slice));
        Assert.Empty(stack.TakeProduct(5, Tempered));

        // A snapshot restored into a smaller stack loses what doesn't fit: of nine panels eight
        // remain.
        Assert.Equal(8, new WarehouseStack(stack.GetSnapshot(), 8).GetProductCountByType(Panel));
    }

    [Fact]
    public void Loaders_are_sent_to_the_lightest_stack_and_keep_what_finds_no_room()
    {
        using var place = new Depository();
        var warehouse = place.Warehouse;
        // The sums below show how the 25 are shared out: 10, 10 and 5 for stacks 0, 1 and 2.
        Assert.Equal((25, 0), (warehouse.TotalCapacity, warehouse.GetStorageToAdd()));
        Assert.Equal(2, place.Store(0, Panel, 12).Products.Count);
        place.Store(1, Panel, 5);
        place.Store(2, Panel, 5);
        // Stack 0 is full with 10 and stack 2 with 5, so only stack 1 has room.
        Assert.Equal(1, warehouse.GetStorageToAdd());

        place.Store(1, Slice, 9);
        // Twenty panels and nine slices weigh 22.25 of 25, which is 89%. One slice more makes
        // 22.5, or 90%, and there the pointer appears.
        Assert.Equal((89, false), (place.Game.Get<ISuddenSale>().CurrentLoadPercent, place.Game.Sees(nameof(PointerButton))));
        place.Store(1, Slice, 1);
        Assert.Equal((90, true), (place.Game.Get<ISuddenSale>().CurrentLoadPercent, place.Game.Sees(nameof(PointerButton))));
        place.Store(1, Slice, 10);
        // No stack has room, so the index is null, not a number that a loader could be sent to.
        Assert.Equal((null, 40, 0f), (warehouse.GetStorageToAdd(), warehouse.TotalStoredItems, warehouse.TotalFreeSpace));

        place.HireManager();
        Assert.True(warehouse.TotalFreeSpace > 0);
    }

    [Fact]
    public void The_pointer_shows_the_warehouse_as_the_city_has_it()
    {
        using var place = new Depository(new GameSetup { City = CityEventType.Water });
        foreach (int stack in (int[])[0, 1, 2]) place.Store(stack, Panel, 10);
        place.Game.Pass(1);
        Assert.Equal(new ModelPicture("warehouse/hall@water"), place.Game.Get<PointerButton>().ImageSecondary.Sprite!.Look);
    }

    [Theory]
    [InlineData(CityEventType.None)]
    [InlineData(CityEventType.Asia)]
    public void Its_first_manager_makes_at_least_half_as_much_room_again(CityEventType city)
    {
        using var place = new Depository(new GameSetup { City = city });
        int before = place.Warehouse.TotalCapacity;
        place.HireManager();
        // A warehouse of 25 would have to grow to between 37.5 and 75.
        Assert.InRange(place.Warehouse.TotalCapacity, 1.5 * before, 3 * before);
    }

    [Fact]
    public void A_piece_is_in_exactly_one_place_in_every_frame()
    {
        using var place = new Depository();
        var loader = new Loader(Panel, 3);
        // Copied first, because the loader's own list shrinks while the pieces are stored.
        FinishedProduct[] pieces = [.. loader.Products];
        int carried = pieces.Length;
        double start = Clock.Time;

        Watch(done => place.Warehouse.AddToStorage(0, pieces, loader, _ => carried--, done));
        // Each piece takes .7 seconds, so three take about 2.1.
        Assert.Equal(3 * .7, Clock.Time - start, tolerance: .1);
        Assert.Equal((0, 3),
            (carried, place.Game.Get<LocationView>().GetWarehouseView().Object.GetAllBelow<FinishedProductStorageItemView>().Length));

        // Five are asked for and three are there: the call must still finish. They come back
        // newest first, hence the reversed order.
        Watch(done => place.Warehouse.TakeFromStorage(0, 5, Panel, loader, _ => carried++, done));
        Assert.Equal(pieces.Reverse(), loader.Products);

        void Watch(Action<Action> work)
        {
            bool isDone = false;
            work(() => isDone = true);
            place.Game.Until(() =>
            {
                // Checked on every frame, the last one included, since it runs before isDone is
                // returned. A piece counted both in hand and in store, or in neither, breaks the
                // sum of 3.
                Assert.Equal((pieces.Length, carried), (carried + place.Warehouse.TotalStoredItems, loader.Products.Count));
                return isDone;
            });
        }
    }

    [Fact]
    public void Pieces_keep_their_worth_over_a_restart_and_are_gone_with_a_new_tier()
    {
        using var place = new Depository();
        place.Store(0, Panel, 1);
        place.Store(2, Slice, 4);
        place.Store(1, Tempered, 1);
        place.Game.Restart();
        Assert.Equal([6, 5, 4],
            ((ProductType[])[Panel, Slice, Tempered]).Select(type => Math.Round(place.Warehouse.GetEstimatedCostByType(type), 5)));
        Assert.Equal(4, place.Warehouse.ItemsInStorage(2, Slice));

        // A new tier empties the store and takes the offers away, unlike the restart above.
        place.Game.Get<IPrestige>().ChangeToLevel(2);
        place.Game.AwaitScene();
        Assert.Equal((0, false), (place.Warehouse.TotalStoredItems, place.HasOffers));
    }

    private static void Fill(WarehouseStack stack, ProductType type, int count)
    {
        // Pieces that find no room are dropped without a word, and the first test relies on this
        // when it overfills its stack.
        for (int i = 0; i < count; i++) stack.AddProduct(new FinishedProduct { ProductType = type });
    }
}
