/*
 * Turns a running count of adverts, or a payment, into the names of the events it reaches. Each
 * query first keeps the windows still open at the given minutes, then matches the count against
 * their lists. Windows overlap, so one count can yield several names.
 */
namespace Velmora.Game;

/// <summary>The events that tell of so many adverts watched within so many hours of the first start. Minutes are null before that start.</summary>
internal static class AdMilestones
{
    /// <summary>
    /// Names and the queries both read this table, so a number added here reaches them all.
    /// </summary>
    private static readonly IReadOnlyList<Window> Windows =
    [
        new(24, AnyAd: [8, 10, 13, 20, 30, 40, 50], OrPayment: [8, 10, 13], Rewarded: [20, 30, 40]),
        new(72, AnyAd: [30, 40, 50, 60], OrPayment: [], Rewarded: [20, 30, 40, 50]),
        new(168, AnyAd: [40, 50, 60], OrPayment: [], Rewarded: [30, 40, 50, 60]),
    ];

    public static IEnumerable<string> Names => Windows.SelectMany(static window => window.Names);

    public static IEnumerable<string> ForAnyAd(int count, long? minutes)
    {
        // Only exact counts match: 9 yields nothing. At minute 60, 8 yields "adv 8 by 24h or
        // payment", then "adv 8 by 24h".
        foreach (var window in OpenAt(minutes))
        {
            if (window.OrPayment.Contains(count)) yield return window.OrPaymentName(count);
            if (window.AnyAd.Contains(count)) yield return window.AnyAdName(count);
        }
    }

    public static IEnumerable<string> ForRewardedAd(int count, long? minutes) =>
        OpenAt(minutes).Where(window => window.Rewarded.Contains(count)).Select(window => window.RewardedName(count));

    /// <summary>A payment stands for any number of adverts.</summary>
    public static IEnumerable<string> ForPayment(long? minutes) =>
        OpenAt(minutes).SelectMany(static window => window.OrPayment.Select(window.OrPaymentName));

    /// <summary>
    /// The last minute still counts: 1440 is within 24 hours, 1441 is not. Null compares as false,
    /// so no window is open.
    /// </summary>
    private static IEnumerable<Window> OpenAt(long? minutes) => Windows.Where(window => minutes <= window.Hours * 60);

    private sealed record Window(int Hours, int[] AnyAd, int[] OrPayment, int[] Rewarded)
    {
        public IEnumerable<string> Names => [.. AnyAd.Select(AnyAdName), .. Rewarded.Select(RewardedName), .. OrPayment.Select(OrPaymentName)];

        public string AnyAdName(int count) => $"adv {count} by {Hours}h";

        public string OrPaymentName(int count) => $"{AnyAdName(count)} or payment";

        public string RewardedName(int count) => $"adv rw {count} by {Hours}h";
    }
}
