/*
 * Keeps the products on a lift as a list of a single type, and after each change redraws the stack
 * from that list and tells the lift whether it is empty.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle that carries a stack of products on a lift.</summary>
public abstract class BaseProductLoaderView : TransportViewBase, IFinishedProductLoaderView
{
    [SceneData] internal StorageStackView _items = null!;

    private readonly List<FinishedProduct> _productsLoaded = [];
    private ProductType _currentProductTypeLoaded;

    public IReadOnlyList<FinishedProduct> Products => _productsLoaded;

    public bool AddProduct(FinishedProduct product)
    {
        // The first product on an empty vehicle sets the type; until the list is empty again,
        // another type gets false and changes nothing.
        if (_productsLoaded.Count == 0) _currentProductTypeLoaded = product.ProductType;
        if (product.ProductType != _currentProductTypeLoaded) return false;
        _productsLoaded.Add(product);
        Redraw();
        MakeSound();
        return true;
    }

    public void TakeProduct(FinishedProduct product)
    {
        _productsLoaded.Remove(product);
        Redraw();
        MakeSound();
    }

    public void FlushStorage()
    {
        _productsLoaded.Clear();
        Redraw();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // No product has been drawn yet, so the lift is told here that it is empty; its plan rises
        // only with a load.
        ShowEmpty(true);
    }

    protected override void ShowRolling(bool isRolling)
    {
        base.ShowRolling(isRolling);
        if (isRolling) _items.PlayMove();
        else _items.PlayIdle();
    }

    private void Redraw()
    {
        _items.UpdateView(_currentProductTypeLoaded, _productsLoaded);
        ShowEmpty(_productsLoaded.Count == 0);
    }

    private void MakeSound() => PlaySound(AudioController.BerryBoxPlaceTrigger);
}
