using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Brings a machine to life: somebody works at it, managers come for it, and a crane helps to build it.</summary>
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

    private static readonly Clip Rise = new Clip(nameof(Rise), .45).ScaleY(0, (.27, 1.12), 1).Call(nameof(ParticleEmitter.Play), at: 0),
        Sink = new Clip(nameof(Sink), .45).ScaleY(1, (.18, 1.12), 0).Call(nameof(ParticleEmitter.Play), at: .3);

    /// <param name="machine">With all its parts.</param>
    /// <param name="trade">What the managers look like, without their number.</param>
    /// <param name="steps">Of the work.</param>
    public static FactoryAnimation Join(SceneObject machine, string trade, params List<AnimationClipWeighted> steps)
    {
        machine.Add<ClipPlayer>();
        machine.Add(new ParticleEmitter { Effect = "dust" }).Stop();
        machine.Add(new BuildingAnimation { _anim_speed = BuildingSpeed });
        var worker = RandomAnimatorClipAnimations.Build(machine, WorkersPlace, Yaw, "people/worker.teal", "people/worker.orange", "people/worker.violet");
        return machine.Add(new FactoryAnimation
        {
            _animations = steps,
            _buildingClip = Rise,
            _removingClip = Sink,
            _buildingNPC = [worker],
            _managers_list = [.. Enumerable.Range(0, Managers).Select(number => Manager.Build(machine, $"{trade}.{number}", ManagersPlace, Yaw).Object)],
            _cranePrefab = BuildersCrane.At(machine.Parent!),
        });
    }
}
