/*
 * Offers testers buttons that fill or empty the stock and claim an order's reward. Changes go
 * through WarehouseStock, whose Add and Take redraw the stack and raise Changed, so nothing needs
 * refreshing here.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse's tab of the debug menu.</summary>
internal sealed class WarehouseCheats(WarehouseStock stock, OrderRewards rewards, ManualOrders sales)
{
    private static readonly Colour Red = Colour.From(1, 0, 0), Cyan = Colour.From(0, 1, 1);

    public CheatTab Tab => new("Warehouse",
        new ButtonCheatItem("Add Product1", () => Add(1, ProductType.ProductType1)),
        new ButtonCheatItem("Add 10 Product1", () => Add(10, ProductType.ProductType1)),
        new ButtonCheatItem("Add Product2", () => Add(1, ProductType.ProductType2, Red)),
        new ButtonCheatItem("Add 10 Product2", () => Add(10, ProductType.ProductType2, Red)),
        new ButtonCheatItem("Add Product3", () => Add(1, ProductType.ProductType3, Cyan)),
        new ButtonCheatItem("Empty", MakeStorateEmpty),
        new ButtonCheatItem("Fake claim order reward", FakeClaim));

    private void Add(int count, ProductType type, Colour? tint = null)
    {
        // The stack is chosen anew for each piece, so ten pieces spread towards the lightest
        // stacks; the loop ends early once no stack has free space.
        for (int i = 0; i < count && stock.GetStorageToAdd() is { } stack; i++)
        {
            var piece = new FinishedProduct(type, 0, 1, 1);
            if (tint is { } colour) piece.Color = colour;
            stock.Add(stack, piece);
        }
    }

    private void MakeStorateEmpty()
    {
        // The huge count means all: a stack hands out no more than it holds.
        for (int stack = 0; stack < WarehouseStock.StackCount; stack++)
            foreach (var type in WarehouseStock.Kinds) stock.Take(stack, int.MaxValue, type);
    }

    /// <summary>Without a reward to claim it only counts as a claim, for tasks and for the manager who waits for some.</summary>
    private void FakeClaim()
    {
        if (sales.Completed is null) rewards.CountClaim();
        else sales.ClaimManualOrderReward();
    }
}
