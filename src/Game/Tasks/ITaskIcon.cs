namespace Velmora.Game;

/// <summary>The icons of running tasks beside the location.</summary>
public interface ITaskIcon;
