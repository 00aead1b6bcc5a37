namespace Velmora.Game;

/// <summary>The tutor leaves; the lesson goes on while he does.</summary>
public sealed class HideTutorialCharacterCommand(Action executeCallback, TutorialCharacterView character)
    : CustomActionCommand(executeCallback, character.Hide);
