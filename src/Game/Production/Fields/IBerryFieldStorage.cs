namespace Velmora.Game;

/// <summary>The boxes that wait at the fields; each field is a zone.</summary>
public interface IBerryFieldStorage : ITakeStorageBehaviour<BerryTruckView>;
