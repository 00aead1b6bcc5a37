namespace Velmora.Game;

/// <summary>What the device knows of its network, without a question to the outside.</summary>
public interface INetwork
{
    /// <summary>Something could be reached by any means.</summary>
    bool IsReachable { get; }
}
