namespace Velmora.Game;

/// <summary>Marks a member that the composition root fills: one interface with its first implementer, a list or an array with all of them.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute : Attribute;
