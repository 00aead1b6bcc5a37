using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Decides whether the game has a network, and holds back what cannot go on without one until the player has found it again.</summary>
public static class InternetConnectionChecker
{
    static InternetConnectionChecker() => Host.AddReset(nameof(InternetConnectionChecker), static () => ConnectionEstablished = false);

    /// <summary>What the last check said.</summary>
    public static bool ConnectionEstablished { get; private set; }

    /// <summary>Asks the device alone and sends nothing, so it may be done at any time.</summary>
    public static bool CheckConnection() => ConnectionEstablished = Platform.Network.IsReachable;

    /// <summary>Runs steps that need the network; none begins after a failed check before the player has tried again with success.</summary>
    public static IEnumerator StartCoroutineWithInternetCheck(IEnumerator steps, INoInternetPopup popup)
    {
        using var end = steps as IDisposable;
        do
        {
            yield return steps.Current;
            if (!CheckConnection()) yield return OpenNoInternetWindow(popup);
        }
        while (steps.MoveNext());
    }

    /// <summary>Stays until the player tries again and the network is there; its return alone changes nothing.</summary>
    public static IEnumerator OpenNoInternetWindow(INoInternetPopup popup)
    {
        bool retry = false;
        popup.SetReconnectCallBack(() => retry = true);
        popup.ShowNotInternetErrow(true);
        do
        {
            popup.ResetReconnectBtn();
            retry = false;
            while (!retry) yield return null;
        }
        while (!CheckConnection());
        popup.ResetReconnectBtn();
        popup.ShowNotInternetErrow(false);
    }
}
