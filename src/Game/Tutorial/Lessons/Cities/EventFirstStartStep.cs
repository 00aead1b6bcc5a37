namespace Velmora.Game;

/// <summary>The tutor welcomes the player to a city and shows its landmark.</summary>
internal sealed class EventFirstStartStep(CityEventType city) : StepBase
{
    private readonly CityLessons _lessons = CityLessons.Of(city);

    public override TutorialStep StepType => _lessons.Start;

    public override bool CanStart => true;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        Say(_lessons.FirstLine, firstAppearance: true),
        Say(_lessons.FirstLine + 1),
        LookAt(CityTown.Emblem),
        Say(_lessons.FirstLine + 2),
        LookAt("tank 1"),
    ];

    private ICommand LookAt(string place) => LookAt(() => Tutorial.Location.Object.FindChildRecursive(place), seconds: .5f);
}
