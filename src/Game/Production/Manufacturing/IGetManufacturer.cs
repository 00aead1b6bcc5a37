namespace Velmora.Game;

/// <summary>Finds the controller behind a kind of machine.</summary>
public interface IGetManufacturer;
