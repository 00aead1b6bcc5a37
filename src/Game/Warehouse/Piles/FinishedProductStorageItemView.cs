using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One piece of product as it lies on a stack, in the colour it was made in.</summary>
public sealed class FinishedProductStorageItemView : Component
{
    private static readonly Dictionary<(ProductType, Colour), Material> ProductMaterials = [];
    private static readonly int IsMoveAnimatorProperty = Animator.Id("IsMove");

    [SceneData] private ProductType _productType;
    [SceneData] private ModelView _renderer = null!;

    static FinishedProductStorageItemView() => Host.AddReset(nameof(FinishedProductStorageItemView), ResetMaterials);

    public static void Build(SceneObject produce, ProductType type, ModelView model) =>
        produce.Add(new FinishedProductStorageItemView { _productType = type, _renderer = model });

    /// <summary>Pieces of one kind and colour share it.</summary>
    public static Material GetMaterial(ProductType type, Colour colour, Material? source)
    {
        var key = (type, colour with { A = byte.MaxValue });
        if (ProductMaterials.TryGetValue(key, out var known)) return known;
        var material = source?.Copy() ?? new Material($"{type}");
        material.SetColour("_Color", key.Item2);
        return ProductMaterials[key] = material;
    }

    public static void ResetMaterials() => ProductMaterials.Clear();

    /// <summary>Panels keep their own colour, and so do pieces that were never given one.</summary>
    public void UpdateItemView(FinishedProduct piece)
    {
        if (piece.ProductType != _productType || _productType == ProductType.ProductType1) return;
        _renderer.Material = piece.Color.A == 0 ? null : GetMaterial(_productType, piece.Color, _renderer.Material);
    }

    public void SetShadow(bool isThrown) => _renderer.ThrowsShadow = isThrown;

    public void PlayMove() => Get<Animator>()?.Set(IsMoveAnimatorProperty, true);

    public void PlayIdle() => Get<Animator>()?.Set(IsMoveAnimatorProperty, false);
}
