namespace Velmora.Game;

/// <summary>What the window of the fields shows of the pickers, or of the waterers.</summary>
/// <param name="UpgradePrice">None at the highest level.</param>
/// <param name="Income">What each of them earns in a minute of work.</param>
/// <param name="Seconds">For one bush.</param>
public readonly record struct BrigadeState(int Count, int Limit, double HirePrice, int Level, double? UpgradePrice, double Income, float Seconds);
