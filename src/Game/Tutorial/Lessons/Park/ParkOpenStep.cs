/*
 * Leads the player from the workshop's yard to the park: the camera waits there for the
 * helicopter, the tutor speaks, and one click on the park button ends in GoToPark.
 */
namespace Velmora.Game;

/// <summary>The helicopter has taken the workshop's first order to the park, and the player follows it.</summary>
internal sealed class ParkOpenStep : StepBase
{
    [Inject] private IParkCityState _park = null!;
    [Inject] private GoToParkButton _button = null!;

    public override TutorialStep StepType => TutorialStep.ParkOpen;

    public override bool CanStart => _park.IsParkUnlocked;

    /// <summary>
    /// A lesson resumed from a save starts without a look at CanStart, so this check ends it when
    /// ParkManagers is already finished.
    /// </summary>
    protected override bool IsNeedless => Tutorial.IsTutorialStepCompleted(TutorialStep.ParkManagers);

    private WorkshopBlueprintAnimation? Yard => Tutorial.Location.GetWorkshopView()?.BlueprintAnimation;

    /// <summary>
    /// The wait also passes when Yard is null, so a missing workshop view or animation does not
    /// hold the lesson up.
    /// </summary>
    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(() => Yard?.Object, seconds: .15f, Far),
        WaitUntil(() => Yard is not { HelicopterDeparted: false } && !QuietMoment.IsRewardShowing),
        .. Talk(40),
        Do(() => _button.SetInteractable(true)),
        ClickOn(() => _button.Rect),
        Do(_park.GoToPark),
    ];
}
