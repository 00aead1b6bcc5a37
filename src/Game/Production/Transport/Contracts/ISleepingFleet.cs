using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet whose sleeping vehicles the player can be led to.</summary>
public interface ISleepingFleet : IAwakeEntities
{
    /// <summary>Some vehicle sleeps although it could work.</summary>
    bool HasIdleAndInactiveEntities { get; }

    /// <summary>All are parked, and none of them sets out before it is woken.</summary>
    bool RestsUntilWoken { get; }

    /// <summary>The views of those that sleep, in the order of the fleet.</summary>
    IEnumerable<TransportViewBase> GetIdleEntities();

    /// <summary>For the camera; null when there is no such vehicle.</summary>
    Pose? GetObjectToFollow(int id);
}
