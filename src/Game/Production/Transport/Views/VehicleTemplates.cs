/*
 * Registers under each vehicle's path a function that puts the vehicle together from bare scene
 * objects, so a vehicle is built when its function is called. The builders work in layers: Build
 * makes the chassis, flames, tap box and view, Forklift adds a lift, and the special builders hang
 * places, doors or a sign on them and write these into the view's fields. The order matters,
 * because later steps find the chassis as the first child and the lift through the view's
 * animator. Outlines and animator plans are shared between vehicles.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Puts the vehicles of the factory and of the event cities together: their models, moving parts and places for cargo.</summary>
public static class VehicleTemplates
{
    private const string Chassis = "chassis", Lift = "lift", BerryTruckName = "TransportView";

    /// <summary>How high the boxes stand on a berry truck, and on the tug of the water city.</summary>
    private const float TruckBed = 4.4f, TugDeck = 2.2f;

    /// <summary>The ground that they cover, with their load.</summary>
    private static readonly Patch TruckOutline = new(-3.1f, -6.7f, 3.1f, 7), ForkliftOutline = new(-2.6f, -3.3f, 2.6f, 7),
        BarrelOutline = new(-2.6f, -4.5f, 2.6f, 5.5f);

    /// <summary>
    /// The animator sits on the vehicle while the clips move the child named by Chassis, so the
    /// collider on the vehicle does not rock. A bounce may interrupt either state and ends in
    /// "stand", from where a vehicle that still moves goes on to "drive".
    /// </summary>
    private static readonly AnimatorPlan Springs = new AnimatorPlan()
        .State("stand").To("drive", "isMoving")
        .State("drive", new Clip("drive", .44).On(Chassis).With(Ease.InOut).Y(0, .16, 0), loops: true).To("stand", "!isMoving")
        .State("bounce", new Clip("bounce", .26).On(Chassis).With(Ease.InOut).Y(0, -.3, .08, 0)).FromAny("bounce").To("stand");

    /// <summary>A load travels well above the ground.</summary>
    private static readonly AnimatorPlan Lifting = new AnimatorPlan()
        .State("down").To("up", "isMoving, !isEmpty", blend: .3)
        .State("up", new Clip("up", .3).Y(.8, .8)).To("down", "!isMoving", blend: .2);

    /// <summary>
    /// The "box" trigger is the one that TankStorageLoaderView sets when a box is added.
    /// </summary>
    private static readonly AnimatorPlan Hop = new AnimatorPlan()
        .State("lie").To("hop", "box")
        .State("hop", new Clip("hop", .3).With(Ease.InOut).Y(2.4, 2.8, 0, .3, 0)).To("lie");

    /// <summary>Every place has these.</summary>
    private static readonly (string Name, Func<SceneObject, Component> Build)[] Chain =
    [
        (BerryTruckName, static vehicle => BerryTruck(vehicle, TruckBed)),
        ("TankStorageLoaderView", TankLoader),
        ("TankLoaderView", PitLoader),
        ("StorageLoaderView", OvenLoader),
        ("ManufacturingLoaderView", static vehicle => ProductLoader<ManufacturingLoaderView>(vehicle, "transport/loader")),
        ("OrderLoaderView", static vehicle => OrderLoader<OrderLoaderView>(vehicle, "transport/loader.blue")),
        ("OrderTruckView", static vehicle => Van<OrderTruckView>(vehicle, "transport/van.blue")),
    ];

    /// <summary>
    /// Must stay below Chain: static fields are initialised from top to bottom, and the spread
    /// would meet null if Chain came later. What is added here exists in the factory but not in the
    /// event cities.
    /// </summary>
    private static readonly (string Name, Func<SceneObject, Component> Build)[] All =
    [
        .. Chain,
        ("WorkshopLoaderView", static vehicle => OrderLoader<WorkshopLoaderView>(vehicle, "transport/loader.teal")),
        ("WorkshopTruckView", static vehicle => Van<WorkshopTruckView>(vehicle, "transport/van.teal")),
    ];

    /// <summary>Those of the factory, from the berry truck to the workshop's truck.</summary>
    public static IEnumerable<string> Paths => All.Select(static template => PathOf(template.Name));

    public static void Register()
    {
        foreach (var (name, build) in All) Resources.Add(PathOf(name), () => build(new SceneObject(name)).Object);
        // None stands for the factory in PathOf, so without the filter the factory's paths would
        // be registered a second time.
        foreach (var city in Enum.GetValues<CityEventType>().Where(static city => city != CityEventType.None))
            foreach (var (name, build) in Chain)
            {
                // The water city's berry truck differs in the height of its boxes, 2.2 instead of
                // 4.4; the other vehicles are built there as in the factory.
                var ofCity = city == CityEventType.Water && name == BerryTruckName ? static tug => BerryTruck(tug, TugDeck) : build;
                Resources.Add(PathOf(name, city), () => ofCity(new SceneObject($"{name}_Event{city}")).Object);
            }
    }

    /// <summary>
    /// "OrderTruckView" alone gives "Transport/OrderTruckView"; with Water it gives
    /// "Events/EventWater/Transport/OrderTruckView_EventWater". Register and Paths both use this,
    /// so they cannot drift apart.
    /// </summary>
    public static string PathOf(string name, CityEventType city = CityEventType.None) =>
        city == CityEventType.None ? $"Transport/{name}" : $"Events/Event{city}/Transport/{name}_Event{city}";

    private static BerryTruckView BerryTruck(SceneObject vehicle, float bed)
    {
        var view = Build<BerryTruckView>(vehicle, "transport/truck", TruckOutline);
        // The chassis holds the one ModelView added so far. The boxes hang on it too, so they rock
        // with the springs.
        view._model = vehicle.GetBelow<ModelView>()!;
        // SetID picks by the remainder of the number, so with four models number 5 gets the
        // second, the blue one.
        view._models = ["transport/truck", "transport/truck.blue", "transport/truck.gold", "transport/truck.teal"];
        view._cargoType = ProducePoolType.BerryBox;
        // Six boxes to a layer, in two layers. The last, with index 11, stands at (1.25, 6.1,
        // -4.9) on a factory truck: right column, upper layer, rearmost row.
        view._cargo = Places(view._model.Object, 12, first: new(-1.25f, bed, .1f), step: new(2.5f, 1.7f, -2.5f), across: 2, along: 3, scale: .72f);
        view._sign = ActivitySign.Build(vehicle, 12.5f);
        return view;
    }

    private static TankStorageLoaderView TankLoader(SceneObject vehicle)
    {
        var view = Forklift<TankStorageLoaderView>(vehicle, "transport/loader.red");
        view._cargoType = ProducePoolType.BerryBox;
        // Two boxes to a layer, so the ninth stands alone on a fifth layer, at height .7 + 4 * 1.5
        // = 6.7. The places hang on the lift and rise with it.
        view._cargo = Places(view._liftAnimator!.Object, 9, first: new(0, .7f, 1.4f), step: new(0, 1.5f, 2.15f), across: 1, along: 2, scale: .62f);
        // The view fetches this animator from the place whenever a box is added and does not check
        // for null.
        foreach (var place in view._cargo) place.Add(new Animator { Plan = Hop });
        return view;
    }

    private static OvenLoaderView OvenLoader(SceneObject vehicle)
    {
        var view = Forklift<OvenLoaderView>(vehicle, "transport/loader.orange");
        view._cargoType = ProducePoolType.Capsule;
        // With one row along, the row index is always 0, so the step's depth of 0 is never used:
        // three layers of two capsules.
        view._cargo = Places(view._liftAnimator!.Object, 6, first: new(-.82f, .7f, 2.4f), step: new(1.64f, 1.45f, 0), across: 2, along: 1, scale: 1);
        return view;
    }

    private static TankToPitLoaderView PitLoader(SceneObject vehicle)
    {
        var view = Build<TankToPitLoaderView>(vehicle, "transport/barrel_loader.body", BarrelOutline);
        var barrel = Part(vehicle.Children[0], "barrel", new(0, 3, 3.17f));
        barrel.Add(new ModelView { Model = "transport/barrel_loader.barrel", Use = ModelUse.Working, ThrowsShadow = false });
        view._barrell = barrel.Pose;
        // Three layers of three, fixed to the barrel so that they tip with it. The list keeps the
        // loading order, and unloading starts from its end.
        foreach (var place in Places(barrel, 9, first: new(-1, 1, 0), step: new(1, .85f, 0), across: 3, along: 1, scale: .7f))
        {
            // The capsule is a child of its place because it flies by moving its own pose; the
            // place stays behind, and Reset brings the capsule back to local zero.
            var capsule = new SceneObject("capsule", place);
            capsule.SetActive(false);
            view._capsules.Add(capsule.Add<CapsuleToPit>());
        }
        return view;
    }

    private static T OrderLoader<T>(SceneObject vehicle, string model) where T : OrderLoaderView, new()
    {
        var view = ProductLoader<T>(vehicle, model);
        view._sign = ActivitySign.Build(vehicle, 9.5f);
        return view;
    }

    private static T ProductLoader<T>(SceneObject vehicle, string model) where T : BaseProductLoaderView, new()
    {
        var view = Forklift<T>(vehicle, model);
        // The stack hangs on the lift, so the products go up and down with it.
        var stack = Part(view._liftAnimator!.Object, "stack", new(0, .7f, 1.4f));
        stack.Pose.LocalScale = new Vector3(.68f);
        view._items = stack.Add(new StorageStackView { _horizontalSize = 2, _useAnimatedViews = true });
        return view;
    }

    private static T Van<T>(SceneObject vehicle, string model) where T : OrderTruckView, new()
    {
        var view = Build<T>(vehicle, $"{model}.body", TruckOutline);
        view._leftDoor = Door("left_door", -1);
        view._rightDoor = Door("right_door", 1);
        return view;

        // Side -1 puts the hinge on the left and 1 on the right, both near the rear edge of the
        // outline. As children of the chassis the doors rock with the body.
        Pose Door(string door, int side) => Part(vehicle.Children[0], door, new(side * 2.67f, 2.2f, -6.4f))
            .Add(new ModelView { Model = $"{model}.{door}", Use = ModelUse.Travelling, ThrowsShadow = false }).Pose;
    }

    private static T Forklift<T>(SceneObject vehicle, string model) where T : TransportViewBase, new()
    {
        var view = Build<T>(vehicle, $"{model}.body", ForkliftOutline);
        // Build must have run first, as it makes the chassis that is taken here as the first
        // child.
        var lift = Show(Part(vehicle.Children[0], Lift, new(0, .5f, 2.6f)), $"{model}.fork");
        view._liftAnimator = lift.Add(new Animator { Plan = Lifting });
        return view;
    }

    /// <summary>What all have; the chassis is the vehicle's first child.</summary>
    private static T Build<T>(SceneObject vehicle, string model, Patch outline) where T : TransportViewBase, new()
    {
        const float Height = 7, FingerRoom = 1;
        // Has to be the first child made, because the other builders reach the chassis through
        // Children[0].
        Show(new SceneObject(Chassis, vehicle), model);
        var nitro = Part(vehicle, "nitro", new(0, 1.6f, outline.South));
        nitro.Pose.LocalAngles = new Vector3(-80, 0, 0);
        nitro.Add(new ParticleEmitter { Effect = "nitro" });
        nitro.SetActive(false);

        var reach = outline.Grown(FingerRoom);
        vehicle.Layer = TapLayer.Transport;
        // The outline is flat, so its Y becomes the depth of the box. The centre is raised by half
        // the height, 3.5, to let the box stand on the ground.
        vehicle.Add(new BoxCollider { Centre = new(0, Height / 2, reach.Middle.Y), Size = new(reach.Size.X, Height, reach.Size.Y) });
        // The outline is set before the view is added, since OnCreate makes the road user from it.
        return vehicle.Add(new T
        {
            AudioSource = vehicle.Add(new CityAudioSource()),
            _truckAnimator = vehicle.Add(new Animator { Plan = Springs }),
            _nitroFX = nitro,
            _outline = outline,
        });
    }

    /// <summary>Rows from left to right, one behind the other, then the next layer.</summary>
    private static List<SceneObject> Places(SceneObject floor, int count, Vector3 first, Vector3 step, int across, int along, float scale) =>
    [
        .. Enumerable.Range(0, count).Select(i =>
        {
            // Whole-number division sorts the index into column, layer and row. With 2 across and
            // 3 along, index 7 gives column 1, layer 7 / 6 = 1 and row 7 / 2 % 3 = 0: the right
            // box of the first row, one layer up.
            var place = Part(floor, $"place {i + 1}", first + step * new Vector3(i % across, i / (across * along), i / across % along));
            place.Pose.LocalScale = new Vector3(scale);
            return place;
        }),
    ];

    private static SceneObject Part(SceneObject above, string name, Vector3 at)
    {
        var part = new SceneObject(name, above);
        part.Pose.LocalPosition = at;
        return part;
    }

    private static SceneObject Show(SceneObject part, string model) => part.Add(new ModelView { Model = model, Use = ModelUse.Travelling }).Object;
}
