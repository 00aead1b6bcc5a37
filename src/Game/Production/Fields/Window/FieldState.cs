namespace Velmora.Game;

/// <summary>What the window of the fields shows of one that is bought.</summary>
/// <param name="GrowthTime">Seconds from watered to ripe.</param>
public readonly record struct FieldState(TreeParametersData Tree, int Ripe, int Growing, int Bushes, int GrowthTime);
