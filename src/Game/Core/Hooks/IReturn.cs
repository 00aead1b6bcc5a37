namespace Velmora.Game;

/// <summary>A controller that hears when the player, who had left the window open, touches it again.</summary>
public interface IReturn
{
    /// <param name="leftAt">The last touch before that.</param>
    void OnReturn(GameTimestamp leftAt);
}
