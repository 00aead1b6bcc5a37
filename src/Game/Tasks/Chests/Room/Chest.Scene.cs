using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Chest
{
    private const float BeltHeight = 2.67f;

    /// <summary>World units for one of the belt's measure.</summary>
    private const float BeltMeasure = 4.4f;

    private const double Ride = (HolderEnd - HolderStart) / ConveyorSpeed;
    private const string BoxPath = "belt/holder/box", LidPath = "body/lid";

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1))
        .State(Delivery, new Clip(Delivery, Ride).With(Ease.InOut)
            .On(LidPath).TurnZ((0, 0), (.15, 7), (.3, 0), (.42, 3), (.54, 0), (Ride, 0))
            .Call(nameof(OnConveyorStartMove), 1, at: 0).Call(nameof(OnDeliveryAnimationEnd)))
        .State(Upgrading, new Clip(Upgrading, 1.1).With(Ease.InOut)
            .On(BoxPath).TurnX((0, 0), (.1, 9), (.2, -10), (.3, 11), (.4, -11), (.5, 0), (1.1, 0))
            .Scale((0, 1), (.4, 1), (.55, .5), (.75, 1.3), (1.1, 1)).Y((0, 0), (.55, 0), (.75, .9), (1, 0), (1.1, 0))
            .Call(nameof(OnUpgradeShakeAnimationEnd), at: .55).Call(nameof(OnUpgradeAnimationEnd)))
        .State(Opening, new Clip(Opening, 2).With(Ease.InOut)
            .On("body").ScaleY((0, 1), (.2, .95), (.4, 1.03), (.6, .92), (.8, 1.05), (1, 1), (2, 1))
            .On(LidPath).TurnZ((0, 0), (.2, 0), (.35, 6), (.5, 0), (.65, 0), (.95, 62), (1.15, 52), (2, 55))
            .On(BoxPath).Scale((0, 1), (Ride, 1), (1.7, 1.35), (2, 1.25))
            .Call(nameof(OnConveyorStartMove), -1, at: 0).Call(nameof(OnLidThrown), at: .8).Call(nameof(OnOpenAnimationEnd)));

    private static readonly AnimatorPlan KeyMotion = new AnimatorPlan().State("insert", new Clip("insert", .7).With(Ease.InOut)
        .On("key").Scale((0, .4), (.15, 1.5), (.3, 1), (.7, 1)).TurnX((0, -90), (.3, -90), (.55, 12), (.7, 0))
        .Call(nameof(KeysAnimationsEventsReceiver.OnKeyInsertAnimationEnd)));

    private static readonly AnimatorPlan KeeperMotion = new AnimatorPlan()
        .State("wave", FigureClips.Wave).To("stand", blend: .2)
        .State("stand", FigureClips.Stand, loops: true)
        .State(Cheer, FigureClips.Cheer).To("stand", blend: .2);

    public static Chest Build(SceneObject room)
    {
        var root = new SceneObject("chest", room);
        var chest = new Chest();
        var body = AddModel(root, "body", "chest/chest.body", new Vector3(0, BeltHeight, 0)).Object;
        AddModel(body, "lid", "chest/chest.lid", new Vector3(-14.67f, 13, 0));
        chest._keys = [chest.AddKey(body, -4.83f), chest.AddKey(body, 4.83f)];
        chest._coins = AddPart(root, "coins", new Vector3(-5, 17, 0)).Add(new ParticleEmitter { Effect = "chest/coins" });
        chest.AddBelt(root);
        chest.AddKeeper(room);
        root.Add(chest);
        chest._animator = root.Add(new Animator { Plan = Motion });
        return chest;
    }

    private static SceneObject AddPart(SceneObject parent, string name, Vector3 place)
    {
        var part = new SceneObject(name, parent);
        part.Pose.LocalPosition = place;
        return part;
    }

    private static ModelView AddModel(SceneObject parent, string name, string model, Vector3 place = default) =>
        AddPart(parent, name, place).Add(new ModelView { Model = model, Use = ModelUse.Working });

    private SceneObject AddKey(SceneObject body, float right)
    {
        var place = AddPart(body, "lock", new Vector3(.8f, 7.17f, right));
        AddModel(place, "lamp", "chest/lamp", new Vector3(0, -2.67f, 0)).ThrowsShadow = false;
        AddModel(AddPart(place, "key", new Vector3(.7f, 0, 0)), "model", "chest/key", new Vector3(0, -2.33f, 0)).ThrowsShadow = false;
        place.Add(new KeysAnimationsEventsReceiver(this));
        place.Add(new Animator { Plan = KeyMotion });
        return place;
    }

    private void AddBelt(SceneObject root)
    {
        var belt = AddPart(root, "belt", new Vector3(6.33f, BeltHeight, -HolderStart * BeltMeasure));
        belt.Pose.LocalScale = new Vector3(BeltMeasure);
        var slats = AddModel(belt, "slats", "chest/slats");
        slats.ThrowsShadow = false;
        _slats = slats.Pose;
        _slats.LocalScale = new Vector3(1 / BeltMeasure);
        var holder = new SceneObject("holder", belt);
        _lootboxHolder = holder.Pose;
        _lootbox = AddModel(new SceneObject("box", holder), "model", LootboxView.ModelOf($"{ChestSession.FirstBox}"));
        _lootbox.Pose.LocalAngles = new Vector3(0, -72, 0);
        _lootbox.Pose.LocalScale = new Vector3(.52f / BeltMeasure);
        _sparks = AddPart(root, "sparks", new Vector3(6.33f, 7, (HolderEnd - HolderStart) * BeltMeasure))
            .Add(new ParticleEmitter { Effect = "lootbox/confetti", Colour = "FFD95E" });
    }

    private void AddKeeper(SceneObject room)
    {
        var keeper = Figure.Build("people/worker", KeeperMotion, AddPart(room, "keeper", new Vector3(15, 0, -19)));
        keeper.Parent!.Pose.LocalAngles = new Vector3(0, 72, 0);
        keeper.Parent.Pose.LocalScale = new Vector3(2.1f);
        _keeper = keeper.Get<Animator>()!;
    }
}
