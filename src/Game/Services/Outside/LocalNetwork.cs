namespace Velmora.Game;

/// <summary>Reachable unless told otherwise: whatever a desktop asks for, something on the machine itself can answer.</summary>
public sealed class LocalNetwork : INetwork
{
    public bool IsReachable { get; set; } = true;
}
