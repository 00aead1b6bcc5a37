namespace Velmora.Game;

/// <summary>Marks a controller or a view whose rules are still to come. Until then it answers as if its part of the game were not there.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PendingAttribute : Attribute;
