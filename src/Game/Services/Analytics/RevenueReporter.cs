/*
 * Turns earnings into dollars and hands them to the analytics and attribution services. Purchases
 * and city banners are cut to Share and go through RateOf, which keeps each exchange rate it has
 * obtained; adverts over the whole screen are reported with the revenue they arrive with. Both
 * sorts of advert end in LogAdvertEvents, whereas a purchase also raises Purchased for its
 * listeners.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Tells what purchases and adverts earn, in US dollars. Money without a known rate is reported as nothing.</summary>
internal sealed class RevenueReporter
{
    /// <summary>What is left to the maker of a price.</summary>
    public const double Share = .7;

    private const string Dollars = "USD";

    /// <summary>
    /// What one unit of a currency is worth in dollars. The dollar is there from the start, so it
    /// needs no request.
    /// </summary>
    private readonly Dictionary<string, float> _cachedQuotes = new() { [Dollars] = 1 };

    /// <summary>Raised with the revenue of every purchase.</summary>
    public Listeners<double> Purchased { get; } = new();

    /// <summary>An advert over the whole screen has earned something.</summary>
    public static void ReportAdvert(AdRevenue paid)
    {
        string platform = Platform.AdMediation.Name;
        Platform.Attribution.TrackAdRevenue(platform, paid, Dollars);
        Log.EmptyTraceLog($"Ad revenue {paid.Revenue} from {paid.Network}");
        LogAdvertEvents([.. AdvertParameters(platform, paid.Network, paid.Unit, paid.Format, paid.Revenue), ("currency", Dollars)]);
    }

    public async void ReportPurchase(float price, string currencyCode, string orderId, string orderName)
    {
        // A price of 10 at a rate of 1.1 gives 10 × 0.7 × 1.1 = 7.7. Without a rate the value is
        // 0, and the purchase is still raised and logged.
        double value = price * Share * await RateOf(CurrencyRates.Canonical(currencyCode));
        Purchased.Raise(value);
        Platform.Analytics.Log("RevenueAll", ("value", value), ("currency", Dollars), ("order_id", orderId), ("order_name", orderName));
        Journal.Milestone($"PURCHASE REVENUE: {value} {Dollars}, ORDER {orderId}, {orderName}");
    }

    /// <summary>A banner in the city was seen.</summary>
    public async void ReportImpression(WorldImpression seen, EventSender sender)
    {
        Journal.Milestone("IN-WORLD IMPRESSION RECEIVED");
        double value = seen.NetRevenue * Share * await RateOf(seen.Currency);
        // The revenue goes out as text with four decimals and a point, whatever the language of
        // the device: 0.00123 becomes "0.0012".
        sender.SendAdjustEvent("ad_revenue_inworld",
            ("ad_revenue_unit", seen.PlacementId),
            ("reporting_revenue", value.ToString("0.0000", CultureInfo.InvariantCulture)),
            ("ad_revenue_network", seen.LineItemType));
        LogAdvertEvents(AdvertParameters(Platform.WorldAdverts.Name, seen.LineItemType, seen.PlacementId, "banner", value));
    }

    private static (string, object)[] AdvertParameters(string platform, string source, string unit, string format, double value) =>
        [("ad_platform", platform), ("ad_source", source), ("ad_unit_name", unit), ("ad_format", format), ("value", value)];

    private static void LogAdvertEvents((string Name, object Value)[] parameters)
    {
        Journal.Milestone($"AD REVENUE: {string.Join(", ", parameters.Select(static part => $"{part.Name} = {part.Value}"))}");
        Platform.Analytics.Log("RevenueAdv", parameters);
        // Purchases are logged under this name too, so it gathers both kinds of revenue.
        Platform.Analytics.Log("RevenueAll", parameters);
        Platform.Analytics.Log("ad_impression", parameters);
    }

    /// <summary>Answers at once when the rate is known.</summary>
    private async Task<float> RateOf(string? code)
    {
        // The dictionary would throw on a null key.
        if (code is null) return 0;
        // A rate that could not be had is not kept: this call answers 0, and the next one for that
        // currency asks again.
        if (!_cachedQuotes.ContainsKey(code) && await CurrencyRates.Ask(code, Dollars) is { } rate) _cachedQuotes[code] = rate;
        return _cachedQuotes.GetValueOrDefault(code);
    }
}
