using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A part of the HUD that its owner shows and hides, and that a newcomer sees only when its turn has come.</summary>
internal interface IHudArrival
{
    Component View { get; }

    /// <summary>Its owner wants it to be seen.</summary>
    bool IsWanted { get; }

    /// <summary>Hides it, whatever its owner wants.</summary>
    bool IsHeldBack { set; }
}
