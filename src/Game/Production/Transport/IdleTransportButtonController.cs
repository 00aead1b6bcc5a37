namespace Velmora.Game;

/// <summary>Leads the player to vehicles that have fallen asleep.</summary>
[Pending]
public sealed class IdleTransportButtonController : IInit, ITick
{
    public void Init() { }

    public void Tick() { }
}
