namespace Velmora.Game;

/// <summary>The loaders between pit and ovens.</summary>
public interface ICapsuleStorageLoader : ITransportsController;
