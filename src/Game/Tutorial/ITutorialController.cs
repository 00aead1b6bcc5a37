namespace Velmora.Game;

/// <summary>Begins and ends lessons.</summary>
public interface ITutorialController;
