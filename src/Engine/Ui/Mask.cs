namespace Velmora.Engine;

/// <summary>Shows and hits what lies below its object only inside its rectangle.</summary>
public sealed class Mask : Component;
