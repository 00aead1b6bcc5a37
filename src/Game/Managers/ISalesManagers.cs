namespace Velmora.Game;

/// <summary>Finds the managers who sell.</summary>
public interface ISalesManagers
{
    /// <summary>Those who are unlocked, in the order of their types.</summary>
    IReadOnlyList<ISalesManager> GetActiveSalesManagers { get; }

    /// <summary>Unlocked or not; null when this city has none.</summary>
    ISalesManager? GetActiveSalesManager(SaleManagerType type);
}
