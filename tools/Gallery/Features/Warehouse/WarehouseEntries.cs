/*
 * Builds the warehouse window in one of seven moments, and piles of products on a floor.
 * ShowWarehouse picks a WarehouseSample method by state and runs it on the opened window.
 * ShowPiles prepares the templates and the product pool, builds a WarehouseView, then fills one
 * stack for each product type and passes its contents to that view.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The warehouse and its orders.</summary>
internal static class WarehouseEntries
{
    [Entry("warehouse", "full", "empty", "waiting", "claim", "vip", "material", "delivery")]
    private static void ShowWarehouse(Stage stage)
    {
        var sample = new WarehouseSample(stage.Open<WarehouseUiView>());
        Action show = stage.View.State switch
        {
            "empty" => sample.Empty,
            "waiting" => sample.Waiting,
            "claim" => sample.Claim,
            "vip" => sample.Vip,
            "material" => sample.Material,
            "delivery" => sample.Delivery,
            _ => sample.Full,
        };
        show();
    }

    /// <summary>A new warehouse and the largest one, both full.</summary>
    [Entry("piles", "small", "large")]
    private static void ShowPiles(Stage stage)
    {
        // The piles scale together: small gives 10, 40 and 20 pieces, large gives 40, 160 and 80.
        int panels = stage.View.State == "large" ? 40 : 10;
        ProduceTemplates.Register();
        // Start returns at once if the pool already exists, so showing this entry again does not
        // create a second one.
        GalleryProduce.Start(stage.Root.Add(new Surroundings { Light = stage.View.Theme }));
        stage.Look(default, 30, MainCameraView.Angles.X);
        new SceneObject("floor", stage.Root).Add(new ModelView { Model = "ground/floor" });
        var place = new SceneObject("piles", stage.Root);
        place.Pose.LocalAngles = new(0, FactoryTown.StreetYaw, 0);
        WarehouseView.Build(place, default);

        (ProductType Type, int Count, Colour Tint)[] piles =
        [
            (ProductType.ProductType1, panels, default),
            (ProductType.ProductType2, 4 * panels, Colour.From(.2f, .8f, .7f)),
            (ProductType.ProductType3, 2 * panels, Colour.From(.65f, .5f, .95f)),
        ];
        foreach (var (id, (type, count, tint)) in piles.Index())
        {
            // The id is the pile's place in the list, 0 to 2, and UpdateView gets the same id
            // below.
            var stack = new WarehouseStack(id, panels);
            for (int i = 0; i < count; i++) stack.AddProduct(new FinishedProduct(type, 0, 1, 1) { Color = tint });
            place.Get<WarehouseView>()!.UpdateView(id, stack.StorageContents);
        }
    }
}
