namespace Velmora.Game;

/// <summary>Puts banners up in the city.</summary>
public interface IWorldAdverts
{
    /// <summary>What the law of the player's country lets them know, and what the player has agreed to.</summary>
    void SetPrivacy(bool isRegulated, string purposeConsents);
}
