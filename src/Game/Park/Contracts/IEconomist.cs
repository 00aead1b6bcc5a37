namespace Velmora.Game;

/// <summary>The economist, who multiplies all that the trade posts earn.</summary>
public interface IEconomist
{
    bool IsEconomistPurchased { get; }

    /// <summary>1 until the economist is hired.</summary>
    int GetEconomistMod { get; }

    void SetEconomistState(bool state);
}
