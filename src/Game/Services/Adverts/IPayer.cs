namespace Velmora.Game;

/// <summary>Knows whether the player has ever paid.</summary>
public interface IPayer
{
    /// <summary>Setting it saves it and tells the listeners.</summary>
    bool IsPayer { get; set; }

    void SubscribeToStatusChange(Action<bool> listener);
}
