namespace Velmora.Engine;

/// <summary>
/// Marks what a builder sets and a copy takes over: fields, and the fields of plain classes that are marked themselves.
/// Listeners, callbacks and unmarked fields start in a copy as in a new object.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class SceneDataAttribute : Attribute;
