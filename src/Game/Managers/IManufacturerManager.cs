namespace Velmora.Game;

/// <summary>Runs one machine.</summary>
public interface IManufacturerManager : IManager
{
    /// <summary>What the machine's income is multiplied by; 1 until hired.</summary>
    double Modifier { get; }
}
