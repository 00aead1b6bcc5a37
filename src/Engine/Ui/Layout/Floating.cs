namespace Velmora.Engine;

/// <summary>Stays where it was put, whatever the group of its parent does with the others.</summary>
public sealed class Floating : Component;
