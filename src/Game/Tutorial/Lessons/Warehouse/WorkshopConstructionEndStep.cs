namespace Velmora.Game;

/// <summary>The builders are done: the player opens his workshop, and hears what it is for.</summary>
internal sealed class WorkshopConstructionEndStep : StepBase
{
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private WorkshopConstructionWindow _window = null!;

    public override TutorialStep StepType => TutorialStep.WorkshopConstructionEndStep;

    public override bool CanStart => _workshop.IsWorkshopInConstructionBuildingEnded;

    protected override bool IsNeedless => !CanStart;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Do(() => _workshop.CenterCamera()),
        .. Talk(72),
        TapToOpen(() => Tutorial.Location!.GetWorkshopView()?.Object, _window),
        Lock(_window),
        ClickOn(() => _window.LastFinishButtonRect),
        Unlock(_window),
        Do(_workshop.WorkshopInConstructionStartBuild),
        .. Talk(73, 74),
    ];
}
