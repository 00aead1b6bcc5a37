namespace Velmora.Game;

/// <summary>Why an advert is asked for: what the player did, in the words of the reports.</summary>
/// <param name="Detail">Such as how the window was opened; no report tells it yet, nor the flag after it.</param>
public sealed record AdInfo(
    AdInfo.AdType Type, string ActionGroup, string ActionName, string ObjectName = "", string? Detail = null, bool AdTypeRequired = false)
{
    /// <summary>The advert that may follow the closing of a window.</summary>
    public static readonly AdInfo AfterWindow = new(AdType.Interstitial, "from triger", "from triger");

    public enum AdType
    {
        Rewarded,

        /// <summary>Comes between two things the player does.</summary>
        Interstitial,
    }
}
