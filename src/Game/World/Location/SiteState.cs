namespace Velmora.Game;

/// <summary>What is seen where a machine has yet to be built.</summary>
public enum SiteState
{
    /// <summary>Nothing tells of the machine.</summary>
    Waiting,

    /// <summary>The player's tier has brought it, but other machines must grow first.</summary>
    Coming,
    ForSale,
}
