namespace Velmora.Game;

/// <summary>The fields and the people who work there.</summary>
public interface IBrigadesController;
