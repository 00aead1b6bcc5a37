namespace Velmora.Engine;

/// <summary>In a row or a column, takes the room that the others leave.</summary>
public sealed class Filler : Component;
