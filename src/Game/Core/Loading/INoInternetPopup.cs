namespace Velmora.Game;

/// <summary>Tells the player that the network is missing, and offers to try again.</summary>
public interface INoInternetPopup
{
    void ShowNotInternetErrow(bool value);

    /// <summary>Adds one more call to the button that tries again.</summary>
    void SetReconnectCallBack(Action callback);

    /// <summary>Makes the button usable again.</summary>
    void ResetReconnectBtn();
}
