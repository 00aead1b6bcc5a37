/*
 * Builds two groups of gallery entries around the tutorial canvases. Both put the canvases on the
 * stage through AddLessons before they call Speak or show the hand, because Speak takes its tutor
 * from ViewHolder and counts on finding one. The lesson entries also build a whole other entry
 * underneath the tutor.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The tutor in each mood, the hand, and lines over open windows.</summary>
internal static class TutorialEntries
{
    /// <summary>
    /// "hand" has no line here, so the lookup fails and ShowLesson shows the hand instead.
    /// </summary>
    private static readonly Dictionary<string, int> Lines = new() { ["explains"] = 19, ["waves"] = 15, ["cheers"] = 6, ["worries"] = 13 };

    [Entry("tutorial", "explains", "waves", "cheers", "worries", "hand")]
    private static void ShowLesson(Stage stage)
    {
        stage.ShowHud();
        AddLessons(stage);
        if (Lines.TryGetValue(stage.View.State, out int line)) Speak(line, stage.View.State);
        else ViewHolder.GetView<TutorialIndicatorsView>()!.ShowTutorialHand(static () => ViewHolder.GetView<ActivateProductionWindowButton>()!.Rect);
    }

    [Entry("lesson", "fields", "prestige", "warehouse", "daily-tasks", "chests", "office")]
    private static void ShowLessonOverWindow(Stage stage)
    {
        string window = stage.View.State;
        // The borrowed entry gets a stage of its own, because the lesson's state is that entry's
        // name and not one of its states: daily-tasks opens as "new", office as "Modules", the
        // others with an empty state.
        var under = new Stage(stage.View with { State = window switch { "daily-tasks" => "new", "office" => "Modules", _ => "" } });
        under.Root.SetParent(stage.Root);
        Entry.Find(window).Build(under);
        AddLessons(stage);
        Speak(window switch { "fields" => 14, "prestige" => 27, "warehouse" => 48, "daily-tasks" => 81, "office" => 88, _ => 87 }, "explains");
        if (window == "chests") TutorialCanvases.SetOrder(overAll: true);
    }

    private static void AddLessons(Stage stage)
    {
        foreach (var canvas in TutorialCanvases.Build()) canvas.SetParent(stage.Root);
    }

    private static void Speak(int line, string mood)
    {
        var tutor = ViewHolder.GetView<TutorialCharacterView>()!;
        tutor.DialogueView.Show($"tutor.text{line}", number: 2, count: 4);
        tutor.Appear($"tutor/{mood}");
    }
}
