namespace Velmora.Game;

/// <summary>A manager whom only club members have.</summary>
public interface IVipManager : IManager
{
    /// <summary>1 until hired.</summary>
    float Effect1 { get; }
}
