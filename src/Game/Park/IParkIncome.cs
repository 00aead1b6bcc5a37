namespace Velmora.Game;

/// <summary>Tells what the park earns.</summary>
public interface IParkIncome;
