namespace Velmora.Game;

/// <summary>Sets how loud music and sounds are.</summary>
public interface IAudioController;
