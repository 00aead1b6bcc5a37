namespace Velmora.Game;

/// <summary>Finds the managers who sell.</summary>
public interface ISalesManagers;
