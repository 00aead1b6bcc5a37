using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The offers whose window has opened by itself since the program started: a new scene does not bring it again.</summary>
internal static class AnnouncedOffers
{
    private static readonly HashSet<string> Ids = [];

    static AnnouncedOffers() => Host.AddReset(nameof(AnnouncedOffers), Ids.Clear);

    /// <summary>True the first time.</summary>
    public static bool Add(string offerId) => Ids.Add(offerId);

    public static bool Contains(string offerId) => Ids.Contains(offerId);

    public static void Remove(string offerId) => Ids.Remove(offerId);
}
