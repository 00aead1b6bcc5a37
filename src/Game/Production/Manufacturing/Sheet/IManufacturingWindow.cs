namespace Velmora.Game;

/// <summary>The window of single machines.</summary>
public interface IManufacturingWindow
{
    void EnableView(int id, ManufacturingType type);

    /// <summary>A task has led to the open sheet. What it asks for stands out there until its level is reached.</summary>
    void Seek(int level, bool ofSpeed);

    void UpdateInfoView(ManufacturingType type, int id);
}
