namespace Velmora.Game;

/// <summary>A controller that is told when the network comes and goes. The first call may come before its own start.</summary>
public interface IInternetUser
{
    void OnNetworkStateChanged(bool available);
}
