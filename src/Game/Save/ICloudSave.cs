namespace Velmora.Game;

/// <summary>The copy of the save that outlives the device.</summary>
public interface ICloudSave
{
    void SaveOnCloud();

    void DeleteCloudSaves(Action? onSuccess);

    /// <summary>All save files as they would go to the cloud.</summary>
    byte[] GetSaveZippedBytes();
}
