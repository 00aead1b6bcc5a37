/*
 * Checks how a StorageStackView lays out the pieces of a stack, returns them to the pool and
 * colours them. xUnit makes a new instance for each test, so the constructor loads the main scene,
 * puts a bare object into it and adds the view with known sizes, and Dispose ends that host. Tests
 * hand lists to UpdateView and read the result back through GetProductTransform.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class StorageStackTests : IDisposable
{
    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly StorageStackView _stack;

    public StorageStackTests()
    {
        _host.Load(LoadCanvas.MainSceneName);
        var place = new SceneObject("stack");
        Scenes.Enter(Scenes.Active, place);
        // Two slots lie side by side, 3 apart along Z, and each further layer is 2 higher. Quarter
        // pieces within a slot are .5 apart, so four of them fill its height.
        _stack = place.Add(new StorageStackView { _horizontalSize = 2, _itemOffset = new(0, 2, 3), _itemOffsetQuatered = new(0, .5f, 0) });
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Slices_fill_what_panels_leave_free_four_to_a_slot()
    {
        _stack.UpdateView(new Dictionary<ProductType, List<FinishedProduct>>
        {
            [ProductType.ProductType1] = Pieces(ProductType.ProductType1, 2),
            [ProductType.ProductType2] = Pieces(ProductType.ProductType2, 5),
            [ProductType.ProductType3] = Pieces(ProductType.ProductType3, 2),
        });

        // The panels take slots 0 and 1. Four slices fill slot 2 from height 2 to 3.5 and the
        // fifth begins slot 3, where the two pieces of the third kind go on at 2.5 and 3.
        Assert.Equal([new(0, 0, 0), new(0, 0, 3)], Places(ProductType.ProductType1));
        Assert.Equal([new(0, 2, 0), new(0, 2.5f, 0), new(0, 3, 0), new(0, 3.5f, 0), new(0, 2, 3)], Places(ProductType.ProductType2));
        Assert.Equal([new(0, 2.5f, 3), new(0, 3, 3)], Places(ProductType.ProductType3));
    }

    [Fact]
    public void What_is_taken_off_goes_back_to_its_pool()
    {
        _stack.UpdateView(ProductType.ProductType1, Pieces(ProductType.ProductType1, 3));
        _stack.UpdateView(ProductType.ProductType1, Pieces(ProductType.ProductType1, 1));
        // The view's own count and the active children must agree, or pieces taken off would still
        // be seen.
        Assert.Equal((1, 1), (_stack.ActiveProduct1Views, _stack.Object.Children.Count(static piece => piece.ActiveSelf)));

        // Updating a single kind replaces the whole content, so the panel goes although it isn't
        // mentioned.
        _stack.UpdateView(ProductType.ProductType2, Pieces(ProductType.ProductType2, 1));
        Assert.Equal((0, 1), (_stack.ActiveProduct1Views, _stack.ActiveProduct2Views));
        Assert.Null(_stack.GetProductTransform(ProductType.ProductType1, 0));
    }

    [Fact]
    public void Slices_show_their_colour_and_panels_keep_their_own()
    {
        _stack.UpdateView(ProductType.ProductType2,
            [Piece("FF0000"), Piece("FF0000"), Piece("00FF00"), new() { ProductType = ProductType.ProductType2 }]);
        var materials = Enumerable.Range(0, 4).Select(i => Material(ProductType.ProductType2, i)).ToArray();
        Assert.Equal("FF0000", materials[0]!.ColourOf("_Color"));
        // Pieces of one colour share the same material instance; a piece without a colour gets
        // none.
        Assert.Same(materials[0], materials[1]);
        Assert.Equal("00FF00", materials[2]!.ColourOf("_Color"));
        Assert.Null(materials[3]);

        // The colour set on a panel is ignored.
        _stack.UpdateView(ProductType.ProductType1, [new() { Color = "FF0000" }]);
        Assert.Null(Material(ProductType.ProductType1, 0));

        static FinishedProduct Piece(Colour colour) => new() { ProductType = ProductType.ProductType2, Color = colour };
    }

    private static List<FinishedProduct> Pieces(ProductType type, int count) =>
        [.. Enumerable.Range(0, count).Select(_ => new FinishedProduct { ProductType = type })];

    private Material? Material(ProductType type, int index) => _stack.GetProductTransform(type, index)!.Object.GetBelow<ModelView>()!.Material;

    private IEnumerable<Vector3> Places(ProductType type)
    {
        // Stops at the first index without a piece, so it relies on GetProductTransform returning
        // null past the end.
        for (int i = 0; _stack.GetProductTransform(type, i) is { } piece; i++) yield return piece.LocalPosition;
    }
}
