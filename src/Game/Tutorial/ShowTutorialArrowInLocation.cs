namespace Velmora.Game;

/// <summary>The command of a lesson that points at something in the town and waits for a tap on it.</summary>
[Pending]
public sealed class ShowTutorialArrowInLocation;
