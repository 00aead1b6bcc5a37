namespace Velmora.Game;

/// <summary>Improves the warehouse's orders in one way.</summary>
public interface ISalesManager : IManager
{
    SaleManagerType ManagerType { get; }

    /// <summary>Seconds for Time and Sale, per cent for Product, a factor for Coins and Income.</summary>
    double Modifier { get; }
}
