namespace Velmora.Game;

/// <summary>A vehicle on its way.</summary>
public sealed class MovingEntityData
{
    /// <summary>The class of the vehicle's state.</summary>
    public string? StateName;

    /// <summary>Waypoints of the present leg.</summary>
    public int StartIndex, DestinationIndex, CurrentIndex;

    /// <summary>The store that the trip serves; negative for none.</summary>
    public int DestinationEntityId;

    /// <summary>Seconds that a fleet works when it is woken.</summary>
    public float ActiveDuration;
    public float DistanceTravelled, Speed;
    public bool Moving;

    public bool HasDestination => DestinationEntityId >= 0;

    public void ClearDestination() => DestinationEntityId = -1;

    public MovingEntityData Copy() => (MovingEntityData)MemberwiseClone();
}
