using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The workshop in the town: an empty plot, its foundation, its bare walls or the finished house with the place where it builds.</summary>
public sealed partial class WorkshopView : Component
{
    [field: SceneData] public WorkshopIcon WorkshopIcon { get; private init; } = null!;

    [field: SceneData] public WorkshopRewardClaimButton RewardClaimButton { get; private init; } = null!;

    [field: SceneData] public WorkshopBlueprintAnimation BlueprintAnimation { get; private init; } = null!;

    /// <summary>From there a site is seen above its window, and the house together with what it builds.</summary>
    public Vector3 CameraPosition => _site.ActiveSelf
        ? MachineCamera.Above(Object)
        : MainCameraView.Facing(Vector3.Lerp(Pose.Position, BlueprintAnimation.Pose.Position, TowardsBlueprint));

    public void SetWorkshopStage(WorkshopStage stage)
    {
        int shown = stage switch
        {
            WorkshopStage.Stage1WaitingMaterial or WorkshopStage.Stage1Building => 1,
            WorkshopStage.Stage2Locked or WorkshopStage.Stage2WaitingMaterial or WorkshopStage.Stage2Building => 2,
            WorkshopStage.Completed => 3,
            _ => 0,
        };
        _site.SetActive(stage != WorkshopStage.Completed);
        for (int i = 0; i < _stages.Length; i++) _stages[i].SetActive(i == shown);
    }

    /// <summary>Its crane lowers loads, or hangs still.</summary>
    public void SetWorking(bool isWorking)
    {
        foreach (var crane in _workshopAnimations)
        {
            if (isWorking) crane.SetWork();
            else crane.SetIdle();
        }
    }

    public void SetLoaderManagerActive(bool value) => BlueprintAnimation.SetActiveManager(value ? 1 : 0);

    public void PlayMoneyEffect() => Play(_moneyParticles);

    /// <summary>The finished house rises from its plan.</summary>
    public void RaiseHouse() => Get<BuildingAnimation>()!.StartBuildingAnimation();

    /// <summary>The builders have done a part of their work, or all of it.</summary>
    public void Celebrate()
    {
        Play(_dust);
        foreach (var colour in _confetti) Play(colour);
        AudioController.CallTrigger(AudioController.EventFanfareTrigger);
    }

    private static void Play(ParticleEmitter effect)
    {
        effect.Object.SetActive(true);
        effect.Play();
    }
}
