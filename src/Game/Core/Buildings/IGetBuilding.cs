namespace Velmora.Game;

/// <summary>Finds the buildings of the factory by name, and tells of new and better ones.</summary>
public interface IGetBuilding
{
    /// <summary><see cref="EmptyBuilding.Instance"/> when there is none of that name.</summary>
    IBuilding GetBuilding(string id);

    /// <summary>Takes the place of one with the same name.</summary>
    void AddBuilding(IBuilding building);

    /// <summary>Tells that a building was upgraded.</summary>
    void UpgradeBuilding(IBuilding building);

    void SetOnBuildingAdded(Action<IBuilding> callback);

    void SetOnBuildingUpgrade(Action<IBuilding> callback);

    /// <summary>The highest number among the buildings that the player owns; 0 without any.</summary>
    int MaxBuiltItem();
}
