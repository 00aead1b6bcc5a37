namespace Velmora.Game;

/// <summary>Opens a window at one of the things it shows.</summary>
public interface IEnableWindowByID;
