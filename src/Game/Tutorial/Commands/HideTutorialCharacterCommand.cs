namespace Velmora.Game;

/// <summary>The tutor leaves, and the lesson goes on at once.</summary>
public sealed class HideTutorialCharacterCommand(Action executeCallback, TutorialCharacterView character)
    : CustomActionCommand(executeCallback, character.Hide);
