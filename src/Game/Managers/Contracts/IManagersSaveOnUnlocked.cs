namespace Velmora.Game;

/// <summary>Saves the managers when one joins.</summary>
public interface IManagersSaveOnUnlocked
{
    void SaveOnUnlocked();
}
