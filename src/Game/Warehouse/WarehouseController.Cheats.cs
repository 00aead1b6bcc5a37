/*
 * Registers a debug tab whose buttons work directly on the controller's own stacks. Because they
 * bypass any wrapper, each change must be followed by UpdateStackView for the stack and, once all
 * pieces are done, by UpdateLoadedView for the total.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The warehouse for testers.</summary>
public sealed partial class WarehouseController
{
    private void AddCheats() => _cheats.RegisterTab(new CheatTab("Warehouse",
        Button("Add Product1", () => AddProducts(ProductType.ProductType1, 1)),
        Button("Add 10 Product1", () => AddProducts(ProductType.ProductType1, 10)),
        Button("Add Product2", () => AddProducts(ProductType.ProductType2, 1)),
        Button("Add 10 Product2", () => AddProducts(ProductType.ProductType2, 10)),
        Button("Add Product3", () => AddProducts(ProductType.ProductType3, 1)),
        Button("Empty", MakeStorateEmpty)));

    private static ButtonCheatItem Button(string name, Action onClick) => new(name, onClick, Colour.White, DeleteOnClick: false, Key.F13);

    private void AddProducts(ProductType type, int count)
    {
        // Asks for a stack before each piece, so the load spreads, and stops short of the count
        // when none is offered.
        for (int i = 0; i < count && GetStorageToAdd() is { } stack; i++)
        {
            // The parameterless constructor draws no number from the counter: ID stays 0, and both
            // levels keep their default of 1.
            var piece = new FinishedProduct { ProductType = type };
            if (type == ProductType.ProductType2) piece.Color = Colour.From(1, 0, 0);
            if (type == ProductType.ProductType3) piece.Color = Colour.From(0, 1, 1);
            _warehouseStacks[stack].AddProduct(piece);
            UpdateStackView(stack);
        }
        UpdateLoadedView();
    }

    private void MakeStorateEmpty()
    {
        foreach (var stack in _warehouseStacks)
        {
            // Pieces leave one at a time until the stack answers null for that kind.
            foreach (var type in stack.StorageContents.Keys)
                while (stack.TakeProduct(type) is not null) { }
            UpdateStackView(stack.Id);
        }
        UpdateLoadedView();
    }
}
