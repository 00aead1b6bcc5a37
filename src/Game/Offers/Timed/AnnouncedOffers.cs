using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Which offers the player has seen since the program started. A change of scenes forgets nothing.</summary>
internal static class AnnouncedOffers
{
    private static readonly HashSet<string> Seen = [], Owed = [];

    static AnnouncedOffers() => Host.AddReset(nameof(AnnouncedOffers), static () =>
    {
        Seen.Clear();
        Owed.Clear();
    });

    /// <summary>Its window has opened.</summary>
    public static void Add(string offerId)
    {
        Seen.Add(offerId);
        Owed.Remove(offerId);
    }

    public static bool Contains(string offerId) => Seen.Contains(offerId);

    public static void Remove(string offerId) => Seen.Remove(offerId);

    /// <summary>It has just begun, and its window has yet to open.</summary>
    public static void Owe(string offerId) => Owed.Add(offerId);

    public static bool IsOwed(string offerId) => Owed.Contains(offerId);
}
