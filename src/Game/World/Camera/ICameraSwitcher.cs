namespace Velmora.Game;

/// <summary>Hands the screen over to another camera, with true, and takes it back.</summary>
public interface ICameraSwitcher
{
    /// <summary>The lootbox camera draws its box in front of the location.</summary>
    void SwitchToLootboxCamera(bool state);

    void SwitchToDiceGameCamera(bool state);

    void SwitchToMiniGame(bool state);
}
