namespace Velmora.Driver;

/// <summary>What the mouse was to reach has stayed away, or covered.</summary>
public sealed class OutOfReachException(string obstacle) : InvalidOperationException(obstacle);
