namespace Velmora.Game;

/// <summary>Finds the managers of the park.</summary>
public interface IParkManagers;
