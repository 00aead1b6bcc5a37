using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tutor says one line, and stays when the player has tapped it away.</summary>
/// <param name="characterId">His picture for this line.</param>
/// <param name="dims">False when he asks to watch the town.</param>
public sealed class ShowTutorialCharacterCommand(
    Action executeCallback, TutorialCharacterView character, string dialogueId, string characterId, bool isFirstAppearance, bool dims = true)
    : CommandBase(executeCallback)
{
    /// <summary>Its number, from 1, among the lines that he says before he leaves.</summary>
    public (int Number, int Count) Place { get; set; } = (1, 1);

    /// <summary>The click that the line asks for, if the lesson waits for it next.</summary>
    public IClickCommand? Request { get; set; }

    public override void Execute()
    {
        character.DialogueView.Show(dialogueId, Place.Number, Place.Count);
        character.Appear(characterId, IsRequested, dims);
        Request?.Announce();
        if (isFirstAppearance) AudioController.CallTrigger(AudioController.TutorGuyAppearTrigger);
    }

    public override void Proceed()
    {
        bool isDone = IsRequested(Touches.Pointer);
        Complete();
        AudioController.CallTrigger(AudioController.TutorPhraseSkipTrigger);
        if (isDone) Request!.Click();
    }

    /// <summary>A click on the bubble only turns the page, whatever lies behind it.</summary>
    private bool IsRequested(Vector2 point) => Request is { } click && !character.DialogueView.Rect.Covers(point) && click.IsMeant(point);
}
