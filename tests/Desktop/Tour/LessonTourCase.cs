using Velmora.Driver;
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>A case that follows the tutor with the real mouse.</summary>
public abstract class LessonTourCase(params Type[] windows) : TourCase(windows)
{
    /// <summary>Keeps a picture whenever tutor, hand and arrow take turns.</summary>
    protected void Attend(TutorialStep lesson)
    {
        string? last = null;
        while (!IsOver(lesson))
        {
            if (Game.Ask(Pupil.Awaited) is null) Game.SitOut($"{lesson} to go on", () => Game.Ask(Pupil.Awaited) is not null || IsOver(lesson));
            if (Game.Ask(Pupil.Awaited) is not { } awaited) continue;
            if (awaited != last) Read($"{lesson}");
            last = awaited;
            // It may have gone with the last click, and the next lesson takes its time.
            if (Game.Ask(Pupil.Awaited) == awaited) Game.Click(awaited);
        }
    }

    /// <summary>A lesson that gives something counts as completed while it still runs.</summary>
    private bool IsOver(TutorialStep lesson) => Game.Ask(
        static step => EntryPoint.Controllers.Get<ITutorialBehaviour>() is var tutorial
            && tutorial.IsTutorialStepCompleted(step) && tutorial.CurrentStep != step, lesson);
}
