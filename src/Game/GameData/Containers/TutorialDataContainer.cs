namespace Velmora.Game;

/// <summary>The data of lessons.</summary>
public sealed class TutorialDataContainer : IPartialGameDataContainer;
