namespace Velmora.Game;

/// <summary>Opens the window of one building in the park.</summary>
public interface IParkBuildingWindow;
