/*
 * Walks the player from the finished building site through the workshop's window to the start of
 * the next build, which the lesson triggers itself after the click on the finish button.
 */
namespace Velmora.Game;

/// <summary>The builders are done: the player opens the workshop, and hears what it is for.</summary>
internal sealed class WorkshopConstructionEndStep : StepBase
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private WorkshopConstructionWindow _window = null!;

    public override TutorialStep StepType => TutorialStep.WorkshopConstructionEndStep;

    public override bool CanStart => _workshop.IsWorkshopInConstructionBuildingEnded;

    /// <summary>
    /// A saved lesson is resumed without asking CanStart. If the construction is no longer in its
    /// ended state by then, the lesson completes at once.
    /// </summary>
    protected override bool IsNeedless => !CanStart;

    private WorkshopView? View => Tutorial.Location.GetWorkshopView();

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(() => View?.WorkshopIcon.Object, seconds: .5f),
        .. Talk(72),
        new ShowTutorialArrowOverSign(ExecuteCallback, Tutorial, () => View?.Object, () => View!.WorkshopIcon.Top, until: () => _window.Activated),
        Lock(_window),
        ClickOn(() => _window.LastFinishButtonRect),
        Unlock(_window),
        Do(_workshop.WorkshopInConstructionStartBuild),
        .. Talk(73, 74),
    ];
}
