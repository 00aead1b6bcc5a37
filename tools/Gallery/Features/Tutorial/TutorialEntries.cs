using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The tutor in each of his moods, and the hand.</summary>
internal static class TutorialEntries
{
    private static readonly Dictionary<string, int> Lines = new() { ["explains"] = 19, ["waves"] = 15, ["cheers"] = 6, ["worries"] = 13 };

    [Entry("tutorial", "explains", "waves", "cheers", "worries", "hand")]
    private static void ShowLesson(Stage stage)
    {
        stage.ShowHud();
        foreach (var canvas in TutorialCanvases.Build()) canvas.SetParent(stage.Root);
        if (Lines.TryGetValue(stage.View.State, out int line)) Speak(line, stage.View.State);
        else ViewHolder.GetView<TutorialIndicatorsView>()!.ShowTutorialHand(static () => ViewHolder.GetView<ActivateProductionWindowButton>()!.Rect);
    }

    private static void Speak(int line, string mood)
    {
        var tutor = ViewHolder.GetView<TutorialCharacterView>()!;
        tutor.DialogueView.Show($"tutor.text{line}", number: 2, count: 4);
        tutor.Appear($"tutor/{mood}");
    }
}
