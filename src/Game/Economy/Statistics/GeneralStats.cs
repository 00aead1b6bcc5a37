namespace Velmora.Game;

/// <summary>How the player stands.</summary>
/// <param name="ProductionIncome">In a minute.</param>
/// <param name="ProductIncome">What one product pays on its whole way.</param>
/// <param name="OfflineLimit">Seconds.</param>
public readonly record struct GeneralStats(
    double ProductionIncome, double ProductIncome, double Multiplier, int MedalBalance, int Currency, int MaxPrestige, int CurrentPrestige,
    float OfflineLimit, int FinishedEvents);
