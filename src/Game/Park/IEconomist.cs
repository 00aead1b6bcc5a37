namespace Velmora.Game;

/// <summary>Pays more for what the park earned alone.</summary>
public interface IEconomist
{
    bool IsEconomistPurchased { get; }

    void SetEconomistState(bool value);
}
