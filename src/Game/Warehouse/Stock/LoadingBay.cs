namespace Velmora.Game;

/// <summary>Moves pieces between the stacks and the loaders that stand at them.</summary>
internal sealed class LoadingBay(WarehouseStock stock, WarehouseView place)
{
    public void Unload(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView loader, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        FinishedProduct[] load = [.. products];
        place.Run(Handover.ToStack.Move(load.Length, load.FirstOrDefault()?.ProductType ?? default, i => TryStore(load[i]), onCompleted));

        // A load is gone from its loader when its kind was given up in the meantime.
        bool TryStore(FinishedProduct piece)
        {
            if (stock[stack].GetAvailableSpaceByType(piece.ProductType) < 1 || !loader.Products.Contains(piece)) return false;
            loader.TakeProduct(piece);
            onEach?.Invoke(piece);
            stock.Add(stack, piece);
            return true;
        }
    }

    public void Load(int stack, int count, ProductType type, IFinishedProductLoaderView loader, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        place.Run(Handover.ToLoader.Move(count, type, TryLoad, onCompleted));

        bool TryLoad(int number)
        {
            if (stock[stack].StorageContents[type] is not [.., var piece] || !loader.AddProduct(piece)) return false;
            stock.Take(stack, 1, type);
            onEach?.Invoke(piece);
            return true;
        }
    }
}
