namespace Velmora.Game;

/// <summary>Tells whether the park is open, and how it is doing.</summary>
public interface IParkCityState;
