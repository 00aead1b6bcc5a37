using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle with places for boxes or capsules.</summary>
public abstract class BaseLoaderView : TransportViewBase, ICargoTransporter
{
    public int LoadedCount => 0;

    public Pose GetCargoPosition(int placeID) => Pose;

    public void AddCargo() { }

    public virtual void AddCargoAtPlace(int placeID) { }

    public void RemoveCargo() { }

    public virtual void RemoveCargoFromPlace(int placeID) { }

    /// <summary>Shows so much at once, as after a restart.</summary>
    public void SetLoadCount(int count) { }

    /// <summary>Drives the last bit, to where a crane reaches it.</summary>
    public void SetPositionUnderFieldCrane(Pose transportPoint) { }
}
