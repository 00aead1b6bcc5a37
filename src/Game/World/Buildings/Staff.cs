using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings a machine to life: a worker stands at it, managers come for it, and a crane helps to build it.</summary>
internal static class Staff
{
    /// <summary>Degrees to the camera.</summary>
    private const float Yaw = 45;

    /// <summary>There are so many lines, and each has managers of its own.</summary>
    private const int Managers = 3;

    /// <summary>1 divided by the seconds until a machine is built; long enough for the crane.</summary>
    private const float BuildingSpeed = .45f;

    /// <summary>Both next to the machine's front.</summary>
    private static readonly Vector3 WorkersPlace = new(5.4f, 0, 7.4f), ManagersPlace = new(-4.4f, 0, 7.6f);

    /// <summary>Each begins or ends just when the machine and its plan change places.</summary>
    private static readonly Clip
        Rise = new Clip(nameof(Rise), .45).On(Machines.Body).ScaleY(0, (.27, 1.12), 1)
            .Call(nameof(FactoryAnimation.PlayManagerActive), true, at: 0)
            .Call(nameof(ParticleEmitter.Play), at: 0).Call(nameof(ParticleEmitter.Stop)),
        Sink = new Clip(nameof(Sink), .9).On(Machines.Body).With(Ease.InQuad).ScaleY((0, 1), (.45, 1), (.62, 1.12), (.9, 0))
            .Call(nameof(FactoryAnimation.PlayManagerActive), false, at: 0)
            .Call(nameof(ParticleEmitter.Play), at: .7).Call(nameof(ParticleEmitter.Stop));

    /// <param name="machine">With all its parts; what stands beside its body has no plan.</param>
    /// <param name="trade">What the managers look like, without their number.</param>
    /// <param name="steps">Of the work.</param>
    public static FactoryAnimation Join(SceneObject machine, string trade, params List<AnimationClipWeighted> steps)
    {
        var worker = RandomAnimatorClipAnimations.Build(machine, WorkersPlace,
            Yaw, "people/worker.teal", "people/worker.orange", "people/worker.violet");
        var managers = new SceneObject("managers", machine);
        machine.Add<ClipPlayer>();
        machine.Add(new ParticleEmitter { Effect = "dust" }).Stop();
        machine.Add(new BuildingAnimation
        {
            _anim_speed = BuildingSpeed, _rootsForHideObjects = [.. machine.Children.Where(static part => part.Name != Machines.Body)],
        });
        return machine.Add(new FactoryAnimation
        {
            _animations = steps,
            _buildingClip = Rise,
            _removingClip = Sink,
            _buildingNPC = [worker],
            _managers_list = [.. Enumerable.Range(0, Managers)
                .Select(number => Manager.Build(managers, $"{trade}.{number}", ManagersPlace, Yaw).Object)],
            _cranePrefab = BuildersCrane.At(machine.Parent!),
        });
    }
}
