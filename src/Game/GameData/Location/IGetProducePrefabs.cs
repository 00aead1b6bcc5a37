namespace Velmora.Game;

/// <summary>Finds the templates of everything that is carried about.</summary>
public interface IGetProducePrefabs;
