using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// A pile of products on a store, a machine or a loader. Panels fill whole slots, row by row; slices and then tempered slices follow
/// behind them, four to a slot.
/// </summary>
public sealed class StorageStackView : Component
{
    private const int InSlot = 4;

    /// <summary>In the order in which they are piled up.</summary>
    private static readonly (ProductType Type, ProducePoolType Still, ProducePoolType Animated)[] Kinds =
    [
        (ProductType.ProductType1, ProducePoolType.FinishedProduct1, ProducePoolType.FinishedProductAnimated1),
        (ProductType.ProductType2, ProducePoolType.FinishedProduct2, ProducePoolType.FinishedProductAnimated2),
        (ProductType.ProductType3, ProducePoolType.FinishedProduct3, ProducePoolType.FinishedProductAnimated3),
    ];

    private readonly List<FinishedProductStorageItemView>[] _viewsByProductType = [[], [], []];

    /// <summary>Slots in a row.</summary>
    [SceneData] public int _horizontalSize = 1;

    /// <summary>Rows that lie side by side before the next layer begins.</summary>
    [SceneData] public int _rowsInLayer = 1;

    /// <summary>Place of the first slot, and of the first quarter within a slot.</summary>
    [SceneData] public Vector3 _itemsStart, _itemsStartQuatered;

    /// <summary>From row to row aside, from layer to layer up and from slot to slot forward; and from quarter to quarter.</summary>
    [SceneData] public Vector3 _itemOffset = new(3.1f, 2.1f, 3.1f), _itemOffsetQuatered = new(0, .525f, 0);

    /// <summary>The pieces jolt when they are driven about.</summary>
    [SceneData] public bool _useAnimatedViews;

    public int ActiveProduct1Views => _viewsByProductType[0].Count;

    public int ActiveProduct2Views => _viewsByProductType[1].Count;

    /// <summary>Shows all that lies there.</summary>
    public void UpdateView(IReadOnlyDictionary<ProductType, List<FinishedProduct>> content)
    {
        for (int kind = 0; kind < Kinds.Length; kind++) UpdateViewByProductType(kind, content.GetValueOrDefault(Kinds[kind].Type));
    }

    /// <summary>Shows all that lies on a stack for a single kind.</summary>
    public void UpdateView(ProductType type, List<FinishedProduct> pieces)
    {
        for (int kind = 0; kind < Kinds.Length; kind++) UpdateViewByProductType(kind, Kinds[kind].Type == type ? pieces : null);
    }

    /// <summary>Where a piece lies; none when there are not so many.</summary>
    public Pose? GetProductTransform(ProductType type, int index) =>
        type <= ProductType.ProductType3 && index >= 0 && index < _viewsByProductType[(int)type].Count
            ? _viewsByProductType[(int)type][index].Pose : null;

    public void PlayMove()
    {
        foreach (var views in _viewsByProductType)
            foreach (var view in views) view.PlayMove();
    }

    public void PlayIdle()
    {
        foreach (var views in _viewsByProductType)
            foreach (var view in views) view.PlayIdle();
    }

    private void UpdateViewByProductType(int kind, List<FinishedProduct>? pieces)
    {
        var views = _viewsByProductType[kind];
        int count = pieces?.Count ?? 0;
        for (int i = views.Count - 1; i >= count; i--)
        {
            views[i].Object.SetActive(false);
            views.RemoveAt(i);
        }
        for (int i = 0; i < count; i++)
        {
            if (i == views.Count) views.Add(Take(kind));
            var pose = views[i].Pose;
            pose.LocalPosition = CalculateViewLocalPosition(kind, i);
            pose.LocalRotation = Quaternion.Identity;
            pose.LocalScale = Vector3.One;
            views[i].UpdateItemView(pieces![i]);

            // The shadows of a whole pile would add up to black.
            views[i].SetShadow(pose.LocalPosition.Y <= _itemsStart.Y + _itemsStartQuatered.Y);
        }
    }

    private FinishedProductStorageItemView Take(int kind)
    {
        var produce = ProducePoolController.Instance.GetProduceFromPool(_useAnimatedViews ? Kinds[kind].Animated : Kinds[kind].Still)!;
        produce.SetParent(Object);
        produce.SetActive(true);
        return produce.Get<FinishedProductStorageItemView>()!;
    }

    private Vector3 CalculateViewLocalPosition(int kind, int index)
    {
        if (kind == 0) return SlotPosition(index);
        int quarter = kind == 1 ? index : ActiveProduct2Views + index;
        return SlotPosition(ActiveProduct1Views + quarter / InSlot) + _itemsStartQuatered + _itemOffsetQuatered * (quarter % InSlot);
    }

    private Vector3 SlotPosition(int slot)
    {
        int row = slot / _horizontalSize;
        return _itemsStart + _itemOffset * new Vector3(row % _rowsInLayer, row / _rowsInLayer, slot % _horizontalSize);
    }
}
