namespace Velmora.Game;

/// <summary>Finds the managers who sell.</summary>
public interface ISalesManagers
{
    /// <summary>Those who are unlocked, in the order of their types.</summary>
    ISalesManager[] GetActiveSalesManagers { get; }

    /// <summary>The ids of the same.</summary>
    string[] GetActiveSalesManagersStr { get; }

    /// <summary>Unlocked or not.</summary>
    ISalesManager? GetActiveSalesManager(SaleManagerType type);
}
