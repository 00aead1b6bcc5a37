/*
 * Builds the scene that the other half of the class animates: effects, helicopter with its socket,
 * blueprints, managers and builders. Build creates the objects and hands them over through the
 * scene fields, which the rest of the class reads without checking for null. Blueprint roots,
 * stages and effects start hidden, and SetBluprint later picks the root whose name equals the
 * order's blueprint and shows one stage of it. The flight plan leads back into the class by
 * calling LoadBlueprint and EndFly from its clip.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopBlueprintAnimation
{
    /// <summary>Where the foot of the load hangs below the helicopter's own place, and where the rope ends.</summary>
    private const float Rope = 17, Hook = 12.5f;

    private const int Managers = 4;

    private const float ToCamera = 45;

    private static readonly Vector3 ManagersPlace = new(8.2f, 0, 2.6f);

    /// <summary>In how many stages each blueprint grows.</summary>
    private static readonly (string Blueprint, int Stages)[] Models =
        [("BasePrint", 3), ("Print2", 3), ("Print3", 4), ("Print4", 4), ("Print5", 4), ("Print6", 4)];

    /// <summary>
    /// RemoveBlueprint sets "start" and EndFly sets "exit", so the flight stays in "fetch" until
    /// EndFly has run. The clip names its methods, which is why this animator sits on the same
    /// object as the component that has them.
    /// </summary>
    private static readonly AnimatorPlan Flight = new AnimatorPlan()
        .State("away").To("fetch", "start")
        .State("fetch", Helicopter.Fetch("fetch", Rope).Call(nameof(LoadBlueprint), at: Helicopter.LoadTime).Call(nameof(EndFly))).To("away", "exit");

    private static readonly AnimatorPlan Piloting = new AnimatorPlan().State("fly", FigureClips.Steer, loops: true);

    [SceneData] private WorkShopCharacterAnimations[] _work_characters = [];
    [SceneData] private Blueprint[] _blueprints = [];
    [SceneData] private SceneObject _vfx_root = null!, _heli_blueprint_socket = null!;
    [SceneData] private SceneObject[] _managers_list = [];
    [SceneData] private Animator _heli = null!;

    /// <summary>Gives it its place, with nothing on it yet.</summary>
    public static void Build(SceneObject place)
    {
        var effects = Add("effects", place);
        var smoke = Add("smoke", effects);
        smoke.Add(new ParticleEmitter { Effect = "smoke" });
        var socket = new SceneObject("socket", Helicopter.Build(place, Piloting));
        socket.Pose.LocalPosition = new Vector3(0, -Hook, 0);
        socket.Add(new ModelView { Model = "transport/rope", Use = ModelUse.Working, ThrowsShadow = false });
        var heli = place.Add(new Animator { Plan = Flight });
        place.Add(new WorkshopBlueprintAnimation
        {
            _vfx_root = effects,
            _heli_blueprint_socket = socket,
            _heli = heli,
            _blueprints =
                [.. Models.Select(known => Plan(Add(known.Blueprint, place), BlueprintLooks.Of(known.Blueprint).Model, known.Stages, smoke))],
            _managers_list = [.. Enumerable.Range(0, Managers)
                .Select(number => Manager.Build(place, $"people/manager.{number}", ManagersPlace, ToCamera).Object)],
            _work_characters = [.. new Vector2[] { new(-7.2f, 1), new(7, -3), new(2, 7.2f) }.Select(at => Worker(place, at))],
        });
    }

    /// <summary>
    /// Makes one level more than there are stages, the last being the finished building. With 3
    /// stages the shares are .25, .5, .75 and 1, at indexes 0 to 3, and Show sends the builders
    /// away at index 3. Only the unfinished levels have smoke, and all of them use the same object,
    /// which must stay a child of the effects root because Show switches that root's children.
    /// </summary>
    private static Blueprint Plan(SceneObject root, string model, int stages, SceneObject smoke) => new()
    {
        Id = root.Name,
        Root = root,
        Levels = [.. Enumerable.Range(1, stages + 1).Select(level => new BlueprintLevel
        {
            Building = Stage(root, model, level / (stages + 1f)),
            Effects = level <= stages ? [smoke] : [],
        })],
    };

    private static SceneObject Stage(SceneObject root, string model, float share)
    {
        const float Size = .6f, PlanOpacity = .35f;
        var stage = Add($"{share}", root);
        stage.Pose.LocalScale = new Vector3(Size);
        // The last share is exactly 1, for instance 4 / 4, so the finished building gets no
        // blueprint material.
        var plan = share < 1 ? BuildingAnimation.BluePrint() : null;
        if (plan is not null) (plan["_full_anim"], plan["_alphaMin"]) = (share, PlanOpacity);
        stage.Add(new ModelView { Model = model, Use = ModelUse.Working, Material = plan });
        return stage;
    }

    private static WorkShopCharacterAnimations Worker(SceneObject place, Vector2 at)
    {
        var worker = Figure.Build("people/builder", FigurePlans.Builder, place);
        worker.Pose.LocalPosition = new Vector3(at.X, 0, at.Y);
        // Turns the builder towards the middle of the place: one at (7, 0, -3) looks along (-7, 0,
        // 3).
        worker.Pose.LookAlong(-worker.Pose.LocalPosition);
        // Must start hidden, since Appear returns at once for a visible figure and would never set
        // the "building" trigger.
        worker.SetActive(false);
        worker.Add<BulderAnimation>();
        return worker.Add<WorkShopCharacterAnimations>();
    }

    /// <summary>Hidden at first.</summary>
    private static SceneObject Add(string name, SceneObject parent)
    {
        var part = new SceneObject(name, parent);
        part.SetActive(false);
        return part;
    }

    /// <summary>One thing that the workshop can build.</summary>
    [SceneData]
    private sealed class Blueprint
    {
        public string Id = "";
        public SceneObject Root = null!;
        public BlueprintLevel[] Levels = [];
    }

    /// <summary>How it stands at one stage, and what flies about there while it is worked on.</summary>
    [SceneData]
    private sealed class BlueprintLevel
    {
        public SceneObject Building = null!;
        public SceneObject[] Effects = [];
    }
}
