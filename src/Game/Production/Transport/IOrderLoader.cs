namespace Velmora.Game;

/// <summary>The loaders that carry orders.</summary>
public interface IOrderLoader : IAwakeEntities, ITransportsController;
