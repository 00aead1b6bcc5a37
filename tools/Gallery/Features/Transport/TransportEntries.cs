/*
 * Shows the transport window, the roads of the town from above and a grid of all vehicle models.
 * The window entry relies on TransportSample for its content. The other two build a scene under
 * the stage's root and place the camera for it. In the vehicle scene Load sets each vehicle's
 * freight before its nitro and sleep effects are chosen.
 */
using System.Numerics;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The vehicles of the factory and their roads.</summary>
internal static class TransportEntries
{
    [Entry("transport", "top", "end")]
    private static void ShowWindow(Stage stage)
    {
        var window = stage.Open<TransportingWindow>();
        SoftMoneyButton.OnSoftCurrencyChanged(TransportSample.Money);
        TransportSample.Fill(window);
        if (stage.View.State == "end") window.SnapToTransportViewItem(TransportType.WarehouseToWorkshopTransport);
    }

    /// <summary>The finished town from above, with a dot every few steps on each lane.</summary>
    [Entry("roads", "fields", "syrup", "works")]
    private static void ShowRoads(Stage stage)
    {
        const float Every = 1.5f;
        SceneObject.Copy(FinishedTown.Build(), stage.Root);
        // Dots stand 2 * Every = 3 apart, measured as a share of each curve's length: a curve of
        // length 12 steps by .25 and gets four dots, at 0, .25, .5 and .75. The end itself gets
        // none.
        foreach (var curve in FactoryRoads.Names.SelectMany(static name => FactoryRoads.Build(name).Curves))
            for (float share = 0; share < 1; share += 2 * Every / curve.EstimatedLength)
                new SceneObject("dot", stage.Root).Add(new ModelView { Model = "effect/crumb" }).Pose.LocalPosition = curve.PointAt(share);
        var (east, north, width) = stage.View.State switch { "syrup" => (-85, 70, 130), "works" => (-100, 185, 160), _ => (-110, -25, 160) };
        var camera = stage.Look(FactoryTown.ToWorld(east, north), width, 90);
        // Replaces the rotation that Look gave the camera: straight down, and turned by the
        // street's yaw so that the streets lie square in the picture. It must come after Look.
        camera.Pose.LocalRotation = Turn.FromAngles(90, FactoryTown.StreetYaw, 0);
    }

    [Entry("vehicles", "loaded", "full", "empty", "asleep")]
    private static void ShowVehicles(Stage stage)
    {
        const int Columns = 3;
        const float Apart = 15;
        // Templates must be registered before the loop looks them up in Resources by path; a path
        // not found there would fail at the copy.
        ProduceTemplates.Register();
        VehicleTemplates.Register();
        GalleryProduce.Start(stage.Root.Add(new Surroundings { Light = stage.View.Theme }));
        // The view is 15 * 3.4 = 51 wide, room for three columns and a small margin. The camera's
        // pose is kept, because the grid is laid out along its axes.
        var look = stage.Look(default, Apart * (Columns + .4f), MainCameraView.Angles.X).Pose;
        new SceneObject("floor", stage.Root).Add(new ModelView { Model = "ground/floor" });
        foreach (var (i, path) in VehicleTemplates.Paths.Index())
        {
            var view = SceneObject.Copy(Resources.Find<SceneObject>(path)!, stage.Root).Get<TransportViewBase>()!;
            // Columns run -1, 0, 1 and rows 1, 0, -1 and on, so vehicle 4 stands at the centre.
            // Forward loses its height to keep the rows on the floor; it is not brought back to
            // length 1, so rows lie somewhat less than 30 apart.
            view.Pose.LocalPosition = look.Right * (i % Columns - 1) * Apart + (look.Forward with { Y = 0 }) * (1 - i / Columns) * Apart * 2;
            // Order trucks are turned by 180 degrees; the rest alternate between 0 and 90, which
            // shows them from two sides.
            view.Pose.LocalAngles = new Vector3(0, FactoryTown.StreetYaw + (view is OrderTruckView ? 180 : i % 2 * 90), 0);
            Load(view, stage.View.State switch { "full" => 12, "empty" or "asleep" => 0, _ => 3 });
            view.SetNitroState(stage.View.State == "full");
            // Vehicles that cannot sleep are done here; the lines below need IWakeable.
            if (view is not IWakeable sleeper) continue;
            sleeper.ShowSleepingFx(stage.View.State == "asleep");
            sleeper.SetActivityIndicator(stage.View.State != "asleep", true);
            sleeper.ActivityValue = .7f;
        }
    }

    /// <summary>So much, or what it has room for.</summary>
    private static void Load(TransportViewBase view, int count)
    {
        view.SetLoadCount(count);
        // Loaders get one product per unit and order trucks open their doors; other vehicles rely
        // on the count set above. With a count of 0 the loop does not run, so the trucks' doors
        // are left alone.
        for (int i = 0; i < count; i++)
        {
            (view as BaseProductLoaderView)?.AddProduct(new FinishedProduct(ProductType.ProductType1, 0, 1, 1));
            (view as OrderTruckView)?.OpenDoors();
        }
    }
}
