using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A vehicle with places for boxes or capsules, as cranes see it.</summary>
public interface ICargoTransporter
{
    int LoadedCount { get; }

    Pose GetCargoPosition(int placeID);

    void AddCargo();

    void AddCargoAtPlace(int placeID);

    void RemoveCargo();

    void RemoveCargoFromPlace(int placeID);
}
