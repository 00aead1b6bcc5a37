namespace Velmora.Game;

/// <summary>What the store tells of one purchase.</summary>
public sealed record PurchaseInfo(string OrderId);
