namespace Velmora.Game;

/// <summary>Finds the templates of the people in the fields.</summary>
public interface IFieldWorkerLoaderView;
