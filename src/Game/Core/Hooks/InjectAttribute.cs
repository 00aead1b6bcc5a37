namespace Velmora.Game;

/// <summary>Marks a member that the composition root fills: one interface with its first implementer, a list or an array with all of them.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>A view that not every city has. Any other that nobody has registered is an error in the journal.</summary>
    public bool Optional { get; init; }
}
