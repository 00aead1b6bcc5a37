/*
 * Puts a machine together from scene objects and lists the steps of its work. A builder makes the
 * root and its body with Begin, hangs the moving parts on the body, sets particle sources beside
 * it, and hands it all to Staff.Join. Join comes last, since it looks through the children the
 * machine has by then to learn what to hide. Seats and clips come from MachineMoves.Here, so the
 * place being built decides them, and the clips find their parts by paths such as "body/door".
 */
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

    /// <summary>
    /// What is not named here becomes a tank, so a new type without an arm is built as one.
    /// </summary>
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
        var door = MachineMoves.Here.Door;
        AddPart(machine, "door", door.Seat);
        // The grade is an index here, so it has to be 0 to 2. In the factory's table grade 2 has
        // three chimneys and so gets three sources; the tables of the cities repeat one chimney.
        var smoke = AddEffects(machine, "smoke", MachineMoves.Here.Chimneys[grade]);
        // The same clip opens and closes the round. Smoke starts with the work, and it is the last
        // step that stops it.
        return Staff.Join(machine, "people/cook",
            new AnimationClipWeighted { clip = door.Between },
            new AnimationClipWeighted { clip = door.Work, scaling = true, vfx_objects = smoke.On },
            new AnimationClipWeighted { clip = door.Between, vfx_objects = smoke.Off });
    }

    /// <summary>Each cut has a colour of its own and tells of its end.</summary>
    public static FactoryAnimation Slicer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/slicer", grade);
        var blade = MachineMoves.Here.Blade;
        AddPart(machine, "blade", blade.Seat);
        var pieces = AddPart(machine, "pieces", new(.7f, 3.5f, 0)).Add<ShaderAnimation>().Object;
        var crumbs = AddEffects(machine, "crumbs", new Vector3(.7f, 4, 3.6f));
        AnimationClipWeighted[] slice =
        [
            new()
            {
                clip = blade.Work, scaling = true, color_anim = true, trigger_callback_on_end = true, shader_animation_objects = [new(pieces, true)],
                vfx_objects = crumbs.On,
            },
            new() { clip = blade.Between, shader_animation_objects = [new(pieces, false)], vfx_objects = crumbs.Off },
        ];
        // Gives 8 steps: cut, feed, cut, feed and so on. Only the cuts ask for the callback, so a
        // round tells of 4 ends.
        return Staff.Join(machine, "people/mechanic", [.. Enumerable.Repeat(slice, Cuts).SelectMany(static steps => steps)]);
    }

    public static FactoryAnimation Temperer(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/temperer", grade);
        var lid = MachineMoves.Here.Lid;
        AddPart(machine, "lid", lid.Seat);
        var steam = AddEffects(machine, "steam", new(4.6f, 9.3f, 0), new(0, 9.3f, 4.6f));
        return Staff.Join(machine, "people/confectioner",
            new AnimationClipWeighted { clip = lid.Between },
            new AnimationClipWeighted { clip = lid.Work, scaling = true, vfx_objects = steam.On },
            new AnimationClipWeighted { clip = lid.Between, vfx_objects = steam.Off });
    }

    public static FactoryAnimation Tank(SceneObject place, int grade = 0)
    {
        var machine = Begin(place, "production/tank", grade);
        var valve = MachineMoves.Here.Valve;
        AddPart(machine, "valve", valve.Seat).Get<ModelView>()!.ThrowsShadow = false;
        var syrup = AddPart(machine, "syrup", new(0, 5.5f, 0));
        // Made for this tank alone, so that its colour does not reach other models.
        var boiled = new Material("syrup");
        boiled.SetColour("_Color2", MachineMoves.Here.Boiled);
        syrup.Get<ModelView>()!.Material = boiled;
        syrup.Add<ShaderAnimation>();
        var steam = AddEffects(machine, "steam", new Vector3(0, MachineMoves.Here.Spout, 0));
        return Staff.Join(machine, "people/chemist",
            new AnimationClipWeighted { clip = valve.Work, scaling = true, shader_animation_objects = [new(syrup, true)], vfx_objects = steam.On },
            new AnimationClipWeighted { clip = valve.Between, shader_animation_objects = [new(syrup, false)], vfx_objects = steam.Off });
    }

    /// <summary>A machine has the name of its model.</summary>
    private static SceneObject Begin(SceneObject place, string kind, int grade)
    {
        // Grade 0 gives "production/oven", grade 2 "production/oven.3". AddPart builds the names
        // of the part models on it, as in "production/oven.3.door".
        var machine = new SceneObject(grade == 0 ? kind : $"{kind}.{grade + 1}", place);
        AddPart(machine, Body);
        return machine;
    }

    private static SceneObject AddPart(SceneObject machine, string name, Vector3 seat = default)
    {
        // The body itself finds no body yet and goes straight under the machine; what is added
        // later goes under the body, where the clips look for it.
        var part = new SceneObject(name, machine.Find(Body) ?? machine);
        part.Pose.LocalPosition = seat;
        part.Add(new ModelView { Model = $"{machine.Name}.{name}", Use = ModelUse.Working });
        return part;
    }

    /// <summary>The answer is what a step needs to switch all of them on, or off.</summary>
    private static (List<VFX_object> On, List<VFX_object> Off) AddEffects(SceneObject machine, string effect, params Vector3[] places)
    {
        var (on, off) = (new List<VFX_object>(), new List<VFX_object>());
        foreach (var at in places)
        {
            // Beside the body, not in it: the clips that raise and sink a machine scale the body
            // and leave these alone, and Staff.Join counts them among what to hide.
            var source = new SceneObject(effect, machine);
            source.Pose.LocalPosition = at;
            source.Add(new ParticleEmitter { Effect = effect, Emits = false });
            on.Add(new(source, true));
            off.Add(new(source, false));
        }
        return (on, off);
    }
}
