/*
 * Runs each transfer as a coroutine on the warehouse view, so callers learn of its progress
 * through onEach for a piece and onCompleted for the end. Pauses scale with the weight of a piece:
 * unloading one of weight 1 takes 0.2 + 0.5 = 0.7 seconds, one of weight 0.25 only 0.175.
 */
using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How products change between stacks and loaders: one after the other, panels more slowly.</summary>
public sealed partial class WarehouseController
{
    public void AddToStorage(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        _warehouseView.Run(Unload(stack, products, view, onEach, onCompleted));

    public void TakeFromStorage(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted) =>
        _warehouseView.Run(Load(stack, count, type, view, onEach, onCompleted));

    private IEnumerator Unload(
        int stack, IReadOnlyList<FinishedProduct> products, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        foreach (var product in products)
        {
            // Weighed per piece, since a load may mix kinds; Load has a single kind and weighs
            // once.
            float weight = FinishedProductStorage.ConvertCountToWeight(1, product.ProductType);
            view.TakeProduct(product);
            yield return Wait.Seconds(weight * .2f);
            // The caller hears of the piece before it is on the stack, so onEach must not count on
            // finding it there.
            onEach?.Invoke(product);
            _warehouseStacks[stack].AddProduct(product);
            UpdateStackView(stack);
            yield return Wait.Seconds(weight * .5f);
        }
        // An empty load also gets here, without any pause, and still reports completion.
        UpdateLoadedView();
        onCompleted?.Invoke();
    }

    /// <summary>Ends early when nothing is left, or when the loader does not take any more.</summary>
    private IEnumerator Load(
        int stack, int count, ProductType type, IFinishedProductLoaderView view, Action<FinishedProduct>? onEach, Action? onCompleted)
    {
        float weight = FinishedProductStorage.ConvertCountToWeight(1, type);
        for (int i = 0; i < count && _warehouseStacks[stack].TakeProduct(type) is { } product; i++)
        {
            onEach?.Invoke(product);
            UpdateLoadedView();
            UpdateStackView(stack);
            yield return Wait.Seconds(weight * .2f);
            if (!view.AddProduct(product)) break;
            yield return Wait.Seconds(weight * .3f);
        }
        // Also reached after an early end, so completion does not prove that the full count was
        // moved.
        onCompleted?.Invoke();
    }
}
