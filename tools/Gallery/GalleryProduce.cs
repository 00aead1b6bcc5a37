using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The game's pool of boxes, capsules and products, for entries that carry or pile them.</summary>
internal static class GalleryProduce
{
    public static void Start(Component anything)
    {
        if (ProducePoolController.Instance is not null) return;
        // The scene seems to hold a town already, so the bundles do not bring a second one.
        Scenes.Enter(Scenes.Active, new SceneObject(FactoryTown.TemplateName));
        var registry = new ControllerRegistry(anything, CityEventType.None);
        registry.CreateControllers([typeof(BundleController), typeof(ProducePoolController)]);
        registry.InjectImpl(ProducePoolController.Instance!);
        ProducePoolController.Instance!.Init();
    }
}
