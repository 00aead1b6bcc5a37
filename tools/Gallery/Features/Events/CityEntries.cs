/*
 * Sets up an event city as a scene with its own camera. The four entries differ only in the city
 * they hand to Add, which reads the state twice: once for how much is built, once for where the
 * camera looks and how wide.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The places of the four event cities: as a player arrives, with all built and all goals reached, in parts, and from afar.</summary>
internal static class CityEntries
{
    private const int Goals = 20;

    /// <summary>What the camera shows of the ground when it is farthest.</summary>
    private const float Widest = CityPlan.FarthestZoom * 2 * 9 / 16;

    [Entry("space city", "arrival", "grown", "fields", "machines", "warehouse", "whole")]
    private static void AddSpace(Stage stage) => Add(stage, CityEventType.Space);

    [Entry("sky city", "arrival", "grown", "fields", "machines", "warehouse", "whole")]
    private static void AddSky(Stage stage) => Add(stage, CityEventType.Sky);

    [Entry("asia city", "arrival", "grown", "fields", "machines", "warehouse", "whole")]
    private static void AddAsia(Stage stage) => Add(stage, CityEventType.Asia);

    [Entry("water city", "arrival", "grown", "fields", "machines", "warehouse", "whole")]
    private static void AddWater(Stage stage) => Add(stage, CityEventType.Water);

    private static void Add(Stage stage, CityEventType city)
    {
        // A null or empty state counts as arrival; the close-up states all show the grown town.
        bool isGrown = stage.View.State is { Length: > 0 } and not "arrival";
        var (place, width) = stage.View.State switch
        {
            "fields" => (FactoryTown.ToWorld(-115, -100), Widest),
            "machines" => (FactoryTown.ToWorld(0, 0), 80),
            "warehouse" => (FactoryTown.ToWorld(70, 80), Widest),
            "whole" => (FactoryTown.ToWorld(-30, -30), 330),
            _ => (CityPlan.Arrival, Widest),
        };
        Variant.Current = city.LowerName();
        var camera = SceneObject.Copy(MainCameraView.Build(city), stage.Root).Get<MainCameraView>()!;
        camera.MovingObject.Pose.LocalPosition = MainCameraView.Facing(place);
        // Size is half the visible height, so the wanted width is scaled by the screen's shape. A
        // width of 80 on a 1080 by 1920 screen gives about 71; Widest gives FarthestZoom at that
        // shape.
        camera.Camera.Size = width / Screen.Width * Screen.Height / 2;
        Billboard.Camera = camera.Camera;
        var template = CityTown.Build(city);
        // Completed before the copy below is made from the template.
        if (isGrown) FinishedTown.Complete(template).Get<LocationView>()!.SetEventProgressView(Goals);
        var town = SceneObject.Copy(template, stage.Root);
        // Arrival plants one field, a grown city plants them all. Two stages reach only the first
        // two entries of FieldsSample.Stages, both Full, so every bush is ripe.
        FieldsSample.Plant(town, [.. Enumerable.Repeat("Base_Tree", isGrown ? CityPlan.Fields.Length : 1)], stages: 2);
    }
}
