namespace Velmora.Game;

/// <summary>Tells whether the office is open.</summary>
public interface IPlayerOfficeState
{
    /// <summary>Tiers until it opens; 0 or less when it is open.</summary>
    int PrestigeDeltaToOpen { get; }
}
