namespace Velmora.Game;

/// <summary>The tutor says one line, and stays when the player has tapped it away.</summary>
/// <param name="characterId">The tutor's picture for this line.</param>
public sealed class ShowTutorialCharacterCommand(
    Action executeCallback, TutorialCharacterView character, string dialogueId, string characterId, bool isFirstAppearance)
    : CommandBase(executeCallback)
{
    /// <summary>Its number, from 1, among the lines until the tutor leaves.</summary>
    public (int Number, int Count) Place { get; set; } = (1, 1);

    public override void Execute()
    {
        character.DialogueView.Show(dialogueId, Place.Number, Place.Count);
        character.Appear(characterId);
        if (isFirstAppearance) AudioController.CallTrigger(AudioController.TutorGuyAppearTrigger);
    }

    public override void Proceed()
    {
        Complete();
        AudioController.CallTrigger(AudioController.TutorPhraseSkipTrigger);
    }
}
