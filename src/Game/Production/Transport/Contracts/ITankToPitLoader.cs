namespace Velmora.Game;

/// <summary>The loaders between tanks and pit.</summary>
public interface ITankToPitLoader : ITransportsController;
