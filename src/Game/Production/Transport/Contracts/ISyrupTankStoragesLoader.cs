namespace Velmora.Game;

/// <summary>The loaders between depot and tanks.</summary>
public interface ISyrupTankStoragesLoader : ITransportsController;
