namespace Velmora.Game;

/// <summary>Tells what the tanks make.</summary>
public interface IRecyclingStatistics
{
    /// <summary>In the order in which they were bought; two at most.</summary>
    IReadOnlyList<IProductManufacturer> SyrupTanks { get; }
}
