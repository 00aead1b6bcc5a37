namespace Velmora.Game;

/// <summary>Finds the syrup tanks and the bays of their depot.</summary>
public interface IGetRecyclingView
{
    RecyclingTankView GetRecyclingTankView(int id);

    void SetIsSecondTankBuilt(bool value);

    RecyclingBoxStorageView GetRecyclingBoxStorageView(int id);
}
