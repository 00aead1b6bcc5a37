namespace Velmora.Game;

/// <summary>Knows which events are kept back for players from some adverts.</summary>
[Pending]
public sealed class PPECoefficientsController : IPPECoefficients, IBlockedAdjustTokens;
