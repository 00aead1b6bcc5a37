namespace Velmora.Game;

/// <summary>Finds sounds by name.</summary>
public interface IGetAudioBundle;
