using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Prints events into the journal as the attribution service gets them.</summary>
internal static class EventJournal
{
    static EventJournal() => Host.AddReset(nameof(EventJournal), SessionParameters.Clear);

    /// <summary>A copy of what the service adds to every event.</summary>
    public static Dictionary<string, string> SessionParameters { get; } = [];

    public static void Write(AttributionEvent sent)
    {
        var text = new StringBuilder($"Attribution: {AttributionEvents.NameOfToken(sent.Token)} ({sent.Token})");
        foreach (var (name, value) in sent) text.Append($"\n  {name} = {Printable(value)}");
        if (sent.Revenue is var (amount, currency)) text.Append(CultureInfo.InvariantCulture, $"\nRevenue: {amount}\nCurrency code: {currency}");
        text.Append("\nSession parameters:");
        foreach (var (name, value) in SessionParameters) text.Append($"\n  {name} : {value}");
        Journal.Milestone(text.ToString());
    }

    /// <summary>JSON is quoted, and loses its braces.</summary>
    private static string Printable(string value) => value.Trim() is ['{', .., '}'] or ['[', .., ']']
        ? $"\"{JsonEncodedText.Encode(value, JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"".Replace("{", "").Replace("}", "")
        : value;
}
