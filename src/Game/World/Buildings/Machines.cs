using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines that make chocolate, each in three grades: their moving parts, and the steps of their work.</summary>
public static class Machines
{
    /// <summary>How many there are of each; they are counted from 0.</summary>
    public const int Grades = 3;

    private static readonly Clip
        OpenOven = new Clip("open", .8).On("door").TurnX(0, 85, 85, 0),
        Bake = new Clip("bake", 3).On("door").TurnX(0, 6, 0, 6, 0),
        Chop = new Clip("chop", 1.5).On("blade").Y(0, .8, 0, .8, 0).With(Ease.Linear).TurnX(0, 1080)
            .On("pieces").ScaleZ(.3, 1),
        Eject = new Clip("eject", .6).On("pieces").Z(0, 1.5).ScaleZ(1, .3),
        OpenLid = new Clip("open", .8).On("lid").Y(0, 3.5, 3.5, 0),
        Stir = new Clip("stir", 3).On("lid").With(Ease.Linear).TurnY(0, 360),
        Boil = new Clip("boil", 3).On("valve").TurnY(0, 180, 360),
        Drain = new Clip("drain", 1).On("valve").TurnY(0, -90, 0);

    /// <summary>Of the ovens, by grade.</summary>
    private static readonly Vector3[][] Chimneys =
    [
        [new(-2.5f, 14.7f, -2.5f)],
        [new(.5f, 15.8f, -3.8f), new(-3.8f, 16.8f, .5f)],
        [new(1.2f, 16.8f, -4), new(-3.2f, 19.1f, -3.2f), new(-4, 16.8f, 1.2f)],
    ];

    public static FactoryAnimation Oven(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/oven", grade);
        AddPart(machine, "door", 0, 1.9f, 5.2f);
        SceneObject[] smokes = [.. Chimneys[grade].Select(at => AddSmoke(machine, at))];
        return Staff.Join(machine, "people/cook",
            new AnimationClipWeighted { clip = OpenOven },
            new AnimationClipWeighted { clip = Bake, scaling = true, vfx_objects = [.. smokes.Select(static smoke => new VFX_object(smoke, true))] },
            new AnimationClipWeighted { clip = OpenOven, vfx_objects = [.. smokes.Select(static smoke => new VFX_object(smoke, false))] });
    }

    public static FactoryAnimation Slicer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/slicer", grade);
        AddPart(machine, "blade", .7f, 5.7f, .1f);
        AddPart(machine, "pieces", .7f, 3.5f);
        return Staff.Join(machine, "people/mechanic",
            new AnimationClipWeighted { clip = Chop, scaling = true },
            new AnimationClipWeighted { clip = Eject });
    }

    public static FactoryAnimation Temperer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/temperer", grade);
        AddPart(machine, "lid", 0, 9.3f);
        return Staff.Join(machine, "people/confectioner",
            new AnimationClipWeighted { clip = OpenLid },
            new AnimationClipWeighted { clip = Stir, scaling = true },
            new AnimationClipWeighted { clip = OpenLid });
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
        return Staff.Join(machine, "people/chemist",
            new AnimationClipWeighted { clip = Boil, scaling = true, shader_animation_objects = [new(syrup, true)] },
            new AnimationClipWeighted { clip = Drain, shader_animation_objects = [new(syrup, false)] });
    }

    /// <summary>A machine has the name of its model.</summary>
    private static SceneObject Begin(SceneObject place, string kind, int grade)
    {
        var machine = new SceneObject(grade == 0 ? kind : $"{kind}.{grade + 1}", place);
        AddPart(machine, "body");
        return machine;
    }

    private static SceneObject AddPart(SceneObject machine, string name, float right = 0, float up = 0, float forward = 0)
    {
        var part = new SceneObject(name, machine);
        part.Pose.LocalPosition = new Vector3(right, up, forward);
        part.Add(new ModelView { Model = $"{machine.Name}.{name}", Use = ModelUse.Working });
        return part;
    }

    private static SceneObject AddSmoke(SceneObject machine, Vector3 chimney)
    {
        var smoke = new SceneObject("smoke", machine);
        smoke.Pose.LocalPosition = chimney;
        smoke.Add(new ParticleEmitter { Effect = "smoke", Emits = false });
        return smoke;
    }
}
