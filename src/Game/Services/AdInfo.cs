namespace Velmora.Game;

/// <summary>Why an advert is asked for: what the player did, in the words of the reports.</summary>
public sealed record AdInfo(AdInfo.AdType Type, string ActionGroup, string ActionName, string ObjectName)
{
    public enum AdType
    {
        Rewarded,

        /// <summary>Comes between two things the player does.</summary>
        Interstitial,
    }
}
