namespace Velmora.Game;

/// <summary>What the device knows of its network, without asking anybody.</summary>
public interface INetwork
{
    /// <summary>Something could be reached by any means.</summary>
    bool IsReachable { get; }
}
