namespace Velmora.Game;

/// <summary>The boxes that wait at the fields.</summary>
public interface IBerryFieldStorage;
