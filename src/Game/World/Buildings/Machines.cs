using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines that make chocolate, each in three grades: their moving parts, and the steps of their work.</summary>
public static class Machines
{
    /// <summary>How many there are of each; they are counted from 0.</summary>
    public const int Grades = 3;

    /// <summary>It carries all parts that move.</summary>
    internal const string Body = "body";

    /// <summary>So many slices are made of a panel.</summary>
    private const int Cuts = 4;

    /// <summary>Each begins as the one before it ends.</summary>
    private static readonly Clip
        OpenOven = new Clip("open", .8).On("body/door").TurnX(0, 85, 85, 0),
        Bake = new Clip("bake", 3).On("body/door").With(Ease.InOut).TurnX(0, 8, 0, 8, 0, 8, 0, 8, 0),
        Cut = new Clip("cut", 1.5).On("body/pieces").With(Ease.InOut).Z(0, -.8).On("body/blade").Y(0, -.6).With(Ease.Linear).TurnX(0, 1800),
        Feed = new Clip("feed", .25).On("body/pieces").With(Ease.InOut).Z(-.8, 0).On("body/blade").Y(-.6, 0),
        OpenLid = new Clip("open", .8).On("body/lid").Y(0, 3.5, 3.5, 0),
        Stir = new Clip("stir", 3).On("body/lid").With(Ease.InOut).TurnY(0, 1080).Y(0, .5, 0, .5, 0, .5, 0, .5, 0),
        Boil = new Clip("boil", 3).On("body/valve").With(Ease.InOut).TurnY(0, 1080),
        Drain = new Clip("drain", 1).On("body/valve").TurnY(0, -90, 0);

    /// <summary>Where the chimneys of the ovens are, by grade.</summary>
    private static readonly Vector3[][] Chimneys =
    [
        [new(-2.5f, 14.7f, -2.5f)],
        [new(.5f, 15.8f, -3.8f), new(-3.8f, 16.8f, .5f)],
        [new(1.2f, 16.8f, -4), new(-3.2f, 19.1f, -3.2f), new(-4, 16.8f, 1.2f)],
    ];

    public static FactoryAnimation Of(ManufacturingType type, SceneObject place, int grade) => type switch
    {
        ManufacturingType.Oven => Oven(place, grade),
        ManufacturingType.Slicing => Slicer(place, grade),
        ManufacturingType.Tempering => Temperer(place, grade),
        _ => Tank(place, grade),
    };

    public static FactoryAnimation Oven(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/oven", grade);
        AddPart(machine, "door", 0, 1.9f, 5.2f);
        var smoke = AddEffects(machine, "smoke", Chimneys[grade]);
        return Staff.Join(machine, "people/cook",
            new AnimationClipWeighted { clip = OpenOven },
            new AnimationClipWeighted { clip = Bake, scaling = true, vfx_objects = smoke.On },
            new AnimationClipWeighted { clip = OpenOven, vfx_objects = smoke.Off });
    }

    /// <summary>Each cut has a colour of its own and tells of its end.</summary>
    public static FactoryAnimation Slicer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/slicer", grade);
        AddPart(machine, "blade", .7f, 5.7f, .1f);
        var pieces = AddPart(machine, "pieces", .7f, 3.5f).Add<ShaderAnimation>().Object;
        var crumbs = AddEffects(machine, "crumbs", new Vector3(.7f, 4, 3.6f));
        AnimationClipWeighted[] slice =
        [
            new()
            {
                clip = Cut, scaling = true, color_anim = true, trigger_callback_on_end = true, shader_animation_objects = [new(pieces, true)],
                vfx_objects = crumbs.On,
            },
            new() { clip = Feed, shader_animation_objects = [new(pieces, false)], vfx_objects = crumbs.Off },
        ];
        return Staff.Join(machine, "people/mechanic", [.. Enumerable.Repeat(slice, Cuts).SelectMany(static steps => steps)]);
    }

    public static FactoryAnimation Temperer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/temperer", grade);
        AddPart(machine, "lid", 0, 9.3f);
        var steam = AddEffects(machine, "steam", new(4.6f, 9.3f, 0), new(0, 9.3f, 4.6f));
        return Staff.Join(machine, "people/confectioner",
            new AnimationClipWeighted { clip = OpenLid },
            new AnimationClipWeighted { clip = Stir, scaling = true, vfx_objects = steam.On },
            new AnimationClipWeighted { clip = OpenLid, vfx_objects = steam.Off });
    }

    public static FactoryAnimation Tank(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/tank", grade);
        AddPart(machine, "valve", 0, 22).Get<ModelView>()!.ThrowsShadow = false;
        var syrup = AddPart(machine, "syrup", 0, 5.5f);
        var boiled = new Material("syrup");
        boiled.SetColour("_Color2", "B3124F");
        syrup.Get<ModelView>()!.Material = boiled;
        syrup.Add<ShaderAnimation>();
        var steam = AddEffects(machine, "steam", new Vector3(0, 22, 0));
        return Staff.Join(machine, "people/chemist",
            new AnimationClipWeighted { clip = Boil, scaling = true, shader_animation_objects = [new(syrup, true)], vfx_objects = steam.On },
            new AnimationClipWeighted { clip = Drain, shader_animation_objects = [new(syrup, false)], vfx_objects = steam.Off });
    }

    /// <summary>A machine has the name of its model.</summary>
    private static SceneObject Begin(SceneObject place, string kind, int grade)
    {
        var machine = new SceneObject(grade == 0 ? kind : $"{kind}.{grade + 1}", place);
        AddPart(machine, Body);
        return machine;
    }

    private static SceneObject AddPart(SceneObject machine, string name, float right = 0, float up = 0, float forward = 0)
    {
        var part = new SceneObject(name, machine.Find(Body) ?? machine);
        part.Pose.LocalPosition = new Vector3(right, up, forward);
        part.Add(new ModelView { Model = $"{machine.Name}.{name}", Use = ModelUse.Working });
        return part;
    }

    /// <summary>The answer is what a step needs to switch all of them on, or off.</summary>
    private static (List<VFX_object> On, List<VFX_object> Off) AddEffects(SceneObject machine, string effect, params Vector3[] places)
    {
        var (on, off) = (new List<VFX_object>(), new List<VFX_object>());
        foreach (var at in places)
        {
            var source = new SceneObject(effect, machine);
            source.Pose.LocalPosition = at;
            source.Add(new ParticleEmitter { Effect = effect, Emits = false });
            on.Add(new(source, true));
            off.Add(new(source, false));
        }
        return (on, off);
    }
}
