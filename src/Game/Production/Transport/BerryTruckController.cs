/*
 * Answers the calls about sleeping and waking with constants: no truck is reported idle or in need
 * of waking, and waking or sending to sleep changes nothing.
 */
namespace Velmora.Game;

/// <summary>Drives boxes from the fields to the depot.</summary>
[Pending]
public sealed class BerryTruckController : TransportsController, IBerryTruckController
{
    public bool HasIdleAndInactiveEntities => false;

    public IEnumerable<TransportViewBase> GetIdleEntities() => [];

    public void AwakeEntities() { }

    public void SendToSleep() { }

    public bool NeedsAwaking(int? entityId = null) => false;

    public void SetCanAwake(bool value) { }

    public bool HasEntity(IWakeable entity) => false;
}
