using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The machines that make chocolate: their moving parts, and the steps of their work.</summary>
public static class Machines
{
    /// <summary>Next to the machine's front.</summary>
    private static readonly Vector3 WorkersPlace = new(5.4f, 0, 7.4f);

    private static readonly Clip Rise = new Clip(nameof(Rise), .45).ScaleY(0, (.27, 1.12), 1).Call(nameof(ParticleEmitter.Play), at: 0),
        Sink = new Clip(nameof(Sink), .45).ScaleY(1, (.18, 1.12), 0).Call(nameof(ParticleEmitter.Play), at: .3);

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

    public static void Oven(SceneObject machine)
    {
        AddPart(machine, "production/oven.body");
        AddPart(machine, "production/oven.door", 0, 1.9f, 5.2f);
        var smoke = new SceneObject("smoke", machine);
        smoke.Pose.LocalPosition = new Vector3(-2.5f, 14.7f, -2.5f);
        smoke.Add(new ParticleEmitter { Effect = "smoke", Emits = false });
        Animate(machine,
            new AnimationClipWeighted { clip = OpenOven },
            new AnimationClipWeighted { clip = Bake, scaling = true, vfx_objects = [new(smoke, true)] },
            new AnimationClipWeighted { clip = OpenOven, vfx_objects = [new(smoke, false)] });
    }

    public static void Slicer(SceneObject machine)
    {
        AddPart(machine, "production/slicer.body");
        AddPart(machine, "production/slicer.blade", .7f, 5.7f, .1f);
        AddPart(machine, "production/slicer.pieces", .7f, 3.5f);
        Animate(machine,
            new AnimationClipWeighted { clip = Chop, scaling = true },
            new AnimationClipWeighted { clip = Eject });
    }

    public static void Temperer(SceneObject machine)
    {
        AddPart(machine, "production/temperer.body");
        AddPart(machine, "production/temperer.lid", 0, 9.3f);
        Animate(machine,
            new AnimationClipWeighted { clip = OpenLid },
            new AnimationClipWeighted { clip = Stir, scaling = true },
            new AnimationClipWeighted { clip = OpenLid });
    }

    public static void Tank(SceneObject machine)
    {
        AddPart(machine, "production/tank.body");
        AddPart(machine, "production/tank.valve", 0, 22).Get<ModelView>()!.ThrowsShadow = false;
        var syrup = AddPart(machine, "production/tank.syrup", 0, 5.5f);
        var boiled = new Material("syrup");
        boiled.SetColour("_Color2", "8A3B1E");
        syrup.Get<ModelView>()!.Material = boiled;
        syrup.Add<ShaderAnimation>();
        Animate(machine,
            new AnimationClipWeighted { clip = Boil, scaling = true, shader_animation_objects = [new(syrup, true)] },
            new AnimationClipWeighted { clip = Drain, shader_animation_objects = [new(syrup, false)] });
    }

    private static SceneObject AddPart(SceneObject machine, string model, float right = 0, float up = 0, float forward = 0)
    {
        var part = new SceneObject(model[(model.IndexOf('.') + 1)..], machine);
        part.Pose.LocalPosition = new Vector3(right, up, forward);
        part.Add(new ModelView { Model = model, Use = ModelUse.Working });
        return part;
    }

    private static void Animate(SceneObject machine, params List<AnimationClipWeighted> steps)
    {
        machine.Add<ClipPlayer>();
        machine.Add(new ParticleEmitter { Effect = "dust" }).Stop();
        machine.Add<BuildingAnimation>();
        var worker = RandomAnimatorClipAnimations.Build(machine, WorkersPlace, 45, "people/worker.teal", "people/worker.orange", "people/worker.violet");
        machine.Add(new FactoryAnimation { _animations = steps, _buildingClip = Rise, _removingClip = Sink, _builder_characters = [worker] });
    }
}
